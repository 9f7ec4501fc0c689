import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, render } from '@testing-library/react-native';
import { type ReactNode, Suspense } from 'react';
import { AppState, type AppStateStatus, Platform, View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import { ShowCaseNavigatorContext } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { UseHook } from '@/services/async/UseHook';
import { provideCloud } from '@/services/cloud';
import { isAskingForCamera$ } from '@/services/video/isAskingForCamera$';
import { noteOnAir } from '@/services/video/lastOnAir';
import { BroadcastShowStatusTracking } from './BroadcastShowStatusTracking';
import { useTrackWatchingLiveStream } from './useTrackWatchingLiveStream';
import { ViewDurationTracking } from './ViewDurationTracking';

const mockCalls: string[] = [];
const mockNote = (name: string) => async () => void mockCalls.push(name);
const mockShows = {
  liveStreamApiControllerPauseLiveStream: mockNote('pause'),
  liveStreamApiControllerResumeLiveStream: mockNote('resume'),
  liveStreamApiControllerStartWatching: mockNote('start'),
  liveStreamApiControllerStopWatching: mockNote('stop'),
};
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => ({ livestreamsService: mockShows }),
}));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/flows/showcase/channels/RTMServiceProvider', () => ({ useRTMService: () => mockShows }));
jest.mock('@/flows/showcase/context/useShowcaseRouteParams', () => ({ useShowcaseRouteParams: () => ({}) }));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/services/campaigns/useCurrentShareLinkId', () => ({ useCurrentShareLinkId: () => undefined }));

const hub = createHub();
const client = provideCloud(openClient(hub));
const liveStream = { id: 'show', title: 'Pots', primary: { userId: 'host', profile: {} } } as LiveStream;
const listen = jest.spyOn(AppState, 'addEventListener');
const settle = () => act(() => sleep(30));
const calls = () => mockCalls.splice(0);

const turn = (state: AppStateStatus) => {
  AppState.currentState = state;
  act(() => {
    for (const [event, tell] of listen.mock.calls) if (event === 'change') tell(state);
  });
};
const room = generateContextVariables();
const inRoom = (children: ReactNode) => (
  <View>
    <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream)}>
      <ShowCaseNavigatorContext value={room}>
        <Suspense>{children}</Suspense>
      </ShowCaseNavigatorContext>
    </CurrentShowProvider>
  </View>
);

beforeEach(async () => {
  turn('active');
  hub.documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
  await client.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
});

test('a show pauses while its host is away, and when the host leaves', async () => {
  jest.useFakeTimers();
  const after = async (milliseconds: number) => {
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    return calls();
  };
  const tracking = (isInterrupted?: boolean, isHeld?: boolean) =>
    inRoom(
      <BroadcastShowStatusTracking liveStreamId="show" {...{ isInterrupted, isPausedManually: isHeld }} />,
    );
  const { rerender, unmount } = render(tracking());
  expect(await after(0)).toEqual(['resume']);
  turn('background');
  expect(await after(1900)).toEqual([]);
  turn('active');
  expect(await after(5000)).toEqual([]);
  // The app is also inactive while the control centre is open or a phone call rings. That doesn't pause the show.
  turn('inactive');
  expect(await after(5000)).toEqual([]);
  turn('background');
  expect(await after(2100)).toEqual(['pause']);
  rerender(tracking(true));
  turn('inactive');
  turn('active');
  expect(await after(0)).toEqual(['resume']);
  turn('background');
  expect(await after(2100)).toEqual(['pause']);
  const status = { initialized: true, available: false };
  hub.documents.set('liveStreams/show', { primary: { status }, streamPausedText: 'Back in five' });
  rerender(tracking(true));
  turn('active');
  expect(await after(5000)).toEqual([]);
  rerender(tracking(false, true));
  turn('background');
  expect(await after(5000)).toEqual([]);
  turn('active');
  expect(await after(5000)).toEqual([]);
  rerender(tracking());
  room.skipPauseShowCallOnNext.next('pauseManually');
  turn('background');
  expect(await after(5000)).toEqual([]);
  room.skipPauseShowCallOnNext.next(undefined);
  hub.documents.update('liveStreams/show', { streamPausedText: '' });
  turn('active');
  await after(0);
  const HOURS = 2 * 60 * 60_000;
  turn('background');
  expect(await after(2100)).toEqual(['pause']);
  rerender(tracking(true));
  // The show goes on in another window of the host, who returns to this one later.
  rerender(tracking());
  await after(HOURS);
  turn('active');
  expect(await after(0)).toEqual(['resume']);
  turn('background');
  expect(await after(2100)).toEqual(['pause']);
  rerender(tracking(true));
  await after(HOURS);
  turn('active');
  expect(await after(60_000)).toEqual([]);
  // The host presses "Resume". Then the connection is lost until the next morning.
  noteOnAir('show');
  room.localStreamingPoorQuality$.next(true);
  rerender(tracking());
  await after(HOURS);
  rerender(tracking(true));
  expect(await after(60_000)).toEqual([]);
  unmount();
  expect(await after(0)).toEqual(['pause']);
  jest.useRealTimers();
});

test('on Android, which stops the timers of background apps, the show pauses immediately', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const { unmount } = render(inRoom(<BroadcastShowStatusTracking liveStreamId="show" />));
  await settle();
  calls();
  turn('background');
  expect(calls()).toEqual(['pause']);
  turn('active');
  await settle();
  expect(calls()).toEqual(['resume']);
  // While Android asks for the camera, the app is in the background. Resuming afterwards would make it ask again.
  isAskingForCamera$.next(true);
  turn('background');
  turn('active');
  isAskingForCamera$.next(false);
  await settle();
  expect(calls()).toEqual([]);
  unmount();
  calls();
  system.restore();
});

test('a viewer with a full name counts as watching until the app is hidden, even if an earlier room closes', async () => {
  const watching = <UseHook hook={useTrackWatchingLiveStream} />;
  const first = render(inRoom(watching));
  await settle();
  expect(calls()).toEqual(['start']);
  const second = render(inRoom(watching));
  await settle();
  first.unmount();
  expect(calls()).toEqual(['start']);
  turn('background');
  expect(calls()).toEqual(['stop']);
  turn('active');
  await settle();
  expect(calls()).toEqual(['start']);
  await act(async () => hub.documents.update('profiles/ann', { lastName: '' }));
  await settle();
  expect(calls()).toEqual(['stop']);
  second.unmount();
  expect(calls()).toEqual([]);
});

test('each uninterrupted period of watching is recorded in its own entry', async () => {
  const entries = () => Object.values(hub.tree.read('liveStreamViewers/show') ?? {});
  const { unmount } = render(
    inRoom(<ViewDurationTracking viewerRef="liveStreamViewers/show" account="ann phone" />),
  );
  await settle();
  const time = expect.any(Number);
  const open = { uid: 'ann', account: 'ann phone', deviceId: 'phone', startedAt: time };
  expect(entries()).toEqual([open]);
  turn('background');
  await settle();
  expect(entries()).toEqual([{ ...open, leftAt: time }]);
  turn('active');
  await settle();
  act(client.transport.cut);
  expect(entries()).toEqual([
    { ...open, leftAt: time },
    { ...open, disconnected_at: time },
  ]);
  act(client.transport.mend);
  await settle();
  expect(entries()).toHaveLength(3);
  unmount();
  await settle();
  expect(entries().at(-1)).toEqual({ ...open, leftAt: time });
});
