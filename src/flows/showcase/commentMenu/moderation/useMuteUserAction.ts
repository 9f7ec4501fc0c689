import { blockedUserCollectionRef } from '@/appComponents/currentShow/showCollections';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { showAlert } from '@/services/errors/showAlert';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { currentUserId } from '@/services/session/currentUserId';

/** Mutes a user in the comments of this show. The returned function resolves to whether that was done. */
export const useMuteUserAction = ({ show, targetUserId }: { show: CurrentShow; targetUserId: string }) =>
  usePersistFn(async () => {
    const me = currentUserId();
    if (!me) void showAlert('You need to login first before reporting a comment');
    if (!me || me === targetUserId) return false;
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'mute_user' });
    const profile = (await userProfileDoc(targetUserId).get()).data() ?? null;
    await blockedUserCollectionRef(show, targetUserId).set({ reason: 'seller_block', profile });
    return true;
  });
