import { useContext, useEffect, useId, useMemo } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { LoadingContext } from './LoadingIndicatorProvider';

const debug = makeDebug('loading-indicator');

/**
 * Returns functions to show and hide the indicator that blocks the screen. Unmounting the caller hides it too. A page that
 * waits for a connection passes `leavePage`: the indicator then has a button to leave the page if loading takes long.
 */
export const useLoading = (leavePage?: () => void) => {
  const scope = useContext(LoadingContext);
  const id = useId();
  const leave = usePersistFn(() => leavePage?.());
  const canLeave = Boolean(leavePage);
  const requester = useMemo(() => ({ id, leave: canLeave ? leave : undefined }), [id, canLeave, leave]);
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
