import { sleep } from '@/services/async/sleep';
import { attachPlaylistPlayer, needsPlaylistPlayer } from './playlistPlayer';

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

test('a player is destroyed together with its video, and only fatal errors are reported', async () => {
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

test.each([
  ['Chrome', ['MediaSource'], 'maybe', true],
  ['Firefox', ['MediaSource'], '', true],
  ['Safari on a Mac', ['MediaSource', 'ManagedMediaSource'], 'maybe', false],
  ['an iPhone', ['ManagedMediaSource'], 'maybe', false],
  ['an iPhone before iOS 17.1', [], 'maybe', false],
] as const)('%s gets the playlist player only if it needs one', (_, sources, answer, isHelped) => {
  jest.spyOn(HTMLMediaElement.prototype, 'canPlayType').mockReturnValue(answer);
  for (const source of sources) Object.assign(window, { [source]: class {} });
  expect(needsPlaylistPlayer('https://films.test/master.m3u8')).toBe(isHelped);
  for (const source of sources) Reflect.deleteProperty(window, source);
});
