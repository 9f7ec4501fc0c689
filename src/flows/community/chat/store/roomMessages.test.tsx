import { BehaviorSubject, Subject } from 'rxjs';
import { asFailedMessage, type ChatMessage, ChatMessageType, MsgSendStatus } from '@/domain/chat/ChatMessage';
import type { ChatEvent } from '@/services/chat/ChatEvent';
import { createRoomMessages } from './createRoomMessages';

jest.useFakeTimers();
const pass = (time = 0) => jest.advanceTimersByTimeAsync(time);

const said = (time: number, from = 'bo', to = 'ann') =>
  ({
    messageId: time,
    clientId: `m${time}`,
    roomId: 'ann:bo',
    time,
    type: ChatMessageType.Text,
    from: { userId: from },
    to: { userId: to },
  }) as ChatMessage;
const sending = (time: number) => ({
  ...said(time, 'ann', 'bo'),
  messageId: -1,
  sendStatus: MsgSendStatus.sending,
});
const announcement = (roomId: string) =>
  ({ ...said(6, 'market', 'ann'), type: ChatMessageType.SystemMessage, roomId }) as ChatMessage;
/** `count` consecutive messages, newest first. */
const run = (newest: number, count: number) =>
  Array.from({ length: count }, (_, place) => said(newest - place));

const openRoom = ({ cached = [], pending = [] }: Record<string, ChatMessage[]> = {}) => {
  const asked: { lastMessageId?: unknown; answer(page: ChatMessage[]): void; fail(error: Error): void }[] =
    [];
  const saveMessages = jest.fn();
  const events$ = new Subject<ChatEvent>();
  const pendingMessages$ = new BehaviorSubject(pending);
  const room = createRoomMessages({
    roomId: 'ann:bo',
    currentUserId: 'ann',
    targetUserId: 'bo',
    storage: { getMessages: async () => cached, saveMessages },
    events$,
    pendingMessages$,
    fetchMessages: ({ lastMessageId }) =>
      new Promise((answer, fail) => asked.push({ lastMessageId, answer, fail })),
  });
  const answer = async (page: ChatMessage[]) => {
    await pass();
    asked.pop()?.answer(page);
    await pass();
  };
  const shown = () =>
    room.messages$.value.map(({ clientId, sendStatus }) =>
      `${clientId} ${sendStatus ? MsgSendStatus[sendStatus] : ''}`.trim(),
    );
  return { ...room, close: room.open(), asked, answer, shown, saveMessages, events$, pendingMessages$ };
};

test('the first page replaces the cached messages, but keeps those sent or received while it was loading', async () => {
  const elsewhere = { ...sending(4), roomId: 'ann:cy' };
  const room = openRoom({ cached: [said(1)], pending: [asFailedMessage(sending(3), 'No'), elsewhere] });
  await pass();
  expect(room.shown()).toEqual(['m3 fail', 'm1']);

  room.events$.next({ type: 'sending-message', message: sending(5) });
  room.events$.next({ type: 'sending-message', message: sending(6) });
  room.receiveMessage(said(7));
  await room.answer([said(5, 'ann', 'bo'), said(2)]);
  expect(room.shown()).toEqual(['m7', 'm6 sending', 'm5', 'm3 fail', 'm2']);
});

test('the list is notified once of each message that the user sends, and of each one received', async () => {
  const room = openRoom();
  await room.answer([]);
  const told: string[] = [];
  room.newMsgReceived$.subscribe(() => told.push('received'));
  room.newMsgSent$.subscribe(() => told.push('sent'));
  const message = sending(1);
  room.events$.next({ type: 'sending-message', message });
  room.events$.next({ type: 'send-message-failed', message, error: 'No' });
  room.events$.next({ type: 'sending-message', message });
  room.receiveMessage(said(1, 'ann', 'bo'));
  room.receiveMessage(said(2));
  expect(told).toEqual(['sent', 'received']);
});

test('a message keeps its position through a failure and a resend, until the server’s copy replaces it', async () => {
  const room = openRoom();
  await room.answer([]);
  const message = sending(1);
  room.events$.next({ type: 'sending-message', message });
  room.receiveMessage(said(2));
  room.events$.next({ type: 'send-message-failed', message, error: 'No' });
  expect(room.shown()).toEqual(['m2', 'm1 fail']);

  room.events$.next({ type: 'sending-message', message: { ...message, time: 9 } });
  room.events$.next({ type: 'send-message-success', message });
  expect(room.shown()).toEqual(['m2', 'm1 sending']);
  room.receiveMessage(said(1, 'ann', 'bo'));
  room.events$.next({ type: 'send-message-failed', message, error: 'The answer was lost' });
  expect(room.shown()).toEqual(['m2', 'm1']);
});

test('a message sent from a device with a slow clock still appears as the newest one', async () => {
  const room = openRoom();
  await room.answer([said(5), said(1)]);
  room.events$.next({ type: 'sending-message', message: sending(3) });
  expect(room.shown()).toEqual(['m3 sending', 'm5', 'm1']);
});

test('a message sent after one without a time keeps its own, without which it would not be shown', async () => {
  const room = openRoom();
  await room.answer([said(Number.NaN), said(1)]);
  room.events$.next({ type: 'sending-message', message: sending(3) });
  expect(room.messages$.value.map(({ time }) => time)).toEqual([Number.NaN, 3, 1]);
});

test('a message that timed out can be removed, and does not return after a reload', async () => {
  const room = openRoom();
  await room.answer([said(1)]);
  const message = sending(2);
  room.events$.next({ type: 'sending-message', message });
  room.events$.next({
    type: 'messages-expired',
    messages: [message, sending(3)].map((one) => asFailedMessage(one, 'Timeout')),
  });
  expect(room.shown()).toEqual(['m2 fail', 'm1']);
  room.events$.next({ type: 'pending-message-removed', message });
  void room.reload();
  await room.answer([said(1)]);
  expect(room.shown()).toEqual(['m1']);
});

test.each<[string, ChatMessage, string[]]>([
  ['from a third user is ignored', said(6, 'cy', 'ann'), ['m5']],
  ['to a third user is ignored', said(6, 'ann', 'cy'), ['m5']],
  ['from the system is added', announcement('ann:bo'), ['m6', 'm5']],
  ['from the system to another room is ignored', announcement('ann:cy'), ['m5']],
  ['that is older than all others is still added in front', said(1), ['m1', 'm5']],
])('a message %s', async (_name, message, list) => {
  const room = openRoom();
  await room.answer([said(5)]);
  room.receiveMessage(message);
  expect(room.shown()).toEqual(list);
});

test('older pages load until one is incomplete; a page that fails, or would leave a gap, adds nothing', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const room = openRoom();
  await room.answer(run(300, 100));
  void room.loadMoreMessages();
  expect(room.asked[0]?.lastMessageId).toBe(201);
  room.asked.pop()?.fail(new Error('No'));
  await pass();
  expect(room.status$.value).toMatchObject({
    hasMore: true,
    isLoadingMore: false,
    olderPageError: new Error('No'),
  });

  void room.loadMoreMessages();
  void room.reload();
  await room.answer(run(405, 100));
  await room.answer(run(200, 100));
  expect(room.shown().at(-1)).toBe('m306');

  void room.loadMoreMessages();
  await room.answer(run(305, 99));
  expect([room.shown().length, room.status$.value.hasMore]).toEqual([199, false]);
  complaint.mockRestore();
});

test('a reload joins the newest page to the older ones, and a late response to an earlier reload is ignored', async () => {
  const room = openRoom();
  await room.answer(run(300, 100));
  void room.loadMoreMessages();
  await room.answer(run(200, 100));

  void room.reload();
  const [early] = room.asked.splice(0);
  room.receiveMessage(said(301));
  void room.reload();
  await room.answer(run(305, 100));
  early?.answer(run(300, 100));
  await pass();
  expect(room.shown()).toEqual(run(305, 205).map(({ clientId }) => clientId));
});

test('a reopened room shows that a message failed while the room was closed', async () => {
  const room = openRoom();
  await room.answer([]);
  room.events$.next({ type: 'sending-message', message: sending(1) });
  room.close();
  room.pendingMessages$.next([asFailedMessage(sending(1), 'No')]);
  room.open();
  await room.answer([]);
  expect(room.shown()).toEqual(['m1 fail']);
});

test('a room saves its messages after a pause and when it closes, but never before it has read its cache', async () => {
  const hasty = openRoom({ cached: [said(1)] });
  hasty.close();
  await hasty.answer([]);
  await pass(3000);
  expect(hasty.saveMessages).not.toHaveBeenCalled();

  const room = openRoom();
  await room.answer([said(1)]);
  await pass(3000);
  room.receiveMessage(said(2));
  room.close();
  expect(room.saveMessages.mock.calls).toEqual([
    ['ann:bo', [said(1)]],
    ['ann:bo', [said(2), said(1)]],
  ]);
});
