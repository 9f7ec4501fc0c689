import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { currentUserId } from '@/services/session/currentUserId';

/** Opens the room of the signed-in user and another one, without asking whether they are related. */
export const useNavigateToChat = () => {
  const navigation = useRootNavigation();
  return usePersistFn((targetUserId: string | undefined, { replace = false } = {}) => {
    const me = currentUserId();
    if (!targetUserId || !me || targetUserId === me) return;
    if (replace) navigation.replace('_chat', { targetUserId });
    else navigation.navigate('_chat', { targetUserId });
  });
};
