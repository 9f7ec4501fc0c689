import { AppState, type AppStateStatus, Platform } from 'react-native';
import {
  ConnectionChangedReasonType,
  ConnectionStateType,
  type IRtcEngineEventHandler,
} from 'react-native-agora';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import { createAgoraEngine } from './agoraEngine';

/** The first argument of the latest call of each of the engine's methods. */
const mockTold: Record<string, unknown> = {};
const mockCalls: string[] = [];
const mockEngine = new Proxy(
  {},
  {
    get: (_, name: string) => (value: unknown) => {
      mockTold[name] = value;
      mockCalls.push(`${name} ${value}`);
      return 0;
    },
  },
);
jest.mock('react-native-agora', () => {
  const numbers = new Proxy({}, { get: () => 0 });
  const { ConnectionStateType, ConnectionChangedReasonType } = jest.requireActual(
    'react-native-agora/lib/commonjs/AgoraBase',
  );
  const real = { ConnectionStateType, ConnectionChangedReasonType };
  const names = { __esModule: true, default: () => mockEngine, ...real };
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
  ['are muted on Android', 'android', true],
  ['are not muted on an iPhone, where the show may continue in picture-in-picture', 'ios', false],
] as const)('in the background, video and sound %s', async (_, system, isSilenced) => {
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

test('a user rejoins at once after a lost connection, and with the next token after an expired one', async () => {
  const engine = await createAgoraEngine('key');
  await engine.joinChannelWithUserAccount('first', 'show', 'ada');
  await engine.muteLocalAudioStream(true);
  const handler = mockTold.registerEventHandler as IRtcEngineEventHandler;
  const { ConnectionStateConnected, ConnectionStateFailed } = ConnectionStateType;
  const { ConnectionChangedJoinFailed, ConnectionChangedJoinSuccess, ConnectionChangedTokenExpired } =
    ConnectionChangedReasonType;
  const turnTo = (state: ConnectionStateType, reason: ConnectionChangedReasonType) => {
    mockCalls.length = 0;
    handler.onConnectionStateChanged?.({}, state, reason);
  };
  const comingAndGoing = () => mockCalls.filter((call) => /Channel|Token|LocalAudio/.test(call));

  turnTo(ConnectionStateFailed, ConnectionChangedJoinFailed);
  const comesInAnew = (token: string) => [
    'leaveChannel undefined',
    `joinChannelWithUserAccount ${token}`,
    'muteLocalAudioStream true',
  ];
  expect(comingAndGoing()).toEqual(comesInAnew('first'));
  const hearOfEnd = jest.fn();
  tokensEnd$.subscribe(hearOfEnd);
  turnTo(ConnectionStateFailed, ConnectionChangedTokenExpired);
  expect(comingAndGoing()).toEqual([]);
  expect(hearOfEnd).toHaveBeenCalledTimes(1);
  await engine.renewToken('second');
  expect(comingAndGoing()).toEqual(comesInAnew('second'));
  turnTo(ConnectionStateConnected, ConnectionChangedJoinSuccess);
  await engine.renewToken('third');
  expect(comingAndGoing()).toEqual(['renewToken third']);
  await engine.destroy();
});
