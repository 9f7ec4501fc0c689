import { useContext, useEffect, useId, useMemo } from 'react';
import { makeDebug } from '@/services/debug';
import { LoadingContext } from './LoadingIndicatorProvider';

const debug = makeDebug('loading-indicator');

/** Returns functions to show and hide the indicator that blocks the screen. Unmounting the caller hides it too. */
export const useLoading = () => {
  const scope = useContext(LoadingContext);
  const id = useId();
  const requester = useMemo(() => ({ id }), [id]);
  useEffect(
    () => () => {
      if (!scope.isVisible(requester)) return;
      debug('[useLoading] component %s is still visible.', requester.id);
      scope.hideLoading(requester);
    },
    [scope, requester],
  );
  return useMemo(
    () => ({ show: () => scope.showLoading(requester), hide: () => scope.hideLoading(requester) }),
    [scope, requester],
  );
};
