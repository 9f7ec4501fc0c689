import { useContext, useEffect, useId, useMemo } from 'react';
import { makeDebug } from '@/services/debug';
import { LoadingContext } from './LoadingIndicatorProvider';

const debug = makeDebug('loading-indicator');

/** Shows and hides the indicator that blocks the whole screen; an unmounted component no longer asks for it. */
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
