import { sleep } from '@/services/async/sleep';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import { agoraChannels } from './agoraChannels.web';

type Listener = (...told: unknown[]) => void;

/**
 * Behaves like the real package: a device has only one login, a client must log out before it logs in again, and an
 * ended login can't be renewed.
 */
const mockService = {
  newest: undefined as MockClient | undefined,
  validToken: 'first',
  say(text: string) {
    for (const hear of mockService.newest?.channels.values() ?? []) hear({ text });
  },
};
class MockClient {
  state = 'DISCONNECTED';
  readonly listeners = new Map<string, Listener>();
  readonly channels = new Map<string, Listener>();
  on(event: string, listener: Listener) {
    this.listeners.set(event, listener);
  }
  tell(event: string, ...told: unknown[]) {
    this.listeners.get(event)?.(...told);
  }
  turn(state: string, reason: string) {
    this.state = state;
    this.tell('ConnectionStateChanged', state, reason);
  }
  end(reason: string) {
    this.channels.clear();
    if (mockService.newest === this) mockService.newest = undefined;
    this.turn('ABORTED', reason);
  }
  async login({ token }: { token: string }) {
    if (this.state !== 'DISCONNECTED') throw new Error('Already in');
    if (token !== mockService.validToken) throw new Error('Token expired');
    const before = mockService.newest;
    mockService.newest = this;
    this.turn('CONNECTED', 'LOGIN_SUCCESS');
    before?.end('REMOTE_LOGIN');
  }
  async logout() {
    if (this.state === 'DISCONNECTED') throw new Error('Already out');
    this.turn('DISCONNECTED', 'LOGOUT');
  }
  renewToken = () => (this.state === 'ABORTED' ? new Promise(() => {}) : Promise.resolve());
  createChannel(name: string) {
    let hear: Listener = () => {};
    return {
      on(_event: string, listener: Listener) {
        hear = listener;
      },
      join: async () => {
        if (this.state !== 'CONNECTED') throw new Error('Not logged in');
        this.channels.set(name, hear);
      },
    };
  }
}
jest.mock('agora-rtm-sdk', () => ({
  __esModule: true,
  default: { createInstance: () => new MockClient() },
}));

const openWindow = async () => {
  const channels = agoraChannels('app');
  const heard: string[] = [];
  channels.onMessage((_channel, text) => heard.push(text));
  await channels.login('device', mockService.validToken);
  return { channels, heard };
};

test('messages reach the window in use, and reach it again when an expired token is renewed', async () => {
  jest.spyOn(document, 'hasFocus').mockReturnValue(false);
  const first = await openWindow();
  await first.channels.join('comments');
  await openWindow();
  // The second window has taken the login. Joining a channel waits until the first window has it again.
  const joining = first.channels.join('bolts');
  await sleep(10);
  mockService.say('for the other window');
  expect(first.heard).toEqual([]);
  window.dispatchEvent(new Event('focus'));
  await joining;
  mockService.say('here again');
  expect(first.heard).toEqual(['here again', 'here again']);

  // The user is in another program. The window must log in again without waiting for the focus.
  mockService.newest?.end('TOKEN_EXPIRED');
  mockService.validToken = 'second';
  await first.channels.renew?.('second');
  mockService.say('a day later');
  expect(first.heard.slice(2)).toEqual(['a day later', 'a day later']);
});

test('after a lost connection a new token is requested once, and a newly joined channel gets messages', async () => {
  const ask = jest.fn();
  tokensEnd$.subscribe(ask);
  const { channels, heard } = await openWindow();
  const service = mockService.newest;
  const tellOfEnd = () => {
    for (let times = 0; times < 9; times++) service?.tell('TokenExpired');
  };
  service?.turn('RECONNECTING', 'INTERRUPTED');
  tellOfEnd();
  expect(ask).toHaveBeenCalledTimes(1);
  await channels.renew?.('third');
  const joining = channels.join('comments');
  await sleep(10);
  service?.turn('CONNECTED', 'LOGIN_SUCCESS');
  await joining;
  mockService.say('welcome');
  expect(heard).toEqual(['welcome']);
  // The next day the new token expires.
  tellOfEnd();
  expect(ask).toHaveBeenCalledTimes(2);
});
