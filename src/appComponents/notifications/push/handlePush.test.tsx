import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { renderHook } from '@testing-library/react-native';
import { snackbarSlot } from '@/components/snackbar/snackbarSlot';
import { ReminderType } from '@/domain/enums/orders';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { createAppChat, createUserChat } from '@/services/chat/GlobalChatContext';
import { cloud, provideCloud } from '@/services/cloud';
import { useFilmingPage } from '@/services/media/afterFilming';
import { Timestamp } from '@/wire/values';
import { handlePush } from './handlePush';
import type { PushScene } from './PushScene';

const hub = createHub();
provideCloud(openClient(hub));
const { documents } = hub;
documents.set('profiles/shop', { storeFrontName: 'Moss' });
documents.set('profiles/ben', { firstName: 'Ben', lastName: 'Lee' });
documents.set('liveStreams/kiln', { title: 'Kiln', primary: { userId: 'shop' } });
documents.set('liveStreams/kiln/comments/1', {
  type: 'comment',
  content: 'Look',
  profile: { firstName: 'Ben' },
});
documents.set('orders/mine', { buyerId: 'ada' });
documents.set('orders/given', { buyerId: 'ada', gifting: { recipientId: 'ben' } });
const reminders = 'privateProfiles/ada/reminders';
for (const [liveStreamId, day, processed] of [
  ['first', 1, false],
  ['latest', 2, false],
  ['answered', 3, true],
])
  documents.add(reminders, {
    type: ReminderType.GiftCreated,
    processed,
    createdAt: Timestamp.fromMillis(Number(day)),
    orderInfo: { liveStreamId },
  });
beforeAll(() => cloud.auth.signInWithCustomToken(hub.accounts.customToken('ada')));

const soon = () => new Promise((resolve) => setTimeout(resolve, 10));
const notification = { title: 'Title', body: 'Body' };

const arrive = async (
  from: 'in_app' | 'notification_center',
  data: Record<string, string>,
  more?: object,
) => {
  const opened: unknown[][] = [];
  const open = (...page: unknown[]) => opened.push(page);
  const enter = async ({ liveStreamId }: { liveStreamId: string }) => {
    if (liveStreamId !== 'kiln') throw new Error('No such wave');
  };
  const scene = {
    navigation: { navigate: open, push: open },
    serviceFactory: { livestreamsService: { liveStreamApiControllerWavedToUserEnter: enter } },
    chat: { ...createUserChat(), ...createAppChat() },
    ...more,
  } as unknown as PushScene;
  snackbarSlot.next(null);
  await handlePush(from, { notification, data }, () => scene);
  await soon();
  const card = snackbarSlot.value?.children as
    | { props: { title?: string; data?: { content: string } } }
    | undefined;
  return { opened, scene, card: card && (card.props.title ?? card.props.data?.content ?? 'a card') };
};
const onPage = (name: string, params?: object) => ({
  navigationState: { index: 0, routes: [{ name, params }] },
});
const show = (urlCode: string, present?: string) => ['showcase', { urlCode, ...(present && { present }) }];
const fromBen = {
  type: 'directMessage',
  message: JSON.stringify({ fromUserId: 'ben', messageType: 1, text: 'Hi' }),
};

test.each<[Record<string, string>, unknown[]?]>([
  [{ type: 'custom', liveStreamId: 'a', userId: 'b' }, show('live_show_a')],
  [{ type: 'custom', showEventId: 'a' }, ['discoveryEvent', { eventId: 'a' }]],
  [{ type: 'custom' }],
  [{ type: 'chatMention', showType: 'showEvent', showId: 'a' }, show('show_event_a')],
  [{ type: 'couponAssignToUser', sellerId: 'a', couponId: 'b' }, show('u_a', 'coupon_b')],
  [
    { type: 'giveawayStatusChanged', showType: 'upcomingShow', showId: 'a', giveawayItemId: 'b' },
    show('upcoming_show_a', 'giveaway_b'),
  ],
  [{ type: 'giveawayStatusChanged', showType: 'other', showId: 'a', giveawayItemId: 'b' }],
  [{ type: 'orderVideoReview', messageId: 'gone' }],
  [{ type: 'orderStatusChange', orderId: 'gone' }],
  [{ type: 'WaveFollowersToWatchShow', showId: 'kiln', userId: 'ben' }, show('live_show_kiln')],
  [{ type: 'WaveFollowersToWatchShow', showId: 'refused', userId: 'ben' }],
  [{ type: 'giftCreated' }, show('live_show_latest')],
  [{ type: 'directMessage', message: '{no JSON' }],
  [
    fromBen,
    ['_appBottomSheet', expect.objectContaining({ initialParams: { transient: true, targetUserId: 'ben' } })],
  ],
  [{ type: 'constructor' }],
])('a press on the notification %j opens %j', async (...[data, page]) => {
  expect((await arrive('notification_center', data)).opened).toEqual(page ? [page] : []);
});

const inKiln = { showType: 'liveStream', showId: 'kiln', userId: 'ben' };
const giveaway = { type: 'giveawayStatusChanged', sellerId: 'shop' };
test.each<[Record<string, string>, string?, object?]>([
  [{ type: 'unheardOf' }, 'Title\nBody'],
  [
    { type: 'chatMention', commentId: '1', ...inKiln },
    'Look',
    onPage('showcase', { urlCode: 'live_show_other' }),
  ],
  [
    { type: 'chatMention', commentId: '1', ...inKiln },
    undefined,
    onPage('showcase', { urlCode: 'live_show_kiln' }),
  ],
  [{ type: 'WaveFollowersToWatchShow', ...inKiln }, 'is watching Ben L. live !'],
  [{ ...giveaway, status: 'created' }, 'Moss\nJust added a giveaway'],
  [{ ...giveaway, status: 'userJoined', entrantId: 'ben' }],
  [{ ...giveaway, status: 'sellerPickedWinner', entrantId: 'ben' }],
  [
    { ...giveaway, status: 'sellerPickedWinner', entrantId: 'ada' },
    'You’ve Won!!!\nPlease accept quickly or you’ll lose this item',
  ],
  [{ type: 'orderReviewRemind', orderId: 'mine' }, 'Body'],
  [{ type: 'orderReviewRemind', orderId: 'given' }],
  [fromBen, 'a card'],
  [
    fromBen,
    undefined,
    onPage('_appBottomSheet', { initialScreen: '_chatSheet', initialParams: { targetUserId: 'ben' } }),
  ],
  [fromBen, undefined, { chat: { ...createAppChat(), settings: { isMuted: true } } }],
])('while the app is open, the notification %j shows %j', async (...[data, card, scene]) => {
  expect((await arrive('in_app', data, scene)).card).toBe(card);
});

test.each([
  ['pickup', [['_orderStatusUpdatedNotification', { orderId: 'moved' }]]],
  ['shipping', []],
])('a status change of an order with %s opens %j over the current page', async (shippingMethod, pages) => {
  documents.set('orders/moved', { buyerId: 'ada', shippingMethod });
  const { opened } = await arrive('in_app', { type: 'orderStatusChange', orderId: 'moved' });
  expect(opened).toEqual(pages);
});

test('a status change of a pickup order waits while the user is filming', async () => {
  documents.set('orders/packed', { buyerId: 'ada', shippingMethod: 'pickup' });
  const { unmount } = renderHook(() => useFilmingPage());
  const arriving = arrive('in_app', { type: 'orderStatusChange', orderId: 'packed' });
  const isHere = jest.fn();
  void arriving.then(isHere);
  await new Promise((resolve) => setTimeout(resolve, 1200));
  expect(isHere).not.toHaveBeenCalled();
  unmount();
  expect((await arriving).opened).toEqual([['_orderStatusUpdatedNotification', { orderId: 'packed' }]]);
});

test('messages muted during a live show are counted for the summary, but show no card', async () => {
  const chat = { ...createAppChat(), settings: { isMutedInLive: true } };
  const watching = { chat, currentShow: { type: 'liveShow' } };
  await arrive('in_app', fromBen, watching);
  expect((await arrive('in_app', fromBen, watching)).card).toBeUndefined();
  const { senders, messageCount } = chat.receivedChatNotificationSummary$.value;
  expect([[...senders.keys()], messageCount]).toEqual([['ben'], 2]);
});

test('received and pressed notifications are tracked by type, except for private messages', async () => {
  const received = jest.spyOn(AnalyticEvents.default, 'appPushNotificationReceived');
  const pressed = jest.spyOn(AnalyticEvents.default, 'appPushNotificationPressed');
  await arrive('in_app', { type: 'streamStarted', hostName: 'Moss' });
  await arrive('notification_center', { type: 'custom', showId: 'a', userId: 'b' });
  for (const from of ['in_app', 'notification_center'] as const) await arrive(from, fromBen);
  expect(received.mock.calls).toEqual([
    [{ from: 'in_app', type: 'live_show_started', showType: 'liveShow', sellerName: 'Moss' }],
  ]);
  expect(pressed.mock.calls).toEqual([
    [{ from: 'notification_center', type: 'custom', showType: 'upcomingShow' }],
  ]);
});
