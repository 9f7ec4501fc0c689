import { sleep } from '@/services/async/sleep';
import { AgoraRtmNative } from './AgoraRtmNative';
import type { Channels } from './channels';
import { RtmService } from './RtmService';
import { RtmTokenlessService } from './RtmTokenlessService';

const openEngine = (logins: ('accepted' | 'refused')[] = []) => {
  const calls: string[] = [];
  const listeners = new Set<(channel: string, text: string) => void>();
  const note = async (...call: string[]) => void calls.push(call.join(' '));
  const service: Channels = {
    login: async (uid, token) => {
      await note('login', uid, token);
      if (logins.shift() === 'refused') throw new Error('no network');
    },
    join: (channel) => note('join', channel),
    leave: (channel) => note('leave', channel),
    send: (channel, text) => note('send', channel, text),
    onMessage: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const say = (channel: string, text: string) => {
    for (const listener of listeners) listener(channel, text);
  };
  return { engine: new AgoraRtmNative(service), service, calls, say, listeners };
};
const credential = (channel: string) => ({ uid: 'device', token: `key-${channel}`, channel });
const isCount = (value: unknown): value is { n: number } => typeof Object(value).n === 'number';
const settled = () => sleep(0);

test('the app logs in once, with the first credential, and joins no channel before a login has succeeded', async () => {
  const { engine, calls } = openEngine(['refused']);
  const signInAll = () =>
    Promise.all(
      ['a', 'b', 'c'].map((channel) => new RtmService(isCount, engine).signIn(credential(channel))),
    );
  await signInAll();
  await signInAll();
  await settled();
  expect(calls).toEqual(['login device key-a', 'login device key-a', 'join a', 'join b', 'join c']);
});

test('a later show renews the login once, before its channels are joined', async () => {
  const { engine, service, calls } = openEngine();
  service.renew = async (token) => {
    await settled();
    calls.push(`renew ${token}`);
  };
  const signInAll = (...channels: string[]) =>
    Promise.all(channels.map((channel) => new RtmService(isCount, engine).signIn(credential(channel))));
  await signInAll('a', 'b');
  await signInAll('c', 'd');
  await engine.login('somebody else', 'key');
  await settled();
  expect(calls).toEqual(['login device key-a', 'join a', 'join b', 'renew key-c', 'join c', 'join d']);
});

test('a channel is joined for the first service that uses it, and left after the last one', async () => {
  const { engine, service, calls } = openEngine();
  const [one, two] = [new RtmService(isCount, engine), new RtmService(isCount, engine)];
  await one.signIn(credential('talk'));
  await two.signIn(credential('talk'));
  await one.cleanup();
  await settled();
  expect(calls).toEqual(['login device key-talk', 'join talk']);
  await two.cleanup();
  await settled();
  expect(calls.at(-1)).toBe('leave talk');

  jest.spyOn(service, 'join').mockRejectedValueOnce(new Error('no network'));
  await one.signIn(credential('talk'));
  await two.signIn(credential('talk'));
  await one.cleanup();
  await settled();
  expect(calls.at(-1)).toBe('join talk');

  await engine.leaveChannel('never joined');
  await engine.joinChannel('never joined');
  await settled();
  expect(calls.slice(-2)).toEqual(['leave never joined', 'join never joined']);
});

test('a posted message is emitted at once and sent after the sign-in; received messages are parsed once', async () => {
  const { engine, calls, say, listeners } = openEngine();
  const service = new RtmService(isCount, engine);
  const heard: (() => { n: number } | undefined)[] = [];
  const listening = service.channelMessage.subscribe((read) => heard.push(read));
  const own = { n: 1 };
  const posted = service.postMessage(own);
  expect(heard[0]?.()).toBe(own);
  expect(calls).toEqual([]);
  await service.signIn(credential('talk'));
  await posted;
  expect(calls.at(-1)).toBe('send talk {"n":1}');

  say('talk', '{"n":2}');
  say('elsewhere', '{"n":3}');
  say('talk', 'no JSON');
  say('talk', '{"n":"of another shape"}');
  say('talk', '{"n":4}');
  expect(heard.slice(1).map((read) => read())).toEqual([{ n: 2 }, undefined, undefined, { n: 4 }]);
  expect(heard[1]?.()).toBe(heard[1]?.());

  listening.unsubscribe();
  expect(listeners.size).toBe(0);
  await service.cleanup();
  void service.postMessage({ n: 5 });
  await settled();
  expect(calls.at(-1)).toBe('leave talk');
});

test('a channel without a token is joined after the login, and sends messages one second later', async () => {
  jest.useFakeTimers();
  const { engine, calls } = openEngine();
  const picker = new RtmTokenlessService('free', isCount, engine);
  await picker.joinChannel();
  const posted = picker.postMessage({ n: 1 });
  await jest.advanceTimersByTimeAsync(5000);
  expect(calls).toEqual([]);
  await engine.login('device', 'key');
  await jest.advanceTimersByTimeAsync(999);
  expect(calls).toEqual(['login device key', 'join free']);
  await jest.advanceTimersByTimeAsync(1);
  await posted;
  expect(calls.at(-1)).toBe('send free {"n":1}');
  jest.useRealTimers();
});
