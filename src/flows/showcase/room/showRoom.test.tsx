import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AppState, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { ShowCaseContextVariables } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { showInfo } from '@/domain/show/showInfo';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { WiredAnswerTwoWayStreaming } from '@/flows/showcase/incomingCall/WiredAnswerTwoWayStreaming';
import { useOnAir } from '@/flows/showcase/video/useOnAir';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { cloud, provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { dispatchOnAir, onAir$ } from '@/services/video/onAir$';
import { EmbeddedShowRoom } from './EmbeddedShowRoom';
import { ShowCaseContent } from './ShowCaseContent';

AppState.currentState = 'active';

let room: ShowCaseContextVariables | undefined;
let isOver: boolean | undefined;
let shownId: string | undefined;
let filmedAs: string | undefined;
const LiveRoom = ({ liveStream }: { liveStream: LiveStream }) => {
  ({ onAirAs: filmedAs } = useOnAir(liveStream));
  return <WiredAnswerTwoWayStreaming />;
};
const mockInside = () => {
  room = useShowCaseContext();
  const show = useCurrentShow();
  isOver = !showInfo(show).isActive;
  shownId = showInfo(show).identifier;
  return show.type === 'liveShow' && <LiveRoom liveStream={show.liveStream} />;
};
jest.mock('@/components/modals/AppModal', () => ({
  __esModule: true,
  default: ({ visible, children }: { visible: boolean; children: unknown }) => visible && children,
}));
jest.mock('./ShowCaseContentImpl', () => ({ ShowCaseContentImpl: () => mockInside() }));
jest.mock('@/flows/showcase/tokens/WiredAgoraTokensCreator', () => ({
  WiredAgoraTokensCreator: ({ children }: { children: unknown }) => children,
}));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
let mockIsReturned = false;
jest.mock('@/services/environment', () => ({
  ...jest.requireActual('@/services/environment'),
  get isWeb() {
    return mockIsReturned;
  },
}));
jest.mock('@/services/linking/broughtBack', () => ({
  isReloaded: () => false,
  isBackForwardNavigation: () => mockIsReturned,
}));

const hub = createHub();
const { accounts } = hub;
provideCloud(openClient(hub));
const Root = createStackNavigator();

interface RoomPageProps {
  show: CurrentShow;
  present?: string;
  Room?: ComponentType<{ show: CurrentShow }>;
}
const RoomPage = ({ show, present, Room = ShowCaseContent }: RoomPageProps) => (
  <ServiceFactoryProvider>
    <NavigationContainer>
      <Root.Navigator>
        <Root.Screen name="showcase" initialParams={{ urlCode: 'show', present }}>
          {() => <Room show={show} />}
        </Root.Screen>
      </Root.Navigator>
    </NavigationContainer>
  </ServiceFactoryProvider>
);

test('a room keeps its state as long as its show stays the same, and logs a page view only for the first show', async () => {
  const viewed = jest.spyOn(AnalyticEvents.default, 'eventShowPageViewed').mockImplementation();
  const { rerender } = render(<View />);
  const show = (event: Partial<ShowEvent>) =>
    act(async () => rerender(<RoomPage show={CurrentShow.Event.create(event as ShowEvent)} />));
  await show({ id: 'spring', name: 'Spring' });
  const first = room;
  first?.commentText$.next('Is the green one');
  await show({ id: 'spring', name: 'Spring market' });
  expect(room).toBe(first);

  await show({ id: 'summer', name: 'Summer' });
  expect(room).not.toBe(first);
  expect(room?.commentText$.value).toBe('');
  expect(viewed).toHaveBeenCalledTimes(1);

  room = undefined;
  await show({ id: 'summer' });
  expect(room).toBeUndefined();
});

const announced = CurrentShow.UpcomingShow.create({ id: 'barnaby', title: 'Kiln' } as UpcomingShow);
const live = (status: object = {}, streamPausedText = '') =>
  CurrentShow.LiveShow.create({
    id: 'kiln',
    title: 'Kiln',
    streamPausedText,
    primary: {
      userId: 'ines',
      profile: {},
      device: 'phone',
      status: { initialized: true, available: true, ...status },
    },
    secondary: { userId: 'ann', device: 'phone' },
  } as LiveStream);
const lost = live({ available: false });
const paused = live({ available: false }, 'Back in five');
beforeEach(() => {
  onAir$.next(undefined);
  filmedAs = undefined;
});

test('while a viewer pays, a link does not lead on to the next show, but the room notices that its own show has ended', async () => {
  const { rerender } = render(<View />);
  const show = (next: CurrentShow) => act(async () => rerender(<RoomPage show={next} />));
  await show(live());
  const first = room;
  await act(async () => first?.sheetScreens$.next(['_purchase']));
  const { liveStream } = live({ finished: true });
  hub.documents.set('liveStreams/kiln', { ...liveStream });
  await show(announced);
  expect(room).toBe(first);
  await waitFor(() => expect(isOver).toBe(true));
  await act(async () => first?.sheetScreens$.next(['_purchaseSuccess']));
  await show(live());
  expect(room).toBe(first);
  await show(announced);
  await act(async () => first?.sheetScreens$.next([]));
  expect(room).not.toBe(first);
});

test('a preview stays in the room of an announced show that has gone on air, until the show is held again', async () => {
  const { rerender } = render(<View />);
  const select = (show: CurrentShow) =>
    act(async () => rerender(<RoomPage show={show} Room={EmbeddedShowRoom} />));
  const goLive = (id: string) => {
    const liveStream = { ...live().liveStream, id, upcomingShow: announced.upcomingShow };
    hub.documents.set(`liveStreams/${id}`, { ...liveStream });
    return CurrentShow.LiveShow.create(liveStream);
  };
  const first = goLive('first');
  hub.documents.set('upcomingShows/barnaby', { title: 'Kiln', liveStreamId: 'first' });
  await select(announced);
  await waitFor(() => expect(shownId).toBe('first'));
  const firstRoom = room;
  await select(first);
  expect(room).toBe(firstRoom);
  await select(goLive('second'));
  expect(shownId).toBe('second');
});

test('a receipt that a viewer has left open does not keep them from the start of a show', async () => {
  const { rerender } = render(<RoomPage show={announced} />);
  const first = room;
  await act(async () => first?.sheetScreens$.next(['_purchaseSuccess']));
  await act(async () => rerender(<RoomPage show={live()} />));
  expect(room).not.toBe(first);

  const second = room;
  await act(async () => second?.sheetScreens$.next(['_purchaseSuccess']));
  const { liveStream } = live({ finished: true });
  hub.documents.set('liveStreams/kiln', { ...liveStream });
  await act(async () => rerender(<RoomPage show={announced} />));
  expect(room).toBe(second);
  const next = CurrentShow.LiveShow.create({ ...live().liveStream, id: 'next' });
  await act(async () => rerender(<RoomPage show={next} />));
  expect(room).not.toBe(second);
});

test.each([
  ['the host of a paused show is on video', 'ines', [paused], undefined, 'host'],
  ['the host is on video, even if a link opens a giveaway', 'ines', [live()], 'giveaway_mug', 'host'],
  [
    'a host whose connection was lost is on video, even if a link opens a giveaway',
    'ines',
    [lost],
    'giveaway_mug',
    'host',
  ],
  [
    'the host of a paused show is not on video if a link opens a giveaway',
    'ines',
    [paused],
    'giveaway_mug',
    undefined,
  ],
  ['a guest whose app was closed during a call is not on video', 'ann', [live()], undefined, undefined],
  [
    'the host is not on video if the page was opened before the show started',
    'ines',
    [announced, live()],
    undefined,
    undefined,
  ],
])('after opening a show, %s', async (_, uid, shows, present, as) => {
  await act(async () => void (await cloud.auth.signInWithCustomToken(accounts.customToken(uid))));
  const { rerender } = render(<View />);
  for (const show of shows) await act(async () => rerender(<RoomPage show={show} present={present} />));
  expect(filmedAs).toBe(as);
});

test.each([
  ['the guest of an open call is on video', 'ann', 'guest'],
  ['the host is not on video', 'ines', undefined],
])('after the browser’s Back button returns to a show, %s', async (_, uid, as) => {
  await act(async () => void (await cloud.auth.signInWithCustomToken(accounts.customToken(uid))));
  mockIsReturned = true;
  const { rerender } = render(<View />);
  await act(async () => rerender(<RoomPage show={live()} />));
  mockIsReturned = false;
  expect(filmedAs).toBe(as);
});

test('a guest who has left a call is on video again only after answering the next one', async () => {
  await act(async () => void (await cloud.auth.signInWithCustomToken(accounts.customToken('ann'))));
  const { rerender } = render(<View />);
  const stay = (show: CurrentShow) =>
    act(async () =>
      rerender(
        <View>
          <RoomPage show={show} />
        </View>,
      ),
    );
  const enter = async (show: CurrentShow) => {
    await act(async () => rerender(<View />));
    await stay(show);
  };
  dispatchOnAir({ type: 'pressed', liveStreamId: 'kiln', as: 'guest', isMuted: true });
  await enter(live());
  expect(filmedAs).toBe('guest');
  // The guest is back before the call has ended.
  await enter(live());
  expect(filmedAs).toBeUndefined();

  const { liveStream } = live();
  const primary = { ...liveStream.primary, device: 'camera' };
  const secondary = { ...liveStream.primary, userId: 'ann', device: null };
  await enter(CurrentShow.LiveShow.create({ ...liveStream, primary, secondary }));
  await act(async () => fireEvent.press(screen.getByText('Answer')));
  await stay(live());
  expect(filmedAs).toBe('guest');
});
