import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import {
  type ShowCaseContextVariables,
  ShowCaseNavigatorContext,
} from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { AudioController } from '@/components/playback/AudioController';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { ResumeButton } from '@/flows/showcase/controls/ResumeButton';
import WiredGoLiveButton from '@/flows/showcase/greenRoom/WiredGoLiveButton';
import { WiredAnswerTwoWayStreaming } from '@/flows/showcase/incomingCall/WiredAnswerTwoWayStreaming';
import { sleep } from '@/services/async/sleep';
import { cloud, docDataWithId, provideCloud } from '@/services/cloud';
import * as environment from '@/services/environment';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { broadcastingEngine$ } from '@/services/video/broadcastingEngine$';
import { EventListeners } from '@/services/video/eventListeners';
import { noteOnAir } from '@/services/video/lastOnAir';
import { dispatchOnAir, onAir$ } from '@/services/video/onAir$';
import { createSilentEngine } from '@/services/video/silentEngine';
import type { ConnectionState, VideoEngine, VideoEngineEvents } from '@/services/video/videoEngine';
import { AgoraCanvas } from './AgoraCanvas';
import { enterVideoRoom, showWith, Video } from './enterVideoRoom';

jest.mock('@/appComponents/commonActions/useOpenShow', () => ({ useOpenShow: () => () => {} }));
jest.mock('@/components/modals/AppModal', () => ({
  __esModule: true,
  default: ({ visible, children }: { visible: boolean; children: unknown }) => visible && children,
}));
jest.mock('@gorhom/portal', () => ({ Portal: ({ children }: { children: unknown }) => children }));
jest.mock('@/flows/showcase/greenRoom/FullScreenCountdownView', () => ({
  FullScreenCountdownView: ({ onComplete }: { onComplete: () => void }) => {
    require('react').useEffect(() => void onComplete(), []);
    return null;
  },
}));
jest.mock('./AgoraCanvas', () => ({ AgoraCanvas: () => null }));
jest.mock('./useTrackWatchingLiveStream', () => ({ useTrackWatchingLiveStream: () => {} }));
jest.mock('./ViewDurationTracking', () => ({ ViewDurationTracking: () => null }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

afterEach(() => jest.restoreAllMocks());

const hub = createHub();
routeFetchToHub(hub);
provideCloud(openClient(hub));

const Room = ({ isCovered }: { isCovered?: boolean }) => {
  const liveStream = useLocalObservable(
    () => docDataWithId(cloud.firestore().collection<LiveStream>('liveStreams').doc('show')),
    [],
  );
  return (
    liveStream && (
      <>
        <Video liveStream={liveStream} shouldBeMuted={isCovered} />
        <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream)}>
          <WiredAnswerTwoWayStreaming />
          <ResumeButton />
          {!liveStream.primary.status?.initialized && <WiredGoLiveButton />}
        </CurrentShowProvider>
      </>
    )
  );
};

test.each([
  ['ends the call', 'phone', null],
  ['does not cancel a new invitation', null, { userId: 'ann', device: null }],
])('a guest who leaves the room %s', async (_, device, left) => {
  hub.documents.set('liveStreams/show', {
    title: 'Kiln',
    primary: { userId: 'host', profile: { id: 'host' }, device: 'camera', status: { initialized: true } },
  });
  await enterVideoRoom(hub.accounts.customToken('ann'), <Room />);
  await act(() => sleep(100));
  const secondary = { userId: 'ann', device: 'phone' };
  await act(async () => hub.documents.update('liveStreams/show', { secondary }));
  await act(async () => hub.documents.update('liveStreams/show', { 'secondary.device': device }));
  screen.unmount();
  await sleep(100);
  await waitFor(() => expect(hub.documents.get('liveStreams/show')?.secondary).toEqual(left));
});

test.each(['host', 'ann'])(
  'no camera starts and the show is unchanged when %s only passes through the room',
  async (uid) => {
    const primary = { ...showWith({ initialized: true, available: true }).primary, device: 'phone' };
    const show = { title: 'Kiln', primary, secondary: { userId: 'ann', device: 'phone' } };
    hub.documents.set('liveStreams/show', show);
    await enterVideoRoom(hub.accounts.customToken(uid), <Room />, 'passing');
    await act(() => sleep(100));
    expect(screen.UNSAFE_queryAllByType(AgoraCanvas)).toHaveLength(0);
    screen.unmount();
    await sleep(100);
    expect(hub.documents.get('liveStreams/show')).toEqual(show);
  },
);

const called = {
  ...showWith({ initialized: true, available: true }),
  secondary: { userId: 'ann', device: null },
};
const inGreenRoom = {
  title: 'Kiln',
  primary: { ...showWith({ initialized: false, available: true }).primary, device: 'phone' },
};

test('a show beneath another page is muted for its viewer, but not once they are on video as a guest', async () => {
  hub.documents.set('liveStreams/show', called);
  await enterVideoRoom(hub.accounts.customToken('ann'), <Room isCovered />);
  const isMuted = () => screen.UNSAFE_getByType(AgoraCanvas).props.muted;
  await waitFor(() => expect(isMuted()).toBe(true));
  fireEvent.press(screen.getByText('Answer'));
  await waitFor(() => expect(isMuted()).toBe(false));
});

test('the call of a guest who signs out ends once they sign in again', async () => {
  const { fetch } = globalThis;
  const endCall = jest.fn(async () => new Response(null, { status: 204 }));
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((url, init) =>
      String(url).endsWith('end-two-way-stream') ? endCall() : fetch(url, init),
    );
  hub.documents.set('liveStreams/show', called);
  await enterVideoRoom(hub.accounts.customToken('ann'), <Room />);
  await act(() => sleep(100));
  await act(async () => hub.documents.update('liveStreams/show', { 'secondary.device': 'phone' }));
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(AgoraCanvas)).toHaveLength(1));
  await act(() => cloud.auth.signOut());
  await act(() => sleep(100));
  expect(endCall).not.toHaveBeenCalled();
  await act(() => cloud.auth.signInWithCustomToken(hub.accounts.customToken('ann')));
  await act(() => sleep(100));
  expect(endCall).toHaveBeenCalledTimes(1);
  // The response can arrive before the document has changed.
  expect(onAir$.value?.state).toBe('left');
  await act(async () => hub.documents.update('liveStreams/show', { secondary: null }));
  expect(onAir$.value).toBeUndefined();
});

test.each([
  [
    'a viewer who passes through the room answers a call',
    'ann',
    called,
    'Answer',
    { isSecondaryStreamer: true },
  ],
  [
    'a host without video presses "Go Live" again',
    'host',
    inGreenRoom,
    'Go Live',
    { isPrimaryStreamer: true },
  ],
])('%s and is on video, even if the response is lost', async (_, uid, show, button, role) => {
  hub.documents.set('liveStreams/show', show);
  await enterVideoRoom(hub.accounts.customToken(uid), <Room />, 'passing');
  await act(() => sleep(100));
  const send = globalThis.fetch;
  const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    await send(...request);
    throw new TypeError('Failed to fetch');
  });
  fireEvent.press(screen.getByText(button));
  await act(() => sleep(100));
  line.mockRestore();
  expect(screen.UNSAFE_getByType(AgoraCanvas).props).toMatchObject(role);
});

test.each([
  ['Go Live', false],
  ['Resume', true],
])(
  'a show from another device goes on from here only after its host has pressed "%s"',
  async (button, initialized) => {
    hub.documents.set('liveStreams/show', showWith({ initialized, available: false }));
    await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
    const press = await screen.findByText(button, {}, { timeout: 3000 });
    expect(onAir$.value).toBeUndefined();
    fireEvent.press(press);
    const primary = { device: 'phone', status: { initialized: true, available: true } };
    await waitFor(() => expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary }));
    await waitFor(() => expect(screen.UNSAFE_getByType(AgoraCanvas).props.isPrimaryStreamer).toBe(true));
  },
);

test('a host who starts the show from a second device goes on air with the camera of the first one', async () => {
  hub.documents.set('liveStreams/show', showWith({ initialized: false, available: true }));
  await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
  fireEvent.press(await screen.findByText('Go Live', {}, { timeout: 3000 }));
  const started = { status: { initialized: true } };
  await waitFor(() => expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary: started }));
  await act(() => new Promise((done) => setTimeout(done, 500)));
  expect(hub.documents.get('liveStreams/show')).not.toMatchObject({ primary: { device: 'phone' } });
});

test('a camera that is back in the green room is available again, so that no second device films instead', async () => {
  hub.documents.set('liveStreams/show', inGreenRoom);
  hub.documents.update('liveStreams/show', { 'primary.status.available': false });
  await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
  await waitFor(() =>
    expect(hub.documents.get('liveStreams/show')).toEqual({ ...inGreenRoom, streamPausedText: '' }),
  );
});

test.each([
  ['before the show starts is retried at the start, even if the response is lost', false, true],
  ['after the show has started stays off, even if the response arrives later', true, false],
])('a camera that fails %s', async (_, hasBegun, isFilmed) => {
  hub.documents.set('liveStreams/show', inGreenRoom);
  await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
  await act(() => sleep(100));
  const send = globalThis.fetch;
  let goOn = () => {};
  const isSlow = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    if (!String(request[0]).endsWith(':start')) return send(...request);
    const reply = hasBegun && (await send(...request));
    await isSlow;
    if (reply) return reply;
    await send(...request);
    throw new TypeError('Failed to fetch');
  });
  fireEvent.press(screen.getByText('Go Live'));
  await act(() => sleep(100));
  act(() => dispatchOnAir({ type: 'cameraFailed' }));
  goOn();
  await act(() => sleep(100));
  line.mockRestore();
  expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary: { status: { initialized: true } } });
  expect(screen.UNSAFE_queryAllByType(AgoraCanvas)).toHaveLength(isFilmed ? 1 : 0);
});

test.each([
  ['is paused', undefined, false],
  ['is paused, even if the host broadcasts another show by then', 'another', false],
  ['goes on if the host is back in it by then', 'show', true],
])(
  'a show that starts only after its host has left, due to a slow connection, %s',
  async (_, next, available) => {
    hub.documents.set('liveStreams/show', inGreenRoom);
    await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
    await act(() => sleep(100));
    const send = globalThis.fetch;
    const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
      if (String(request[0]).endsWith(':start')) await sleep(300);
      return send(...request);
    });
    fireEvent.press(screen.getByText('Go Live'));
    await act(() => sleep(100));
    screen.unmount();
    if (next) {
      const liveStream = { id: next, ...inGreenRoom } as LiveStream;
      await enterVideoRoom(hub.accounts.customToken('host'), <Video liveStream={liveStream} />);
    }
    await act(() => sleep(400));
    const status = { initialized: true, available };
    await waitFor(() => expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary: { status } }));
    line.mockRestore();
  },
);

test('a host’s show is paused when the host answers a call in another show', async () => {
  const primary = { ...showWith({ initialized: true, available: true }).primary, device: 'phone' };
  hub.documents.set('liveStreams/show', { title: 'Kiln', primary });
  await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
  await act(() => sleep(100));
  await act(async () => dispatchOnAir({ type: 'pressed', liveStreamId: 'loom', as: 'guest', isMuted: true }));
  const status = { initialized: true, available: false };
  await waitFor(() => expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary: { status } }));
});

const RoomAbove = ({ room$ }: { room$: BehaviorSubject<ShowCaseContextVariables | undefined> }) => {
  const [room] = useBehaviorSubject(room$);
  return (
    room && (
      <ShowCaseNavigatorContext value={room}>
        <Room />
      </ShowCaseNavigatorContext>
    )
  );
};

test.each([
  ['reopens it', 'opened'],
  ['resumes it in a second room', 'passing'],
] as const)(
  'after a show was paused by hand with the sound on, a host who %s starts muted',
  async (_, wayIn) => {
    const primary = { ...showWith({ initialized: true, available: true }).primary, device: 'phone' };
    hub.documents.set('liveStreams/show', { title: 'Kiln', primary });
    const above = generateContextVariables(wayIn);
    above.muted$.next(true);
    above.rtcToken$.next({ uid: 'host phone', token: '', channel: 'video' });
    const above$ = new BehaviorSubject<ShowCaseContextVariables | undefined>(undefined);
    const beneath = await enterVideoRoom(
      hub.accounts.customToken('host'),
      <>
        <Room />
        <RoomAbove room$={above$} />
      </>,
    );
    await act(() => sleep(100));
    await act(async () => beneath.muted$.next(false));
    // As if the host had left the room before the response to their pause arrived.
    beneath.skipPauseShowCallOnNext.next('pauseManually');
    const byHand = { 'primary.status.available': false, streamPausedText: 'Back in five' };
    await act(async () => hub.documents.update('liveStreams/show', byHand));
    await act(async () => above$.next(above));
    if (wayIn === 'passing') {
      await waitFor(() => expect(screen.getAllByText('Resume').length).toBe(2), { timeout: 3000 });
      for (const button of screen.getAllByText('Resume').slice(1)) fireEvent.press(button);
    }
    const status = { initialized: true, available: true };
    await waitFor(() => expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary: { status } }));
    await act(() => sleep(100));
    expect([beneath.muted$.value, above.muted$.value]).toEqual([true, true]);
    screen.unmount();
    const paused = { ...status, available: false };
    await waitFor(() =>
      expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary: { status: paused } }),
    );
  },
);

/** Presses "Answer", but the request is lost. */
const answerInVain = async () => {
  const line = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  fireEvent.press(screen.getByText('Answer'));
  await act(() => sleep(100));
  line.mockRestore();
};

test('a guest who mutes after a failed attempt to answer stays muted when the retry succeeds', async () => {
  hub.documents.set('liveStreams/show', called);
  const { muted$ } = await enterVideoRoom(hub.accounts.customToken('ann'), <Room />);
  await act(() => sleep(100));
  act(() => muted$.next(false));
  await answerInVain();
  act(() => muted$.next(true));
  fireEvent.press(screen.getByText('Answer'));
  await waitFor(() => expect(screen.UNSAFE_getByType(AgoraCanvas).props.isSecondaryStreamer).toBe(true));
  expect(muted$.value).toBe(true);
});

/** Sets whether the app's window is in front, and returns a function to change that. */
const watchFrom = (first: 'active' | 'background', system: 'web' | 'phone' = 'web') => {
  jest.replaceProperty(environment, 'isWeb', system === 'web');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const window = jest.replaceProperty(AppState, 'currentState', first);
  return (state: typeof first) => {
    window.replaceValue(state);
    act(() => {
      for (const [event, tell] of listen.mock.calls) if (event === 'change') tell(state);
    });
  };
};

test.each([
  ['a guest who answers', 'ann', called, { 'secondary.device': 'phone' }],
  ['a host who moves the show to this device', 'host', called, { 'primary.device': 'phone' }],
  [
    'a guest who answers the next call',
    'ann',
    { ...called, secondary: { userId: 'ann', device: 'phone' } },
    { 'secondary.device': 'phone' },
  ],
])(
  '%s in another window is on video in this one only after switching to it, and muted',
  async (_, uid, show, change) => {
    hub.documents.set('liveStreams/show', show);
    const turn = watchFrom('active');
    const { muted$ } = await enterVideoRoom(hub.accounts.customToken(uid), <Room />);
    await act(() => sleep(100));
    // In this window, the user first watches with sound.
    act(() => muted$.next(false));
    await act(async () => hub.documents.set('liveStreams/show', called));
    turn('background');
    await act(async () => hub.documents.update('liveStreams/show', change));
    expect(screen.UNSAFE_queryAllByType(AgoraCanvas)).toHaveLength(0);

    turn('active');
    expect(screen.UNSAFE_queryAllByType(AgoraCanvas)).toHaveLength(1);
    expect(muted$.value).toBe(true);
  },
);

test('a guest who answers in another window after a failed attempt in this one is muted here', async () => {
  hub.documents.set('liveStreams/show', called);
  const turn = watchFrom('active');
  const { muted$ } = await enterVideoRoom(hub.accounts.customToken('ann'), <Room />);
  await act(() => sleep(100));
  act(() => muted$.next(true));
  await answerInVain();
  // The guest goes on watching in this window, with the sound on.
  act(() => muted$.next(false));
  turn('background');
  await act(async () => hub.documents.update('liveStreams/show', { 'secondary.device': 'phone' }));
  turn('active');
  expect(screen.UNSAFE_getByType(AgoraCanvas).props.isSecondaryStreamer).toBe(true);
  expect(muted$.value).toBe(true);
});

test.each([
  ['has broadcast it before', 'active', ['phone', 'camera']],
  ['has only watched it', 'active', ['camera']],
  ['was opened in the background', 'background', ['phone']],
] as const)(
  'a show that was paused by hand stays paused when its host switches to another window, which %s',
  async (_, state, devices) => {
    const sentFrom = (device: string) => ({ title: 'Kiln', primary: { ...called.primary, device } });
    hub.documents.set('liveStreams/show', sentFrom(devices[0]));
    const turn = watchFrom(state);
    await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
    await act(() => sleep(100));
    for (const device of devices)
      await act(async () => hub.documents.set('liveStreams/show', sentFrom(device)));
    turn('background');
    await act(async () => hub.documents.set('liveStreams/show', sentFrom('phone')));
    const byHand = { 'primary.status.available': false, streamPausedText: 'Back in five' };
    await act(async () => hub.documents.update('liveStreams/show', byHand));
    turn('active');
    await act(() => sleep(100));
    expect(hub.documents.get('liveStreams/show')).toMatchObject({
      primary: { status: { available: false } },
    });
  },
);

describe.each([
  ['half an hour', 0.5, true],
  ['a night', 8, false],
])('after %s away', (_, hours, isFilmed) => {
  const available = { ...showWith({ initialized: true, available: true }).primary, device: 'phone' };
  const beAway = () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hours * 3600_000);
  const films = () => screen.UNSAFE_queryAllByType(AgoraCanvas).length > 0;

  test.each([
    ['switches to a window that was opened in the background', 'background', 'opened'],
    ['returns to a page that the browser reloads', 'active', 'reloaded'],
  ] as const)(`a host who %s is ${isFilmed ? '' : 'not '}on video`, async (__, first, wayIn) => {
    hub.documents.set('liveStreams/show', { title: 'Kiln', primary: available });
    noteOnAir('show');
    const turn = watchFrom(first);
    if (first === 'active') beAway();
    await enterVideoRoom(hub.accounts.customToken('host'), <Room />, wayIn);
    await act(() => sleep(100));
    if (first !== 'active') beAway();
    turn('active');
    await act(() => sleep(100));
    expect(films()).toBe(isFilmed);
    if (isFilmed) return;
    // The "Resume" button also appears while the server doesn't know of the pause.
    await screen.findByText('Resume', {}, { timeout: 3000 });
    // Another window of the host goes on with the show.
    noteOnAir('show');
    await waitFor(() => expect(screen.queryByText('Resume') === null).toBe(true), { timeout: 3000 });
  });

  test(`a host who reopens the laptop is ${isFilmed ? '' : 'not '}on video, even if no pause was received`, async () => {
    hub.documents.set('liveStreams/show', { title: 'Kiln', primary: available });
    await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
    await act(() => sleep(100));
    expect(films()).toBe(true);
    beAway();
    await act(() => sleep(1100));
    expect(films()).toBe(isFilmed);
    // The server is told as well, so that viewers see the pause.
    const status = { available: isFilmed };
    expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary: { status } });
  });
});

test.each([
  ['does not unmute a guest on air', 'ann', 'opened', true],
  ['does not unmute a host who returned with the browser’s Back', 'host', 'returned', true],
  ['unmutes a viewer', 'zoe', 'opened', false],
] as const)('a tap on the video %s', async (_, uid, wayIn, isMuted) => {
  const primary = {
    ...showWith({ initialized: true, available: false }).primary,
    device: uid === 'host' ? 'phone' : 'camera',
  };
  const secondary = uid === 'ann' ? { userId: uid, device: 'phone' } : null;
  hub.documents.set('liveStreams/show', { primary, streamPausedText: 'Back in five' });
  const { muted$ } = await enterVideoRoom(hub.accounts.customToken(uid), <Room />, wayIn);
  act(() => muted$.next(true));
  await act(() => sleep(100));
  await act(async () => hub.documents.update('liveStreams/show', { secondary }));
  fireEvent.press(screen.getByText('Back in five'));
  expect(muted$.value).toBe(isMuted);
});

test('in a browser, a host who had the sound on in a preview goes on air muted', async () => {
  const primary = { ...showWith({ initialized: true, available: true }).primary, device: 'phone' };
  hub.documents.set('liveStreams/show', { title: 'Kiln', primary });
  watchFrom('active');
  const { muted$ } = await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
  await act(() => sleep(100));
  expect(muted$.value).toBe(true);
});

test('a push notification that opens a paused show on the host’s phone resumes it with sound', async () => {
  const primary = { ...showWith({ initialized: true, available: false }).primary, device: 'phone' };
  hub.documents.set('liveStreams/show', { title: 'Kiln', primary, streamPausedText: 'Back in five' });
  const turn = watchFrom('background', 'phone');
  const { muted$ } = await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
  await act(() => sleep(100));
  turn('active');
  const status = { initialized: true, available: true };
  await waitFor(() => expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary: { status } }));
  expect(muted$.value).toBe(false);
});

test('a host who opens the phone’s control centre while the show starts is not muted', async () => {
  hub.documents.set('liveStreams/show', inGreenRoom);
  const turn = watchFrom('active', 'phone');
  const { muted$ } = await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
  await act(() => sleep(100));
  turn('background');
  fireEvent.press(screen.getByText('Go Live'));
  const status = { initialized: true };
  await waitFor(() => expect(hub.documents.get('liveStreams/show')).toMatchObject({ primary: { status } }));
  turn('active');
  expect(muted$.value).toBe(false);
});

test('a poor connection is also reported in a second room, until it is restored', async () => {
  const primary = { ...showWith({ initialized: true, available: true }).primary, device: 'phone' };
  hub.documents.set('liveStreams/show', { title: 'Kiln', primary });
  const listeners = new EventListeners<VideoEngineEvents>();
  const addListener: VideoEngine['addListener'] = (event, listener) => listeners.add(event, listener);
  broadcastingEngine$.next({ ...createSilentEngine(), addListener });
  const above = generateContextVariables('passing');
  above.rtcToken$.next({ uid: 'host phone', token: '', channel: 'video' });
  await enterVideoRoom(
    hub.accounts.customToken('host'),
    <>
      <Room />
      <RoomAbove room$={new BehaviorSubject<ShowCaseContextVariables | undefined>(above)} />
    </>,
  );
  await act(() => sleep(100));
  const isPoorAfter = (...states: ConnectionState[]) => {
    for (const state of states) act(() => listeners.emit('ConnectionStateChanged', state));
    return above.localStreamingPoorQuality$.value;
  };
  expect(isPoorAfter('Reconnecting')).toBe(true);
  expect(isPoorAfter('Failed', 'Disconnected', 'Connecting')).toBe(true);
  expect(isPoorAfter('Connected')).toBe(false);
  act(() => broadcastingEngine$.next(undefined));
});

test('the phone app, which can play only one video channel, plays that of the top room', async () => {
  hub.documents.set('liveStreams/show', showWith({ initialized: true, available: true }));
  const above = generateContextVariables();
  above.rtcToken$.next({ uid: 'zoe phone', token: '', channel: 'above' });
  const above$ = new BehaviorSubject<ShowCaseContextVariables | undefined>(undefined);
  await enterVideoRoom(
    hub.accounts.customToken('zoe'),
    <>
      <Room />
      <RoomAbove room$={above$} />
    </>,
  );
  const played = async () => {
    await act(() => sleep(100));
    return screen.UNSAFE_getByType(AgoraCanvas).props.token.channel;
  };
  expect(await played()).toBe('video');
  act(() => above$.next(above));
  expect(await played()).toBe('above');
  act(() => above$.next(undefined));
  expect(await played()).toBe('video');
});

test('a show that starts beneath another room does not take over the video engine', async () => {
  hub.documents.set('liveStreams/show', showWith({ initialized: true, available: true }));
  const begun = generateContextVariables();
  begun.rtcToken$.next({ uid: 'zoe phone', token: '', channel: 'begun' });
  const begun$ = new BehaviorSubject<ShowCaseContextVariables | undefined>(undefined);
  await enterVideoRoom(
    hub.accounts.customToken('zoe'),
    <>
      <RoomAbove room$={begun$} />
      <AudioController>
        <Room />
      </AudioController>
    </>,
  );
  await act(() => sleep(100));
  act(() => begun$.next(begun));
  await act(() => sleep(100));
  expect(screen.UNSAFE_getByType(AgoraCanvas).props.token.channel).toBe('video');
});

test.each([
  ['a guest whose answer is not yet confirmed leaves', 'ann', 'guest', 'above'],
  ['a host whose "Go Live" is not yet confirmed does not leave', 'host', 'host', 'video'],
] as const)('%s the only video engine to the top room', async (_, uid, as, channel) => {
  hub.documents.set('liveStreams/show', as === 'host' ? inGreenRoom : called);
  const above = generateContextVariables();
  above.rtcToken$.next({ uid: `${uid} phone`, token: '', channel: 'above' });
  await enterVideoRoom(
    hub.accounts.customToken(uid),
    <>
      <Room />
      <ShowCaseNavigatorContext value={above}>
        <AudioController>
          <Video liveStream={{ ...called, id: 'loom' } as LiveStream} />
        </AudioController>
      </ShowCaseNavigatorContext>
    </>,
  );
  await act(() => sleep(100));
  act(() => dispatchOnAir({ type: 'pressed', liveStreamId: 'show', as, isMuted: true }));
  await act(() => sleep(100));
  expect(screen.UNSAFE_getByType(AgoraCanvas).props.token.channel).toBe(channel);
});

test('a late response to "Go Live" does not overwrite a manual pause', async () => {
  hub.documents.set('liveStreams/show', inGreenRoom);
  await enterVideoRoom(hub.accounts.customToken('host'), <Room />);
  await act(() => sleep(100));
  const send = globalThis.fetch;
  const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    const reply = await send(...request);
    if (String(request[0]).endsWith(':start')) await sleep(300);
    return reply;
  });
  fireEvent.press(screen.getByText('Go Live'));
  await act(() => sleep(100));
  const byHand = { 'primary.status.available': false, streamPausedText: 'Back in five' };
  await act(async () => hub.documents.update('liveStreams/show', byHand));
  screen.unmount();
  await sleep(400);
  expect(hub.documents.get('liveStreams/show')).toMatchObject({ streamPausedText: 'Back in five' });
  line.mockRestore();
});
