import { AppState, type AppStateStatus, Platform } from 'react-native';
import { createAgoraEngine } from './agoraEngine';

/** What the service was told last, by the name of the call. */
const mockTold: Record<string, unknown> = {};
const mockEngine = new Proxy(
  {},
  {
    get: (_, name: string) => (value: unknown) => {
      mockTold[name] = value;
      return 0;
    },
  },
);
jest.mock('react-native-agora', () => {
  const numbers = new Proxy({}, { get: () => 0 });
  const names = { __esModule: true, default: () => mockEngine };
  return new Proxy(names, { get: (own, name) => Reflect.get(own, name) ?? numbers });
});
jest.mock('expo-audio', () => ({ setAudioModeAsync: async () => {} }));

const listening = jest.spyOn(AppState, 'addEventListener');
const turn = (state: AppStateStatus) => {
  AppState.currentState = state;
  for (const [, listener] of listening.mock.calls) listener(state);
};
const silenced = () => [
  mockTold.muteLocalVideoStream,
  mockTold.muteLocalAudioStream,
  mockTold.muteAllRemoteVideoStreams,
  mockTold.muteAllRemoteAudioStreams,
];

test.each([
  ['an Android, which would let the service go on', 'android', true],
  ['an iPhone, where a question of the system is no leaving and a small window plays on', 'ios', false],
] as const)('whoever leaves %s', async (_, system, isSilenced) => {
  const os = jest.replaceProperty(Platform, 'OS', system);
  turn('active');
  const engine = await createAgoraEngine('key');
  await engine.muteLocalAudioStream(false);
  await engine.muteAllRemoteAudioStreams(false);
  turn('background');
  expect(silenced()).toEqual(Array(4).fill(isSilenced));
  await engine.muteLocalAudioStream(true);
  turn('active');
  expect(silenced()).toEqual([false, true, false, false]);
  await engine.destroy();
  os.restore();
});
