import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Alert, Text } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { AppContextProvider, useAppContext } from '@/appComponents/AppContext';
import { showCaseRow$ } from '@/appComponents/commonActions/showCaseRow$';
import type { RootStackParamList, ShowcaseRouteParams } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { showInfo } from '@/domain/show/showInfo';
import { ShowCaseRowContext } from '@/flows/showcase/context/ShowCaseRowContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { reportCrash } from '@/services/errors/crashReports';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import ShowCasePageContent from './ShowCasePageContent';

const mockRoom = ({ show }: { show: CurrentShow }) => <Text>The room of {showInfo(show).title}</Text>;
jest.mock('@/flows/showcase/room/ShowCaseContent', () => ({
  ShowCaseContent: (props: { show: CurrentShow }) => mockRoom(props),
}));

jest.mock('@/services/errors/crashReports');
jest.mock('@/services/shows/urlCodeQueries', () => {
  const queries = jest.requireActual('@/services/shows/urlCodeQueries');
  const profileCodeQuery = (code: string) => {
    if (code === 'unreachable') throw new Error('The line is down');
    return queries.profileCodeQuery(code);
  };
  return { ...queries, profileCodeQuery };
});

interface Row {
  currentIndex: number;
  totalCount: number;
  onSwitch: (index: number) => void;
  children: ReactNode;
}
let row: Row;
const enabled$ = new BehaviorSubject(true);
const mockContainer = (props: Row) => {
  row = props;
  return (
    <ShowCaseRowContext value={{ currentIndex: row.currentIndex, initialIndex: 0, enabled$ }}>
      {row.children}
    </ShowCaseRowContext>
  );
};
jest.mock('./ShowCaseRowGestureContainer', () => ({
  ShowCaseRowGestureContainer: (props: Row) => mockContainer(props),
}));

// React Navigation warns about the callbacks in the route's params.
jest.spyOn(console, 'warn').mockImplementation();

const hub = createHub();
const { documents } = hub;
const client = openClient(hub);
provideCloud(client);

const Root = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
const Nothing = () => null;
const ShowPage = wrapNavigatorScreen(ShowCasePageContent);

let app: ReturnType<typeof useAppContext>;
const Probe = () => {
  app = useAppContext();
  return null;
};
const watched = () => app.currentShow$.value && showInfo(app.currentShow$.value).title;

const open = async (params: ShowcaseRouteParams) => {
  render(
    <ObservableResourceHolderProvider namespace="">
      <ServiceFactoryProvider>
        <AppContextProvider>
          <Probe />
          <NavigationContainer ref={container}>
            <Root.Navigator screenOptions={{ animation: 'none' }}>
              <Root.Screen name="home" component={Nothing} />
              <Root.Screen name="showcase" component={ShowPage} />
              <Root.Screen name="discoveryEvent" component={Nothing} />
              <Root.Screen name="sellerProfile" component={Nothing} />
            </Root.Navigator>
          </NavigationContainer>
        </AppContextProvider>
      </ServiceFactoryProvider>
    </ObservableResourceHolderProvider>,
  );
  await act(async () => container.navigate('showcase', params));
};
const hidden = { includeHiddenElements: true };
const page = () => {
  const { name, params } = container.getCurrentRoute() ?? {};
  return { name, params };
};

const seller = { urlCode: 'ines', storeFrontName: 'Ines', userType: 'verifiedSeller' };
const startShow = (id: string, title: string) => {
  const liveStream = { title, primary: { userId: 'ines', profile: seller, status: { initialized: false } } };
  documents.set(`liveStreams/${id}`, liveStream);
  return CurrentShow.LiveShow.create({ id, ...liveStream } as unknown as LiveStream);
};

beforeAll(() => {
  documents.set('profiles/ines', seller);
  documents.set('stores/ines', { name: "Ines's store" });
  documents.set('stores/ines/publicListings/mug', { name: 'Mug' });
  documents.set('stores/ines/publicListings/old', { name: 'Old mug', status: 'archived' });
  documents.set('profiles/market-seller', { ...seller, urlCode: 'market' });
  documents.set('profiles/buyer', { firstName: 'Bo', urlCode: 'bo' });
  documents.set('showEvents/spring', { urlCode: 'market', name: 'Spring market' });
});

test.each<[string, Omit<ShowcaseRouteParams, 'urlCode'>, string]>([
  ['ines', {}, "The room of Ines's store"],
  ['u_ines', { present: 'listing_old' }, "The room of Ines's store"],
  ['u_ines', { present: 'listing_' }, "The room of Ines's store"],
  ['u_ines', { present: 'listing_mug/variants/red' }, "The room of Ines's store"],
  ['market', { showTicket: true }, 'The room of Spring market'],
  ['live_show_gone', {}, 'This show does not exist'],
])(
  'the URL code "%s" with the params %j stays on the show page, which says "%s"',
  async (urlCode, params, text) => {
    await open({ urlCode, ...params });
    await screen.findByText(text);
  },
);

test('an unknown code shows an alert and opens the home page; only a failed lookup is reported as a crash', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await open({ urlCode: 'nosuch', c: '7' });
  await waitFor(() => expect(page()).toMatchObject({ name: 'home', params: { c: '7' } }));
  expect(alert.mock.calls.map(([text]) => text)).toEqual([expect.stringContaining('does not exist')]);
  expect(reportCrash).not.toHaveBeenCalled();
  screen.unmount();

  jest.spyOn(console, 'error').mockImplementation();
  await open({ urlCode: 'unreachable' });
  await screen.findByText(/The line is down/);
  expect(reportCrash).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledTimes(1);
});

test.each<[string, Omit<ShowcaseRouteParams, 'urlCode'>, string, object]>([
  ['bo', { c: '7' }, 'home', { c: '7' }],
  ['u_nobody', {}, 'home', {}],
  ['market', { c: '7' }, 'discoveryEvent', { c: '7', eventId: 'spring' }],
  ['show_event_spring', {}, 'discoveryEvent', { eventId: 'spring' }],
  [
    'u_ines',
    { present: 'listing_mug' },
    'sellerProfile',
    { sellerUrlCode: 'ines', initialTab: 'Main', initialNavigateTarget: { listing: { id: 'mug' } } },
  ],
])(
  'the URL code "%s" with the params %j redirects to the page "%s"',
  async (urlCode, params, name, expected) => {
    await open({ urlCode, ...params });
    await waitFor(() => expect(page()).toMatchObject({ name, params: expected }));
  },
);

test.each([
  ['a buyer', 'profiles/late-buyer', { firstName: 'Lou' }, {}],
  ['an event', 'showEvents/late-event', { name: 'Late market' }, {}],
  ['a product', 'profiles/late-seller', seller, { present: 'listing_mug' }],
])(
  'a link to %s that was left without a connection opens nothing once there is one',
  async (_, path, record, params) => {
    const urlCode = path.replace('/', '-');
    documents.set(path, { ...record, urlCode });
    documents.set('stores/late-seller/publicListings/mug', { name: 'Mug' });
    client.transport.cut();
    await open({ urlCode, ...params });
    await act(async () => container.goBack());
    const home = container.getCurrentRoute();
    await act(async () => {
      client.transport.mend();
      await sleep(200);
    });
    expect(container.getCurrentRoute()).toEqual(home);
  },
);

test('the user can swipe through the row of shows, which may change meanwhile and is cleared with the page', async () => {
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((id) => startShow(id, id.toUpperCase()));
  if (!a || !b || !c || !d) throw new Error();
  const onClosed = jest.fn();
  const onSwitch = jest.fn();
  showCaseRow$.next([a, b, c]);
  await open({ urlCode: 'live_show_a', onClosed, onSwitch });
  await screen.findByText('The room of A');
  expect(screen.getByText('The room of B', hidden)).not.toBeVisible();
  expect(screen.queryByText('The room of C', hidden)).toBeNull();
  expect(watched()).toBe('A');

  await act(async () => row.onSwitch(1));
  expect(onSwitch).toHaveBeenLastCalledWith(1, 3);
  expect(watched()).toBe('B');
  await act(async () => documents.update('liveStreams/b', { title: 'Renamed' }));
  expect(screen.getByText('The room of Renamed')).toBeOnTheScreen();
  expect(watched()).toBe('B');

  act(() => showCaseRow$.next([d, b]));
  expect(row).toMatchObject({ currentIndex: 1, totalCount: 2 });
  act(() => showCaseRow$.next([c]));
  expect(row).toMatchObject({ currentIndex: 0, totalCount: 1 });
  expect(watched()).toBe('B');

  await act(async () => container.goBack());
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(showCaseRow$.value).toEqual([]);
  expect(watched()).toBeUndefined();
});
