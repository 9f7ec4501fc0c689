import { DeviceEventEmitter } from 'react-native';
import { messagesMissed$ } from '@/services/async/messagesMissed$';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import { createRtmClient } from './createRtmClient';

const CONNECTED = 3;
const RECONNECTING = 4;
const mockListeners = new Map<string, (...told: unknown[]) => void>();
jest.mock('agora-react-native-rtm', () => ({
  __esModule: true,
  RtmConnectionState: { CONNECTED: 3 },
  default: class {
    createInstance = async () => {};
    addListener = (event: string, listener: () => void) => mockListeners.set(event, listener);
  },
}));

test('messagesMissed$ emits once after a reconnection, but only if the token had expired', async () => {
  const told: string[] = [];
  tokensEnd$.subscribe(() => told.push('token ended'));
  messagesMissed$.subscribe(() => told.push('missed'));
  await createRtmClient('app');
  const turn = (state: number) => mockListeners.get('ConnectionStateChanged')?.(state, 1);

  for (const state of [CONNECTED, RECONNECTING, CONNECTED, RECONNECTING]) turn(state);
  expect(told).toEqual([]);
  DeviceEventEmitter.emit('io.agora.rtm.TokenExpired', null);
  expect(told).toEqual(['token ended']);
  turn(CONNECTED);
  turn(CONNECTED);
  expect(told).toEqual(['token ended', 'missed']);
});
