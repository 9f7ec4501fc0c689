import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { of } from 'rxjs';
import { AppContextProvider } from '@/appComponents/AppContext';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import {
  type SheetScreens,
  ShowCaseNavigatorContext,
} from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { nextShowFinder } from './nextShowFinder';
import { ShowIsOverMonitor } from './ShowIsOverMonitor';
import ShowIsOverScreen from './ShowIsOverScreen';

jest.mock('./nextShowFinder');
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const window = provideCloud(openClient(hub));

const showOf = (id: string, finished = false) =>
  CurrentShow.LiveShow.create({
    id,
    primary: { userId: 'host', profile: { id: 'host', storeFrontName: 'Kiln & Co' }, status: { finished } },
  } as LiveStream);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

const byItself = { opensByItself: true };

describe('the end of a show', () => {
  const enter = async (uid: string, marker?: 'pauseManually' | 'finishManually') => {
    await window.auth.signInWithCustomToken(hub.accounts.customToken(uid));
    const room = generateContextVariables();
    const present = jest.fn();
    room.actions.current = { navigator: null, present, finish: jest.fn(), bottomSheetRef: () => null };
    room.skipPauseShowCallOnNext.next(marker);
    const at = (finished: boolean, viewingPastShow?: boolean) =>
      nest(
        <CurrentShowProvider show={showOf('kiln', finished)} />,
        <ShowCaseNavigatorContext value={room} />,
        <ShowIsOverMonitor viewingPastShow={viewingPastShow} />,
      );
    return { present, at, sheetScreens$: room.sheetScreens$ };
  };

  test.each([
    ['host', undefined, [['_liveStreamWrap', undefined, byItself]]],
    ['host', 'pauseManually', [['_liveStreamWrap', undefined, byItself]]],
    ['host', 'finishManually', []],
    ['viewer', undefined, [['_showIsOver', { wasWatching: true }, byItself]]],
  ] as const)('opens the expected page, if any, for the %s (marker: %s)', async (uid, marker, screens) => {
    const { present, at } = await enter(uid, marker);
    const { rerender } = render(at(false));
    await pass(1);
    expect(present).not.toHaveBeenCalled();
    for (const finished of [true, false, true]) {
      rerender(at(finished));
      await pass(1);
      if (uid === 'viewer') break;
    }
    expect(present.mock.calls).toEqual(screens);
  });

  test('a viewer who arrives after the end is not treated as having watched the show', async () => {
    const { present, at } = await enter('viewer');
    render(at(true));
    await pass(1);
    expect(present.mock.calls).toEqual([['_showIsOver', { wasWatching: false }, byItself]]);
  });

  test('a viewer who opens a past show is not told that it is over, unless it was still live', async () => {
    const { present, at } = await enter('viewer');
    const { unmount } = render(at(true, true));
    await pass(1);
    unmount();
    expect(present).not.toHaveBeenCalled();
    render(at(false, true));
    await pass(1);
    screen.rerender(at(true, true));
    await pass(1);
    expect(present.mock.calls).toEqual([['_showIsOver', { wasWatching: true }, byItself]]);
  });

  test('a viewer who is paying or answering an offer sees the end page only afterwards', async () => {
    const { present, at, sheetScreens$ } = await enter('viewer');
    const { rerender } = render(at(false));
    sheetScreens$.next(['_listings', '_purchase', '_newPayment']);
    rerender(at(true));
    const steps: SheetScreens[] = [['_listings', '_purchaseSuccess'], ['_confirmReceivedSendItem']];
    for (const screens of steps) {
      await pass(10);
      sheetScreens$.next(screens);
    }
    await pass(10);
    expect(present).not.toHaveBeenCalled();
    sheetScreens$.next([]);
    await pass(1);
    expect(present).toHaveBeenCalledTimes(1);

    // The page of a prize opens above the end page. Accepting the prize closes the whole sheet, so the end page opens
    // again.
    for (const screens of [['_showIsOver'], ['_showIsOver', '_giveaway_confirmReceived'], []] as const) {
      sheetScreens$.next(screens);
      await pass(1);
    }
    expect(present).toHaveBeenCalledTimes(2);
    sheetScreens$.next(['_showIsOver']);
    await pass(1);
    sheetScreens$.next([]);
    await pass(1);
    expect(present).toHaveBeenCalledTimes(2);
  });
});

describe('the page at the end of a show', () => {
  const Root = createStackNavigator();
  const replaced = jest.fn();
  const open = async (wasWatching: boolean, next: CurrentShow | undefined) => {
    jest.mocked(nextShowFinder).mockReturnValue(of(next));
    replaced.mockClear();
    const room = generateContextVariables();
    room.commentText$.next('A question never sent');
    const first = () =>
      nest(
        <ServiceFactoryProvider />,
        <AppContextProvider />,
        <CurrentShowProvider show={showOf('kiln', true)} />,
        <ShowCaseNavigatorContext value={room} />,
        <ShowIsOverScreen wasWatching={wasWatching} />,
      );
    render(
      <NavigationContainer onStateChange={(state) => replaced(state?.routes.at(-1))}>
        <Root.Navigator>
          <Root.Screen name="first">{first}</Root.Screen>
          <Root.Screen name="showcase">{() => null}</Root.Screen>
          <Root.Screen name="profile">{() => null}</Root.Screen>
        </Root.Navigator>
      </NavigationContainer>,
    );
    await pass(0);
    return room;
  };
  const toNext = expect.objectContaining({ name: 'showcase', params: { urlCode: 'live_show_next' } });

  test('the next show opens by itself after a countdown', async () => {
    const switched = jest.spyOn(AnalyticEvents.default, 'showcaseShowOverAutoSwitched').mockImplementation();
    await open(true, showOf('next'));
    screen.getByText('Go to next show in 00:06');
    for (let second = 0; second < 6; second++) await pass(1);
    expect(replaced).toHaveBeenCalledWith(toNext);
    expect(switched).toHaveBeenCalledTimes(1);
  });

  test('the next show does not open by itself if the viewer opens the seller’s profile', async () => {
    hub.documents.set('profiles/viewer/followings/host', {});
    await open(true, showOf('next'));
    await pass(1);
    fireEvent.press(screen.getByText('See profile'));
    for (let second = 0; second < 8; second++) await pass(1);
    expect(replaced).not.toHaveBeenCalledWith(toNext);
    screen.getByText('Go to next show', { includeHiddenElements: true });
  });

  test('the next show does not open by itself if the viewer goes on writing a comment', async () => {
    const { commentText$ } = await open(true, showOf('next'));
    await act(async () => commentText$.next('Thank you all, what a'));
    for (let second = 0; second < 8; second++) await pass(1);
    expect(replaced).not.toHaveBeenCalledWith(toNext);
    screen.getByText('Go to next show');
  });

  test.each([
    ['no other show is live', true, undefined],
    ['the viewer arrived after the end', false, showOf('next')],
  ])('there is no countdown if %s', async (_reason, wasWatching, next) => {
    await open(wasWatching, next);
    screen.getByText('Discover More');
    await screen.findByText('Send Message');
    expect(screen.queryByText(/Go to next show/)).toBeNull();
  });
});
