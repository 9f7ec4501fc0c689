import { sleep } from '@/services/async/sleep';
import { attachPlaylistPlayer } from './playlistPlayer';

type OnError = (event: string, data: { fatal: boolean; error: Error }) => void;
const mockPlayers = new Set<{ fail?: OnError }>();
jest.mock('hls.js', () => ({
  __esModule: true,
  default: class {
    static isSupported = () => true;
    static Events = {};
    fail?: OnError;
    on = (_event: string, listener: OnError) => Object.assign(this, { fail: listener });
    once() {}
    loadSource() {}
    attachMedia = () => mockPlayers.add(this);
    destroy = () => mockPlayers.delete(this);
  },
}));

test('no player outlives its film, and only what it can not recover from is a failure', async () => {
  const onError = jest.fn();
  const attach = () =>
    attachPlaylistPlayer(document.createElement('video'), 'master.m3u8', { onAttached: jest.fn(), onError });
  const releaseWhileLoading = attach();
  const release = attach();
  releaseWhileLoading();
  await sleep(0);
  expect(mockPlayers.size).toBe(1);

  const [player] = mockPlayers;
  player?.fail?.('error', { fatal: false, error: new Error('stalled') });
  player?.fail?.('error', { fatal: true, error: new Error('gone') });
  expect(onError.mock.calls).toEqual([[new Error('gone')]]);
  release();
  expect(mockPlayers.size).toBe(0);
});
