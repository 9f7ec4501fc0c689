import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useSendItemAction } from '@/flows/showcase/sendItem/useSendItemAction';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useChatMentionAction } from './actions/useChatMentionAction';
import { useReportAction } from './actions/useReportAction';
import { useSendGiftAction } from './actions/useSendGiftAction';
import { useVideoConnectAction } from './actions/useVideoConnectAction';
import type { ExtendedComment } from './ExtendedComment';

interface CommentActionsOptions {
  show: CurrentShow;
  targetUser: Profile;
  /** The text of the comment. */
  comment: string;
  commentId: string;
  commentType: ExtendedComment['type'];
  hostSellerId: string | undefined;
}

/** The functions behind the menu's actions, which concern the author of a comment. */
export const useCommentActions = (options: CommentActionsOptions) => {
  const { show, targetUser, comment, commentId, commentType, hostSellerId } = options;
  const { id: targetUserId } = targetUser;
  const openUserProfile = useOpenUserProfile();
  return {
    report: useReportAction({ show, targetUserId, comment, commentId }),
    viewProfile: usePersistFn(async () => {
      AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'view_profile' });
      await openUserProfile({ uid: targetUserId });
    }),
    mentionUser: useChatMentionAction(targetUser),
    startVideoCall: useVideoConnectAction(targetUserId),
    sendGift: useSendGiftAction({ show, targetUser, commentType }),
    sendItem: useSendItemAction({ storeId: hostSellerId, recipientId: targetUserId }),
  };
};
