import { act, render } from '@testing-library/react-native';
import { AudioController, type AudioControls } from './AudioController';
import { useAudioController } from './useAudioController';
import { useMuteRefusedVideo } from './useMuteRefusedVideo';

const found: Record<string, AudioControls | undefined> = {};
const refusals: Record<string, () => void> = {};
const Surface = ({ name }: { name: string }) => {
  found[name] = useAudioController();
  refusals[name] = useMuteRefusedVideo();
  return null;
};
const Feed = ({ showsRoom }: { showsRoom: boolean }) => (
  <AudioController>
    <Surface name="feed" />
    {showsRoom && (
      <AudioController>
        <Surface name="room" />
      </AudioController>
    )}
  </AudioController>
);
const isMuted = (name: string) => found[name]?.muted$.value;

test.each<[string, (room: AudioControls) => void, boolean]>([
  ['unmutes it on closing', () => {}, false],
  ['leaves it muted on closing if the user has muted the inner one', ({ muted$ }) => muted$.next(true), true],
  [
    'unmutes it on closing if the user has muted and unmuted the inner one',
    ({ muted$ }) => {
      muted$.next(true);
      muted$.next(false);
    },
    false,
  ],
  [
    'unmutes it on closing if the browser has refused the sound of the inner one',
    () => refusals.room?.(),
    false,
  ],
  [
    'leaves it muted on closing if the user has muted the inner one after such a refusal',
    ({ muted$ }) => {
      refusals.room?.();
      muted$.next(false);
      muted$.next(true);
    },
    true,
  ],
])('an inner player mutes the outer one, and %s', (_, use, isMutedAfter) => {
  const { rerender } = render(<Feed showsRoom={false} />);
  expect(isMuted('feed')).toBe(false);
  rerender(<Feed showsRoom />);
  expect([isMuted('feed'), isMuted('room')]).toEqual([true, false]);
  act(() => found.room && use(found.room));
  rerender(<Feed showsRoom={false} />);
  expect(isMuted('feed')).toBe(isMutedAfter);
});

test('an outer player has sound while the inner one is paused', () => {
  render(<Feed showsRoom />);
  act(() => found.room?.play$.next(false));
  expect(isMuted('feed')).toBe(false);
  act(() => found.room?.play$.next(true));
  expect(isMuted('feed')).toBe(true);
});

const Page = ({ opensRoom }: { opensRoom: boolean }) => (
  <AudioController>
    <AudioController>
      <Surface name="preview" />
    </AudioController>
    {opensRoom && (
      <AudioController>
        <Surface name="room" />
      </AudioController>
    )}
  </AudioController>
);

test('a player that opens while another one plays has sound, unless the user has muted the other one', () => {
  const { rerender } = render(<Page opensRoom={false} />);
  rerender(<Page opensRoom />);
  expect(isMuted('room')).toBe(false);
  rerender(<Page opensRoom={false} />);
  act(() => found.preview?.muted$.next(true));
  rerender(<Page opensRoom />);
  expect(isMuted('room')).toBe(true);
});
