import { useObservable } from '@/services/observables/useObservable';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { useCurrentShow } from './useCurrentShow';

export const useIsHost = () => {
  const show = useCurrentShow();
  const userId = useObservable(currentUserId$, 'current-user-id', currentUserId() ?? null);
  return show.type === 'liveShow' && show.liveStream.primary.userId === userId;
};
