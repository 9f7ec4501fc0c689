import { EventEmitter } from 'node:events';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Alert, AppState } from 'react-native';
import { type ChatMessage, MsgSendStatus } from '@/domain/chat/ChatMessage';
import { SocketEvent } from '@/domain/chat/PrivateMessageEventData';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import type { ChatEvent } from './ChatEvent';
import { ChatGlobalContextProvider } from './ChatGlobalContextProvider';
import { useGlobalChatContext } from './GlobalChatContext';
import { useChatGatewayContext } from './gateway/ChatGatewayContext';
import { useChatSessionContext } from './sessions/ChatSessionContext';
import { useChatSettings } from './settings/useChatSettings';

class FakeSocket extends EventEmitter {
  io = Object.assign(new EventEmitter(), { off() {} });
  connected = false;
  attempts = 0;
  tokens: string[] = [];
  deliver = (_name: string, _payload: unknown) => {};
  constructor() {
    super();
    this.on('auth.jwt', (token) => this.tokens.push(token));
  }
  onAny(listener: FakeSocket['deliver']) {
    this.deliver = listener;
  }
  offAny = () => ({ off() {} });
  connect = () => this.attempts++;
  accept() {
    this.connected = true;
    this.emit('connect');
  }
  disconnect() {
    this.connected = false;
    this.emit('disconnect');
  }
}

let mockSocket: FakeSocket;
let mockUser: { id?: string; token?: string };
const mockRefreshToken = jest.fn();
const mockFiles = new Map<string, string>();
jest.mock('socket.io-client', () => ({ io: () => mockSocket }));
jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => mockUser.id }));
jest.mock('@/services/session/useAuthToken', () => ({
  useAuthToken: () => [mockUser.token, mockRefreshToken],
}));
jest.mock('./storage/cacheDisk', () => ({
  cacheDisk: {
    uriOf: (path: string) => path,
    read: async (path: string) => mockFiles.get(path),
    write: async (path: string, text: string) => mockFiles.set(path, text),
    delete: async (path: string) => mockFiles.delete(path),
  },
}));
jest.useFakeTimers();

const server = {
  chatControllerGetSessions: jest.fn(),
  chatControllerSetNotification: jest.fn(),
  chatControllerNotificationSettings: jest.fn(async () => ({ isMuted: false, isMutedInLive: true })),
};
const services = { defaultService: server } as unknown as ServiceFactory;
const App = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider services={services}>
    <ChatGlobalContextProvider>{children}</ChatGlobalContextProvider>
  </ServiceFactoryProvider>
);

const pass = (time: number, work?: () => unknown) =>
  act(async () => {
    void work?.();
    await jest.advanceTimersByTimeAsync(time);
  });
const saved = (path: string) => JSON.parse(mockFiles.get(`chat/v1/${path}.json`) ?? 'null');

const openApp = async (id?: string) => {
  mockUser = { id, token: id };
  const { result, rerender } = renderHook(
    () => ({
      ...useGlobalChatContext(),
      gateway: useChatGatewayContext(),
      sessions: useChatSessionContext(),
      switches: useChatSettings(),
    }),
    { wrapper: App },
  );
  await pass(0);
  const become = async (user: typeof mockUser) => {
    mockUser = user;
    rerender({});
    await pass(0);
  };
  const emit = (...events: ChatEvent[]) => {
    for (const event of events) result.current.events$.next(event);
  };
  return { app: () => result.current, become, emit };
};

beforeEach(() => {
  mockSocket = new FakeSocket();
  mockFiles.clear();
  jest.clearAllMocks();
});

describe('the gateway', () => {
  test('connects with the latest token, sends a refreshed one, and disconnects at sign-out', async () => {
    const { app, become } = await openApp();
    const heard = jest.fn();
    app().gateway.addEventListener('news', heard);
    expect([app().gateway.status$.value, mockSocket.attempts]).toEqual(['idle', 0]);

    await become({ id: 'ann', token: 'first' });
    expect(app().gateway.status$.value).toBe('connecting');
    await become({ id: 'ann', token: 'second' });
    mockSocket.accept();
    mockSocket.deliver('news', 'hello');
    expect(heard.mock.calls).toEqual([['hello']]);

    mockSocket.attempts = 0;
    await become({ id: 'ann', token: 'third' });
    expect(mockSocket.attempts).toBe(0);

    await become({});
    expect([app().gateway.status$.value, mockSocket.connected]).toEqual(['disconnected', false]);
    await become({ id: 'bo', token: 'bo' });
    mockSocket.accept();
    expect(mockSocket.tokens).toEqual(['second', 'third', 'bo']);
  });

  test('reconnects 3 s after the server closes the connection, unless the user has signed out meanwhile', async () => {
    const { become } = await openApp('ann');
    const closeByServer = () => {
      mockSocket.io.emit('packet', { type: 1 });
      mockSocket.disconnect();
    };
    mockSocket.accept();
    await pass(2999, closeByServer);
    expect(mockSocket.attempts).toBe(1);
    await pass(1);
    expect(mockSocket.attempts).toBe(2);

    closeByServer();
    await become({});
    await pass(3000);
    expect(mockSocket.attempts).toBe(2);
  });

  test('requests only one new token if the app returns from the background disconnected, or if it reconnects twice at once', async () => {
    const { app } = await openApp('ann');
    const passThrough = (state: string) =>
      pass(3000, () => {
        for (const next of [state, 'active'])
          for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls)
            listener(next as 'active');
      });
    mockSocket.accept();
    await passThrough('background');
    mockSocket.disconnect();
    await passThrough('inactive');
    expect(mockRefreshToken).toHaveBeenCalledTimes(0);
    await passThrough('background');
    expect(mockRefreshToken).toHaveBeenCalledTimes(1);

    await pass(0, () => [app().gateway.reconnect(), app().gateway.reconnect()]);
    expect(mockRefreshToken).toHaveBeenCalledTimes(2);
  });
});

describe('pending messages', () => {
  const sending = (clientId: string) => ({
    type: 'sending-message' as const,
    message: { clientId, sendStatus: MsgSendStatus.sending, lastSendTime: Date.now() } as ChatMessage,
  });
  const states = (pending: ChatMessage[]) =>
    pending.map(({ clientId, lastSendErrorMsg = 'on its way' }) => `${clientId}: ${lastSendErrorMsg}`);

  test('stay until the server has them or the user removes them, and time out after two minutes', async () => {
    const { app, emit } = await openApp('ann');
    const told: string[] = [];
    app().events$.subscribe(({ type }) => told.push(type));
    const [quick, refused, lost, slow] = [
      sending('quick'),
      sending('refused'),
      sending('lost'),
      sending('slow'),
    ];
    await pass(2000, () => emit(quick, { ...quick, type: 'send-message-success' }));
    expect(saved('ann/pending-messages')).toBeNull();

    await pass(2000, () =>
      emit(refused, lost, slow, { ...refused, type: 'send-message-failed', error: new Error('No') }),
    );
    expect(states(saved('ann/pending-messages'))).toEqual([
      'refused: No',
      'lost: on its way',
      'slow: on its way',
    ]);

    await pass(1000, () =>
      emit(
        { type: 'messages-loaded', messages: [lost.message] },
        { ...refused, type: 'remove-pending-message' },
      ),
    );
    expect(told.at(-1)).toBe('pending-message-removed');
    await pass(115_000);
    expect(states(app().pendingMessages$.value)).toEqual(['slow: on its way']);
    await pass(10_000);
    expect(states(app().pendingMessages$.value)).toEqual(['slow: Timeout']);
    expect(told.at(-1)).toBe('messages-expired');
  });

  test('keep their uploaded picture after the server has refused them', async () => {
    const { emit } = await openApp('ann');
    const picture = sending('picture');
    const message = { ...picture.message, content: { imageUrl: 'uploaded' } } as ChatMessage;
    await pass(2000, () => emit(picture, { type: 'send-message-failed', message, error: 'No' }));
    expect(saved('ann/pending-messages')).toMatchObject([{ content: { imageUrl: 'uploaded' } }]);
  });

  test('are hidden from the next user, like the notification summary, and return with their sender', async () => {
    const { app, become, emit } = await openApp('ann');
    const senders = new Map([['clay', { userId: 'clay', name: 'Clay', avatar: '' }]]);
    app().receivedChatNotificationSummary$.next({ senders, messageCount: 2 });
    emit(sending('last words'));
    await become({ id: 'bo', token: 'bo' });
    expect(app().pendingMessages$.value).toEqual([]);
    expect(app().receivedChatNotificationSummary$.value).toEqual({ senders: new Map(), messageCount: 0 });
    await become({ id: 'ann', token: 'ann' });
    expect(states(app().pendingMessages$.value)).toEqual(['last words: on its way']);
  });
});

describe('the conversations', () => {
  const row = (targetUserId: string, unreadCount: number | string) => ({
    sessionId: `ann:${targetUserId}`,
    targetUserId,
    unreadCount,
  });
  const arrives = (other: string, fromUserId = other, createdAt?: string) =>
    pass(0, () =>
      mockSocket.deliver(
        SocketEvent.NewMsg,
        JSON.stringify({ data: { sessionId: `ann:${other}`, fromUserId, createdAt } }),
      ),
    );

  test('load from the cache, follow new messages and the open chat, and reload for an unknown sender', async () => {
    mockFiles.set('chat/v1/ann/sessions.json', JSON.stringify([row('bo', 1), row('clay', '2')]));
    const { app } = await openApp('ann');
    const list = () => app().sessions.sessions$.value.map((one) => `${one.targetUserId} ${one.unreadCount}`);
    mockSocket.deliver(SocketEvent.NewMsg, '{broken');
    await arrives('clay');
    await arrives('stranger');
    expect(list()).toEqual(['clay 3', 'bo 1']);
    await arrives('bo', 'ann');
    expect(list()).toEqual(['bo 1', 'clay 3']);
    await arrives('clay', 'ann');
    expect(server.chatControllerGetSessions).not.toHaveBeenCalled();

    app().activeChat$.next({ roomId: 'ann:bo', targetUserId: 'bo' });
    expect(list()).toEqual(['clay 3', 'bo 0']);
    await arrives('bo');
    expect(list()).toEqual(['bo 0', 'clay 3']);

    server.chatControllerGetSessions.mockResolvedValueOnce({ data: [row('bo', 1)] });
    await pass(0, app().sessions.loadSessions);
    server.chatControllerGetSessions.mockResolvedValueOnce({ data: [row('stranger', 1), row('bo', 1)] });
    await arrives('stranger');
    await pass(1000);
    expect(saved('ann/sessions')).toEqual([row('stranger', 1), row('bo', 0)]);
  });

  test('reload after each reconnection, and an outdated response does not hide a newer message', async () => {
    const complaint = jest.spyOn(console, 'error').mockImplementation();
    const { app } = await openApp('ann');
    const sessions = () =>
      app().sessions.sessions$.value.map((one) => `${one.targetUserId} ${one.unreadCount}`);
    await pass(0, mockSocket.accept.bind(mockSocket));
    expect(server.chatControllerGetSessions).not.toHaveBeenCalled();

    const answers: ((rows: object[]) => void)[] = [];
    server.chatControllerGetSessions.mockImplementation(
      () => new Promise((resolve) => answers.push((data) => resolve({ data }))),
    );
    await pass(0, app().sessions.loadSessions);
    await pass(0, () => answers[0]?.([row('bo', 0), row('clay', 0)]));
    const reconnect = () => {
      mockSocket.disconnect();
      mockSocket.accept();
    };
    await pass(0, reconnect);
    await pass(0, reconnect);
    await arrives('clay');
    await pass(0, () => answers[2]?.([row('bo', 1), row('clay', 0)]));
    await pass(0, () => answers[1]?.([row('bo', 0), row('clay', 0)]));
    expect(sessions()).toEqual(['clay 1', 'bo 1']);

    server.chatControllerGetSessions.mockRejectedValueOnce(new Error('No'));
    await pass(0, reconnect);
    expect(app().sessions.status$.value).toMatchObject({ error: undefined, isLoading: false });
    complaint.mockRestore();
  });

  test('count each new message once, whether or not the response being loaded already includes it', async () => {
    const { app } = await openApp('ann');
    const [first, second] = ['2026-03-01T10:00:00.000Z', '2026-03-01T10:00:01.000Z'];
    server.chatControllerGetSessions.mockResolvedValueOnce({ data: [row('clay', 0)] });
    await pass(0, app().sessions.loadSessions);
    let answer = (_rows: object[]) => {};
    server.chatControllerGetSessions.mockImplementationOnce(
      () =>
        new Promise((resolve) => {
          answer = (data) => resolve({ data });
        }),
    );
    await pass(0, app().sessions.loadSessions);
    await arrives('clay', 'clay', first);
    await arrives('clay', 'clay', second);
    await pass(0, () => answer([{ ...row('clay', 1), lastMessageTime: first }]));
    expect(app().sessions.sessions$.value).toMatchObject([{ unreadCount: 2 }]);
  });

  test('that load after a change of user appear neither in the next user’s list nor in their cache', async () => {
    const { app, become } = await openApp('ann');
    server.chatControllerGetSessions.mockImplementation(
      () => new Promise((resolve) => setTimeout(resolve, 500, { data: [row('clay', 1)] })),
    );
    await pass(0, app().sessions.loadSessions);
    await become({ id: 'bo', token: 'bo' });
    await pass(5000);
    expect([app().sessions.sessions$.value, saved('bo/sessions')]).toEqual([[], null]);
  });

  test('start empty if their cache file is corrupt, and the file is deleted', async () => {
    const complaint = jest.spyOn(console, 'error').mockImplementation();
    mockFiles.set('chat/v1/ann/sessions.json', '[{');
    const { app } = await openApp('ann');
    expect([app().sessions.sessions$.value, mockFiles.size]).toEqual([[], 0]);
    complaint.mockRestore();
  });
});

test('a notification switch changes at once, and back when the user has dismissed the error alert', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const { app } = await openApp('ann');
  server.chatControllerSetNotification.mockRejectedValue(new Error('Not now'));
  await pass(0, () => app().switches.updateSettingsPropertyFactory('isMuted')(true));
  expect(app().settings).toEqual({ isMuted: true, isMutedInLive: true });

  const [title, message, buttons] = alert.mock.calls[0] ?? [];
  expect([title, message]).toEqual(['Error', 'Not now']);
  await pass(0, buttons?.[0]?.onPress as () => void);
  expect(app().settings).toEqual({ isMuted: false, isMutedInLive: true });
});

test('a notification switch keeps its new state when responses to earlier requests arrive late', async () => {
  const before = { isMuted: false, isMutedInLive: true };
  const answers: (() => void)[] = [];
  const late = (settings: typeof before) =>
    new Promise<typeof before>((resolve) => answers.push(() => resolve(settings)));
  server.chatControllerNotificationSettings.mockReturnValueOnce(late(before));
  const { app } = await openApp('ann');
  server.chatControllerSetNotification
    .mockReturnValueOnce(late({ ...before, isMuted: true }))
    .mockReturnValueOnce(late({ isMuted: true, isMutedInLive: false }));
  await pass(0, () => app().switches.updateSettingsPropertyFactory('isMuted')(true));
  await pass(0, () => app().switches.updateSettingsPropertyFactory('isMutedInLive')(false));
  for (const answer of answers.reverse()) await pass(0, answer);
  expect(app().settings).toEqual({ isMuted: true, isMutedInLive: false });
});
