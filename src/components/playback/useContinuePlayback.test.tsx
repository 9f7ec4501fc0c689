import { renderHook } from '@testing-library/react-native';
import { useContinuePlayback } from './useContinuePlayback';
import type { PlaybackState } from './VideoProps';

const playing = (position: number): PlaybackState => ({ status: 'playing', position, duration: 9000 });

/** A player on a page of its own. `sentTo` returns the positions that it was moved to. */
const openPlayer = (id: string, { shouldPlay = true, startsOver = false } = {}) => {
  const seek = jest.fn();
  const film = { current: { play() {}, pause() {}, seek } };
  const { result, rerender } = renderHook(
    (props: { shouldPlay: boolean }) => useContinuePlayback({ player: film, id, startsOver, ...props }),
    { initialProps: { shouldPlay } },
  );
  return {
    report: (state: PlaybackState) => result.current(state),
    letPlay: (plays: boolean) => rerender({ shouldPlay: plays }),
    sentTo: () => seek.mock.calls.flat(),
  };
};

test('a video continues at the position reached on another page, and never jumps on its own page', () => {
  const feed = openPlayer('clip');
  feed.report(playing(3000));
  feed.letPlay(false);
  feed.letPlay(true);
  expect(feed.sentTo()).toEqual([]);

  feed.letPlay(false);
  const room = openPlayer('clip');
  expect(room.sentTo()).toEqual([3000]);
  room.report(playing(5000));
  feed.letPlay(true);
  expect(feed.sentTo()).toEqual([5000]);

  feed.report({ ...playing(9000), status: 'ended' });
  expect(openPlayer('clip').sentTo()).toEqual([]);
});

test('a replay opens at its beginning, but continues at the position of another page after a pause', () => {
  openPlayer('replay').report(playing(4000));
  const replay = openPlayer('replay', { startsOver: true });
  expect(replay.sentTo()).toEqual([]);
  const next = openPlayer('replay', { startsOver: true, shouldPlay: false });
  next.report({ status: 'paused', position: 0, duration: 9000 });
  next.letPlay(true);
  expect(next.sentTo()).toEqual([4000]);
});
