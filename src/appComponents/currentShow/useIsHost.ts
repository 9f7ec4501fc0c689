import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentShow } from './useCurrentShow';

export const useIsHost = () => {
  const show = useCurrentShow();
  return show.type === 'liveShow' && show.liveStream.primary.userId === currentUserId();
};
