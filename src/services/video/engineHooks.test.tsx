import { act, renderHook } from '@testing-library/react-native';
import { sleep } from '@/services/async/sleep';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import { EventListeners } from './eventListeners';
import { createSilentEngine } from './silentEngine';
import { useAgoraEngine } from './useAgoraEngine';
import { useHandleMute } from './useHandleMute';
import { useJoinChannel } from './useJoinChannel';
import { useRenderCamaraInRtcLocalView } from './useRenderCamaraInRtcLocalView';
import { useStreamerAgoraUids } from './useStreamerAgoraUids';
import type { VideoEngine, VideoEngineEvents } from './videoEngine';

const mockCreate = jest.fn<Promise<VideoEngine>, []>();
jest.mock('./createVideoEngine', () => ({ createVideoEngine: () => mockCreate() }));
jest.mock('./askForCamera', () => jest.requireActual('./askForCamera.android'));
jest.mock('@/services/errors/captureException', () => ({ captureException: jest.fn() }));
const { PermissionsAndroid } = jest.requireActual<typeof import('react-native')>('react-native');
const { GRANTED, DENIED, NEVER_ASK_AGAIN } = PermissionsAndroid.RESULTS;
const ask = jest.spyOn(PermissionsAndroid, 'requestMultiple');
const answer = (microphone: string, camera: string) =>
  ask.mockResolvedValue({
    'android.permission.RECORD_AUDIO': microphone,
    'android.permission.CAMERA': camera,
  } as never);
beforeEach(() => answer(GRANTED, GRANTED));

/** A fake engine that records its calls. `tell` emits an event. */
const createEngine = () => {
  const listeners = new EventListeners<VideoEngineEvents>();
  const calls: string[] = [];
  const note =
    (name: string) =>
    async (...given: unknown[]) =>
      void calls.push([name, ...given.filter((value) => typeof value !== 'object')].join(' '));
  const engine: VideoEngine = {
    ...createSilentEngine(),
    destroy: note('destroy'),
    joinChannelWithUserAccount: note('join'),
    renewToken: note('renew'),
    leaveChannel: note('leave'),
    setClientRole: note('role'),
    startPreview: note('start'),
    stopPreview: note('stop'),
    muteLocalAudioStream: note('mute'),
    addListener: (event, listener) => listeners.add(event, listener),
  };
  const tell: typeof listeners.emit = (...event) => act(() => listeners.emit(...event));
  return { engine, calls, tell };
};
const settle = () => act(() => sleep(10));

test('an engine is destroyed when its component unmounts, even if it is created only afterwards', async () => {
  const { engine, calls } = createEngine();
  mockCreate.mockResolvedValue(engine);
  const { result, unmount } = renderHook(() => useAgoraEngine());
  await settle();
  expect(result.current).toBe(engine);
  unmount();
  await settle();
  expect(calls).toEqual(['destroy']);

  let finish = (_: VideoEngine) => {};
  mockCreate.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const late = renderHook(() => useAgoraEngine());
  late.unmount();
  finish(engine);
  await settle();
  expect(calls).toEqual(['destroy', 'destroy']);
});

test('a new token for an expired one keeps the user in the channel, and any other one makes them rejoin', async () => {
  const { engine, calls } = createEngine();
  const { rerender } = renderHook(
    ({ token }: { token: string }) => useJoinChannel(engine, { token, channel: 'show', uid: 'host' }),
    { initialProps: { token: 'first' } },
  );
  act(() => tokensEnd$.next());
  rerender({ token: 'second' });
  expect(calls.splice(0)).toEqual(['join first show host', 'renew second']);
  rerender({ token: 'for the call' });
  expect(calls).toEqual(['leave', 'join for the call show host']);
});

test('the camera does not open for a host who has left, and a mute persists in the next channel', async () => {
  const { engine, calls, tell } = createEngine();
  const camera = renderHook(() => useRenderCamaraInRtcLocalView(engine, true));
  await settle();
  expect(calls).toEqual(['role Broadcaster', 'start', 'mute true']);
  camera.unmount();
  await settle();
  expect(calls.splice(0).slice(3)).toEqual(['stop', 'role Audience']);

  renderHook(() => useRenderCamaraInRtcLocalView(engine, false)).unmount();
  await settle();
  expect(calls.splice(0)).not.toContain('start');

  renderHook(() => useHandleMute(engine, true));
  tell('JoinChannelSuccess', 'show');
  expect(calls).toEqual(['mute true', 'mute true']);
});

test.each([
  ['camera and microphone', GRANTED, GRANTED, 0],
  ['only the microphone', GRANTED, NEVER_ASK_AGAIN, 1],
  ['only the camera', DENIED, GRANTED, 1],
])(
  'a host who allows %s on Android is broadcast, and informed if a permission is missing',
  async (_, microphone, camera, told) => {
    answer(microphone, camera);
    const { engine, calls } = createEngine();
    const onNoCamera = jest.fn();
    renderHook(() => useRenderCamaraInRtcLocalView(engine, false, onNoCamera));
    await settle();
    expect(calls).toContain('role Broadcaster');
    expect(onNoCamera).toHaveBeenCalledTimes(told);
  },
);

test('a host who refuses the camera is informed, even if the permission dialog has paused the show', async () => {
  let refuse = () => {};
  ask.mockReturnValue(new Promise((resolve) => (refuse = () => resolve({ camera: DENIED } as never))));
  const { engine } = createEngine();
  const onNoCamera = jest.fn();
  const { rerender } = renderHook(
    ({ isPaused }: { isPaused: boolean }) =>
      useRenderCamaraInRtcLocalView(isPaused ? undefined : engine, false, onNoCamera),
    { initialProps: { isPaused: false } },
  );
  await settle();
  rerender({ isPaused: true });
  refuse();
  await settle();
  expect(onNoCamera).toHaveBeenCalledTimes(1);
});

test('a show that resumes right after a pause is broadcast, even if the camera closes slowly', async () => {
  const { engine, calls } = createEngine();
  let close = () => {};
  const stopPreview = () => new Promise<void>((resolve) => (close = resolve));
  const slow = { ...engine, stopPreview };
  const { rerender } = renderHook(
    ({ isPaused }: { isPaused: boolean }) =>
      useRenderCamaraInRtcLocalView(isPaused ? undefined : slow, false),
    { initialProps: { isPaused: false } },
  );
  await settle();
  rerender({ isPaused: true });
  rerender({ isPaused: false });
  await settle();
  close();
  await settle();
  expect(calls.filter((call) => call.startsWith('role')).at(-1)).toBe('role Broadcaster');
});

test('streamers are found by their devices, whichever event arrives first', () => {
  const { engine, tell } = createEngine();
  const { result } = renderHook(() => useStreamerAgoraUids(engine, 'camera', 'phone'));
  const found = () => Object.values(result.current);
  const introduce = (uid: number, userAccount: string) => tell('UserInfoUpdated', uid, { uid, userAccount });
  tell('UserJoined', 1);
  introduce(1, 'somebody desk');
  introduce(2, 'host camera');
  expect(found()).toEqual([undefined, undefined]);
  tell('UserJoined', 2);
  tell('UserJoined', 3);
  introduce(3, 'guest phone');
  expect(found()).toEqual([2, 3]);
  tell('UserOffline', 2);
  expect(found()).toEqual([undefined, 3]);
  tell('UserJoined', 2);
  expect(found()).toEqual([2, 3]);
});
