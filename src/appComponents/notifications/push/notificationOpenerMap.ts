import { firstValueFrom } from 'rxjs';
import { navigateToOrderDetail } from '@/appComponents/orders/navigateToOrderDetail';
import { ReminderType } from '@/domain/enums/orders';
import { type PayloadOf, type PushType, rowFor } from '@/domain/push/PushMessage';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { snapshotsToDataArrayWithId, snapshotToDataWithId } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { openRemindersQuery } from '@/services/profiles/profileReminders';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { orderVideoMessageToInfo } from '@/services/videos/orderVideoMessageToInfo';
import { videoMessageQuery } from '@/services/videos/videoMessageQuery';
import type { PushScene } from './PushScene';

const { liveShow, upcomingShow, event, profile } = SpecialUrlCode;
type UrlCodeOf = (id: string) => string;

const openShow = ({ navigation }: PushScene, urlCodeOf?: UrlCodeOf, id?: string, present?: string) => {
  if (urlCodeOf && id)
    navigation.navigate('showcase', { urlCode: urlCodeOf(id), ...(present && { present }) });
};

/** Opens the show in which the user's latest unanswered gift was sent: the user accepts the gift there. */
const openGift = async (scene: PushScene) => {
  // A notification can start the app, which then has yet to restore the sign-in.
  const uid = await firstValueFrom(currentUserId$);
  if (!uid) return;
  const { docs } = await openRemindersQuery(uid, ReminderType.GiftCreated).get();
  const [latest] = snapshotsToDataArrayWithId(docs).sort(
    (one, other) => other.createdAt.toMillis() - one.createdAt.toMillis(),
  );
  openShow(scene, liveShow, latest?.orderInfo?.liveStreamId);
};

const playMessage = async ({ messageId }: { messageId?: string }, { navigation }: PushScene) => {
  const message = messageId ? await videoMessageQuery(messageId).get() : undefined;
  if (!message?.exists) return;
  const videos = [orderVideoMessageToInfo(snapshotToDataWithId(message))];
  // `push`, because `navigate` would reuse an open player, which keeps the videos that it started with.
  navigation.push('_anyVideoClips', { source: { type: 'list', videos } });
};

/** Opens the page that a message is about, by kind. Errors that an opener doesn't catch are ignored. */
export const notificationOpenerMap: {
  [Type in PushType]?: (payload: PayloadOf<Type>, scene: PushScene) => unknown;
} = {
  badgeEarned: ({ userId, userBadgeId = '' }, { navigation }) =>
    userId && navigation.navigate('userBadge', { userId, userBadgeId, scene: 'in_app_notification' }),
  chatMention: ({ showType, showId }, scene) =>
    openShow(scene, rowFor({ liveStream: liveShow, upcomingShow, showEvent: event }, showType), showId),
  couponAssignToUser: ({ sellerId, couponId }, scene) =>
    openShow(scene, profile, sellerId, `coupon_${couponId}`),
  custom: ({ liveStreamId, showId, showEventId, userId }, scene) => {
    if (liveStreamId) openShow(scene, liveShow, liveStreamId);
    else if (showId) openShow(scene, upcomingShow, showId);
    else if (showEventId) scene.navigation.navigate('discoveryEvent', { eventId: showEventId });
    else openShow(scene, profile, userId);
  },
  follow: ({ userId: uid }, { openProfile }) => uid && openProfile({ uid }),
  giftCreated: (_payload, scene) => openGift(scene).catch(onErrorAlert),
  giftRecipientAddressRequired: (_payload, { navigation }) =>
    navigation.navigate('settings', { screen: '_addressBook' }),
  giveawayStatusChanged: ({ showType, showId, giveawayItemId }, scene) =>
    openShow(
      scene,
      rowFor({ liveStream: liveShow, upcomingShow }, showType),
      showId,
      `giveaway_${giveawayItemId}`,
    ),
  orderReviewRemind: ({ orderId }, { navigation }) =>
    orderId &&
    navigateToOrderDetail(navigation, { orderId, origin: 'notification:reviewRemind' }).catch(onErrorAlert),
  orderReviewUpvoted: ({ messageId: id }, { navigation }) => id && navigation.navigate('review', { id }),
  orderStatusChange: ({ orderId }, { navigation }) =>
    orderId && navigateToOrderDetail(navigation, { orderId, origin: 'notification:statusUpdate' }),
  orderVideoReview: (payload, scene) => playMessage(payload, scene).catch(onErrorAlert),
  orderVideoReviewReply: (payload, scene) => playMessage(payload, scene).catch(onErrorAlert),
  referralGiftReceived: ({ receiverId: uid }, { openProfile }) => uid && openProfile({ uid }),
  sellerApplicationApproved: (_payload, { navigation }) => navigation.navigate('_sellerOnboarding', {}),
  streamAboutToStart: ({ showId }, scene) => openShow(scene, upcomingShow, showId),
  streamCapOff: ({ liveStreamId }, scene) => openShow(scene, liveShow, liveStreamId),
  streamStarted: ({ liveStreamId }, scene) => openShow(scene, liveShow, liveStreamId),
  upcomingShowComment: ({ upcomingShowId }, scene) => openShow(scene, upcomingShow, upcomingShowId),
  upcomingShowDidCreate: ({ upcomingShowId }, scene) => openShow(scene, upcomingShow, upcomingShowId),
  // Tell the server before opening the show, so that the show can name the user who invited this viewer.
  WaveFollowersToWatchShow: async ({ showType, showId = '', userId = '' }, scene) => {
    const { upcomingShowService, livestreamsService } = scene.serviceFactory;
    const wavedToUserEnterRequest = { waverId: userId };
    const isUpcoming = showType === 'upcomingShow';
    await (isUpcoming
      ? upcomingShowService.upcomingShowApiControllerWavedToUserEnter({
          upcomingShowId: showId,
          wavedToUserEnterRequest,
        })
      : livestreamsService.liveStreamApiControllerWavedToUserEnter({
          liveStreamId: showId,
          wavedToUserEnterRequest,
        }));
    openShow(scene, isUpcoming ? upcomingShow : liveShow, showId);
  },
};
