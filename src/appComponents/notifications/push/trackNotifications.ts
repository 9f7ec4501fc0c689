import { type PayloadOf, type PushMessage, type PushType, rowFor } from '@/domain/push/PushMessage';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export type PushOrigin = 'notification_center' | 'in_app';

/** The names of the kinds in analytics. Kinds without a name aren't logged. */
const eventTypes: Partial<Record<PushType, string>> = {
  badgeEarned: 'badge_earned',
  chatMention: 'chat_mention',
  couponAssignToUser: 'coupon_assigned_to_user',
  custom: 'custom',
  follow: 'follow',
  giftCreated: 'gift_created',
  giftRecipientAddressRequired: 'gift_recipient_addr_required',
  globalMessage: 'global_message',
  orderReviewRemind: 'order_review_remind',
  orderReviewUpvoted: 'order_review_upvoted',
  orderStatusChange: 'order_status_change',
  orderVideoReview: 'order_review',
  orderVideoReviewReply: 'order_review_reply',
  receivedASendItem: 'received_send_item',
  referralGiftReceived: 'referral_gifting_received',
  sellerApplicationApproved: 'seller_application_approved',
  streamAboutToStart: 'live_show_about_to_start',
  streamCapOff: 'live_show_cap_off',
  streamStarted: 'live_show_started',
  upcomingShowComment: 'upcoming_show_comment',
  upcomingShowDidCreate: 'upcoming_show_did_create',
  WaveFollowersToWatchShow: 'wave_followers_to_watch_show',
};

const showTypes = { liveStream: 'liveShow', upcomingShow: 'upcomingShow', showEvent: 'event' };
const withShowType = ({ showType }: { showType?: string }) => ({ showType: rowFor(showTypes, showType) });

/** Further properties of the analytics event, by kind. */
const converterMap: { [Type in PushType]?: (payload: PayloadOf<Type>) => object } = {
  globalMessage: ({ title, message, cta }) => ({ title, message, cta }),
  streamStarted: ({ hostName }) => ({ showType: 'liveShow', sellerName: hostName }),
  streamAboutToStart: ({ hostName }) => ({ showType: 'upcomingShow', sellerName: hostName }),
  upcomingShowDidCreate: ({ hostName }) => ({ sellerName: hostName }),
  chatMention: withShowType,
  WaveFollowersToWatchShow: withShowType,
  custom: ({ liveStreamId, showId, showEventId, userId }) => ({
    showType:
      (liveStreamId && 'liveShow') ||
      (showId && 'upcomingShow') ||
      (showEventId && 'event') ||
      (userId && 'seller') ||
      undefined,
  }),
};

const notificationPayloadToEventProps = (payload: PushMessage['data'] = {}) => {
  const type = rowFor<string>(eventTypes, payload.type);
  return type && { type, ...rowFor<(payload: object) => object>(converterMap, payload.type)?.(payload) };
};

const track =
  (event: 'appPushNotificationReceived' | 'appPushNotificationPressed') =>
  ({ from, message }: { from: PushOrigin; message: PushMessage }) => {
    const properties = notificationPayloadToEventProps(message.data);
    if (properties) AnalyticEvents.default[event]({ from, ...properties });
  };

export const trackNotificationReceivedEvent = track('appPushNotificationReceived');
export const trackNotificationOpenEvent = track('appPushNotificationPressed');
