import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { UserBadge } from '@/domain/badge/UserBadge';
import type { Profile } from '@/domain/profile/Profile';
import { badgeAssignSourceOf } from '@/flows/showcase/sendBadge/BadgeAssignSource';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useUserProfile } from '@/services/session/useUserProfile';
import { useActionMenu } from './ActionMenuContext';
import type { ActionMenuParamList, MainActionMenuParams } from './ActionMenuParamList';
import type { ActionPress } from './details/ActionButtonStripe';
import type { GiveawayExtendedComment } from './ExtendedComment';
import { useCommentActions } from './useCommentActions';

type PressedPlace = 'action_menu' | 'action_menu_comment_bubble';

/** The press handlers of a comment's menu. */
export const useMenuPresses = (menu: MainActionMenuParams & { isHost: boolean }) => {
  const { show, comment, contentWidth, storeSellerId, isHost } = menu;
  const { id: commentId, profile, type: commentType, content = '' } = comment;
  const navigation = useNavigation<NavigationProp<ActionMenuParamList>>();
  const { dismissActionMenu } = useActionMenu();
  const { actions } = useShowCaseContext();
  const author = useUserProfile(profile.id, null);
  const openProfile = useOpenUserProfile({ profile: author });
  const run = useCommentActions({
    show,
    targetUser: profile,
    comment: content,
    commentId,
    commentType,
    hostSellerId: storeSellerId,
  });
  const leaveFor = (step: () => unknown) =>
    dismissActionMenu(true, () => void Promise.resolve(step()).catch(onErrorAlert));

  const chooseBadge = () => {
    if (!storeSellerId) return;
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'send_badge' });
    navigation.navigate('_sendBadge', {
      contentWidth,
      storeId: storeSellerId,
      userId: profile.id,
      source: badgeAssignSourceOf(show),
      commentType,
    });
  };
  const pressAction = (action: ActionPress) => {
    switch (action.type) {
      case 'report':
        return void run.report(action.params.reason).catch(onErrorAlert);
      case 'viewProfile':
        return leaveFor(run.viewProfile);
      case 'mention':
        return leaveFor(run.mentionUser);
      case 'call':
        return leaveFor(run.startVideoCall);
      case 'sendGift':
        return leaveFor(run.sendGift);
      case 'sendItem':
        return leaveFor(() => {
          AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'send_item' });
          return run.sendItem();
        });
      case 'sendBadge':
        return chooseBadge();
    }
  };
  const openAuthor = (page: Parameters<typeof openProfile>[0]) => void openProfile(page);
  const openBadge = (place: PressedPlace, userBadge: UserBadge) => {
    const scene = `${show.type === 'liveShow' ? 'live' : 'upcoming'}_show_${place}`;
    openAuthor({ initialNavigateTarget: { target: 'userBadgeDetail', userBadge, scene } });
  };
  return {
    pressAction: usePersistFn(pressAction),
    pressUser: usePersistFn(({ id }: Partial<Profile>) => openAuthor({ uid: id })),
    pressMoreReviews: usePersistFn(() => openAuthor({ initialTab: 'Reviews' })),
    pressBadge: usePersistFn((userBadge: UserBadge) => openBadge('action_menu', userBadge)),
    pressBubbleBadge: usePersistFn((_profileId: string, userBadge: UserBadge) =>
      openBadge('action_menu_comment_bubble', userBadge),
    ),
    pressGiveaway: usePersistFn(({ giveawayId }: GiveawayExtendedComment) =>
      dismissActionMenu(true, () =>
        actions.current?.present(isHost ? '_giveaway_detailHost' : '_giveaway_detailAudience', {
          giveawayId,
        }),
      ),
    ),
    pressMore: usePersistFn(() => {
      if (!storeSellerId) return;
      AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'more_user_actions' });
      navigation.navigate('_userActions', {
        show,
        sellerId: storeSellerId,
        targetUser: profile,
      });
    }),
  };
};
