import { act, render } from '@testing-library/react-native';
import type { VideoPlayer } from 'expo-video';
import { createRef } from 'react';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { Subject } from 'rxjs';
import { Video } from './Video';
import type { VideoHandle, VideoProps } from './VideoProps';

/** Does what the package's players do in the phone app. */
class MockPlayer {
  status: VideoPlayer['status'] = 'readyToPlay';
  playing = false;
  currentTime = 0;
  duration = 60;
  readonly loaded: object[];
  private readonly listeners = new Map<string, (event: object) => void>();

  constructor(source: object) {
    this.loaded = [source];
  }
  addListener(name: string, listener: (event: object) => void) {
    this.listeners.set(name, listener);
    return { remove() {} };
  }
  tell(name: string, event: object = {}) {
    this.listeners.get(name)?.(event);
  }
  play() {
    if (this.status === 'error' || this.currentTime >= this.duration) return;
    this.playing = true;
    this.tell('playingChange', { isPlaying: true });
  }
  pause() {
    if (!this.playing) return;
    this.playing = false;
    this.tell('playingChange', { isPlaying: false });
  }
  breakOff() {
    this.playing = false;
    this.status = 'error';
    this.tell('statusChange', { status: 'error', error: { message: 'The line is dead' } });
  }
  async replaceAsync(source: object) {
    this.loaded.push(source);
    this.currentTime = 0;
    // The position is lost immediately, but the error status stays a little longer.
    await Promise.resolve();
    this.status = 'loading';
  }
}

let mockPlayer: MockPlayer;
jest.mock('expo-video', () => ({
  VideoView: () => null,
  useVideoPlayer: (source: object) =>
    require('react').useMemo(() => {
      mockPlayer = new MockPlayer(source);
      return mockPlayer;
    }, [JSON.stringify(source)]),
}));

const mockBackInTouch$ = new Subject();
jest.mock('@/services/async/backInTouch$', () => ({
  get backInTouch$() {
    return mockBackInTouch$;
  },
}));

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  listeners.add(listener as (state: AppStateStatus) => void);
  return { remove: () => listeners.delete(listener as never) } as never;
});
const turn = (state: AppStateStatus) =>
  act(() => {
    AppState.currentState = state;
    for (const listener of listeners) listener(state);
  });
const leave = () => {
  turn('inactive');
  mockPlayer.pause();
  turn('background');
};
const seconds = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * 1000));

jest.useFakeTimers();
beforeEach(() => {
  AppState.currentState = 'active';
});

const open = (given: Partial<VideoProps> = {}) => {
  const film = createRef<VideoHandle>();
  const draw = (more: Partial<VideoProps> = {}) => (
    <Video ref={film} uri="https://films.test/a.mp4" shouldPlay muted fit="cover" {...given} {...more} />
  );
  const { rerender } = render(draw());
  return {
    change: (more: Partial<VideoProps>) => rerender(draw(more)),
    tell: (command: keyof VideoHandle, position = 0) => act(() => film.current?.[command](position)),
  };
};

test.each<[string, (film: ReturnType<typeof open>) => void, boolean]>([
  ['continues to play', () => {}, true],
  ['stays paused if the user has paused it', ({ tell }) => tell('pause'), false],
  ['stays at its end', () => mockPlayer.tell('playToEnd'), false],
  ['stays paused on a covered page', ({ change }) => change({ shouldPlay: false }), false],
  [
    'continues to play if its page was covered and uncovered after a pause',
    ({ tell, change }) => {
      tell('pause');
      change({ shouldPlay: false });
      change({ shouldPlay: true });
    },
    true,
  ],
])('when the app returns to the foreground, a video %s', async (_, use, playsOn) => {
  const film = open();
  expect(mockPlayer.playing).toBe(true);
  use(film);
  leave();
  // A page may react to the pause by calling `play`.
  if (playsOn) film.tell('play');
  expect(mockPlayer.playing).toBe(false);
  turn('active');
  expect(mockPlayer.playing).toBe(playsOn);
});

test('a video that failed continues from its position after a delay, on reconnecting, and when the app returns to the foreground', async () => {
  open();
  mockPlayer.currentTime = 20;
  const isBack = () => {
    const { currentTime, playing } = mockPlayer;
    return { currentTime, playing };
  };
  mockPlayer.breakOff();
  await seconds(5);
  expect(isBack()).toEqual({ currentTime: 20, playing: true });
  mockPlayer.breakOff();
  await act(async () => mockBackInTouch$.next(undefined));
  expect(isBack()).toEqual({ currentTime: 20, playing: true });
  mockPlayer.breakOff();
  leave();
  await seconds(60);
  expect(mockPlayer.loaded).toHaveLength(3);
  // The connection and the app's state both report the return to the foreground.
  AppState.currentState = 'active';
  mockBackInTouch$.next(undefined);
  turn('active');
  await seconds(0);
  expect(isBack()).toEqual({ currentTime: 20, playing: true });
});

test("a video that was paused with the phone's own controls stays paused when the connection is back", async () => {
  open({ controls: true });
  const endBreak = () => act(async () => mockBackInTouch$.next(undefined));
  mockPlayer.pause();
  await endBreak();
  expect(mockPlayer.playing).toBe(false);
  mockPlayer.play();
  mockPlayer.breakOff();
  await endBreak();
  expect(mockPlayer.playing).toBe(true);
});

test('a video that keeps failing is retried at growing intervals', async () => {
  open();
  mockPlayer.play = () => {};
  const tries: number[] = [];
  for (let second = 0; second < 40; second++) {
    if (mockPlayer.status !== 'error') {
      tries.push(second);
      mockPlayer.breakOff();
    }
    await seconds(1);
  }
  expect(tries).toEqual([0, 5, 15, 35]);
});

test('a video that is swiped away while it reloads does not start to play', async () => {
  const { change } = open();
  mockPlayer.breakOff();
  jest.advanceTimersByTime(5000);
  change({ shouldPlay: false });
  await seconds(60);
  expect([mockPlayer.loaded.length, mockPlayer.playing]).toEqual([2, false]);
  await act(async () => change({ shouldPlay: true }));
  expect(mockPlayer.playing).toBe(true);
});

test('a video that an iPhone reloads when the app returns to the foreground continues to play', () => {
  open();
  leave();
  mockPlayer.status = 'loading';
  turn('active');
  mockPlayer.playing = false;
  mockPlayer.tell('sourceLoad');
  expect(mockPlayer.playing).toBe(true);
});

test.each([
  ['android', 'https://films.test/a.mp4', true],
  ['android', 'https://films.test/a.m3u8', false],
  ['android', 'file:///a.mp4', false],
  // On iOS the package never closes its cached files.
  ['ios', 'https://films.test/a.mp4', false],
] as const)('on %s, the video %s is cached: %s', (system, uri, useCaching) => {
  jest.replaceProperty(Platform, 'OS', system);
  open({ uri });
  expect(mockPlayer.loaded).toEqual([{ uri, useCaching }]);
});
