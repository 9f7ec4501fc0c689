import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { currentUserId } from '@/services/session/currentUserId';

/** Returns a function that opens the chat with a user, without checking whether one is the other's customer. */
export const useNavigateToChat = () => {
  const navigation = useRootNavigation();
  return usePersistFn((targetUserId: string | undefined, { replace = false } = {}) => {
    const me = currentUserId();
    if (!targetUserId || !me || targetUserId === me) return;
    if (replace) navigation.replace('_chat', { targetUserId });
    else navigation.navigate('_chat', { targetUserId });
  });
};
