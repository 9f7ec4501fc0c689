import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { Alert, Text } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { Confetti } from '@/components/look/Confetti';
import type { CameraRouteParams } from '@/components/navigation/cameraParams';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useNavBack } from '@/components/navigation/useNavBack';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { snackbarSlot } from '@/components/snackbar/snackbarSlot';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { provideCloud } from '@/services/cloud';
import { CancelError } from '@/services/errors/CancelError';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import WiredActivitiesHostPage from './activity/WiredActivitiesHostPage';
import WiredAudienceGiveawayDetailPage from './audience/WiredAudienceGiveawayDetailPage';
import WiredCreateGiveawayPage from './create/WiredCreateGiveawayPage';
import { GiveawayDetailPageContent } from './detail/GiveawayDetailPageContent';
import WiredGiveawaySelectWinnerPage from './host/WiredGiveawaySelectWinnerPage';
import WiredHostGiveawayDetailPage from './host/WiredHostGiveawayDetailPage';

const mockPresentLogin = jest.fn();
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/services/uploads/uploadFile', () => ({
  uploadFile: () => Promise.reject(new Error('The file is too large.')),
}));
// Renders the menu's content immediately, as if the menu were open.
jest.mock('@/components/menus/AppHoldItem', () => ({
  AppHoldItem: ({ component }: { component: (menu: object) => unknown }) =>
    component({ close: (action: () => void) => action() }),
}));

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const ask = jest.spyOn(globalThis, 'fetch');
const alert = jest.spyOn(Alert, 'alert').mockImplementation();

const liveStream = { id: 'kiln', title: 'Kiln', primary: { userId: 'ines', profile: { id: 'ines' } } };
const mug = { id: 'mug', name: 'Mug', price: 20 };
const pathOf = (id: string) => `liveStreams/kiln/giveawayItems/${id}`;
const give = (id: string, status: string) =>
  documents.set(pathOf(id), {
    status,
    sellerId: 'ines',
    listing: mug,
    listingId: 'mug',
    quantity: 1,
    totalEntrants: 0,
    createdAt: window.Timestamp.now(),
  });
const signIn = (uid: string) => window.auth.signInWithCustomToken(accounts.customToken(uid));
const refuseOnce = () =>
  ask.mockResolvedValueOnce(Response.json({ error: { message: 'Not now.' } }, { status: 400 }));
const alerts = () => alert.mock.calls.map(([title, message]) => message || title);

const Camera = wrapNavigatorScreen(({ onSelected }: CameraRouteParams) => {
  const goBack = useNavBack();
  const take = () => {
    goBack();
    onSelected?.('file:///mug.jpg', { type: 'photo', uri: 'file:///mug.jpg' });
  };
  return <Text onPress={take}>Take photo</Text>;
});
const pages = {
  _giveaway_activities: wrapNavigatorScreen(WiredActivitiesHostPage),
  _camera: Camera,
  _giveaway_create: wrapNavigatorScreen(WiredCreateGiveawayPage),
  _giveaway_detailAudience: wrapNavigatorScreen(WiredAudienceGiveawayDetailPage),
  _giveaway_detailHost: wrapNavigatorScreen(WiredHostGiveawayDetailPage),
  _giveaway_selectWinner: wrapNavigatorScreen(WiredGiveawaySelectWinnerPage),
};
const Stack = createStackNavigator();
const Sheet = ({ name, params }: { name: string; params: object }) => {
  useShowCaseContext().actions.current = {
    present: jest.fn(),
    finish: jest.fn(),
    navigator: null,
    bottomSheetRef: () => null,
  };
  return (
    <NavigationContainer initialState={{ routes: [{ name: '_catalogs' }, { name, params }] }}>
      <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        {spreadScreens(Stack.Screen, pages)}
        <Stack.Screen name="_catalogs">{() => <Text>Catalog</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
};
const open = (name: keyof typeof pages, params: object) =>
  render(
    nest(
      <ObservableResourceHolderProvider namespace="" />,
      <ServiceFactoryProvider />,
      <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream as unknown as LiveStream)} />,
      <ShowCaseNavigatorProvider />,
      <Sheet name={name} params={params} />,
    ),
  );
const press = async (text: string) => {
  const control = await screen.findByText(text);
  await act(async () => fireEvent.press(control));
};
/** Gives all lists a size: before they know their width, they render no rows. */
const layOut = () => {
  const layout = { width: 360, height: 640 };
  for (const view of screen.root.findAll(({ type, props }) => typeof type === 'string' && props.onLayout))
    fireEvent(view, 'layout', { nativeEvent: { layout } });
};

beforeEach(async () => {
  await window.auth.signOut();
  jest.clearAllMocks();
  documents.set('config/public_config', {});
  documents.set('liveStreams/kiln', liveStream);
  documents.set('stores/ines/listings/mug', mug);
  for (const uid of ['ines', 'ann']) accounts.put({ uid });
});

test('a visitor must sign in to enter a giveaway, and sees confetti only after entering', async () => {
  give('open', 'created');
  open('_giveaway_detailAudience', { giveawayId: 'open' });
  mockPresentLogin.mockRejectedValueOnce(new CancelError('login ended'));
  await press('Enter Giveaway');
  expect([screen.UNSAFE_queryByType(Confetti), ask.mock.calls, alerts()]).toEqual([null, [], []]);

  mockPresentLogin.mockImplementationOnce(() => signIn('ann'));
  await press('Enter Giveaway');
  await screen.findByText('You have entered this Giveaway.');
  await waitFor(() => screen.UNSAFE_getByType(Confetti));
});

test('the page of an unknown giveaway closes with a message, but the page of one that is deleted stays open', async () => {
  open('_giveaway_detailAudience', { giveawayId: '..' });
  await screen.findByText('Catalog');
  expect(snackbarSlot.value?.children).toHaveProperty('props.title', 'Giveaway not exists');
  snackbarSlot.next(null);

  give('gone', 'created');
  open('_giveaway_detailHost', { giveawayId: 'gone' });
  await screen.findByText('Select Winner');
  act(() => {
    documents.delete(pathOf('gone'));
    documents.set(`${pathOf('gone')}/entrants/ann`, { profile: {}, joinedAt: window.Timestamp.now() });
  });
  await screen.findByText('Entries 1');
  expect(snackbarSlot.value).toBeNull();
});

test.each([
  ['_giveaway_detailAudience', 'Enter Giveaway'],
  ['_giveaway_detailHost', 'Select Winner'],
] as const)(
  'the page %s keeps its pictures and scroll position when a winner is picked',
  async (page, button) => {
    give('drawn', 'created');
    open(page, { giveawayId: 'drawn' });
    await screen.findByText(button);
    const content = screen.UNSAFE_getByType(GiveawayDetailPageContent);
    act(() => documents.update(pathOf('drawn'), { status: 'sellerPickedWinner' }));
    await waitFor(() => expect(screen.queryByText(button)).toBeNull());
    expect(screen.UNSAFE_getByType(GiveawayDetailPageContent) === content).toBe(true);
  },
);

test('a random winner is never one who was picked before, and a failed pick shows an alert', async () => {
  give('again', 'winnerDeclined');
  const joinedAt = window.Timestamp.now();
  for (const uid of ['al', 'bo', 'cy', 'di'])
    documents.set(`${pathOf('again')}/entrants/${uid}`, { profile: {}, joinedAt, status: 'reject' });
  documents.set(`${pathOf('again')}/entrants/ann`, { profile: {}, joinedAt });
  await signIn('ines');
  open('_giveaway_detailHost', { giveawayId: 'again' });
  await press('Select Winner');
  refuseOnce();
  await press('Select Random');
  await waitFor(() => expect(alerts()).toEqual(['Not now.']));

  await press('Select Random');
  await waitFor(() => expect(screen.queryByText('Select Random')).toBeNull());
  expect(documents.get(pathOf('again'))).toMatchObject({
    status: 'sellerPickedWinner',
    latestWinnerId: 'ann',
  });
});

test.each<[string, string, keyof typeof pages, string]>([
  ['picks a winner by hand', 'created', '_giveaway_selectWinner', 'Ann Lee'],
  ['cancels a giveaway', 'created', '_giveaway_detailHost', 'Cancel'],
  ['drops a winner who does not respond', 'sellerPickedWinner', '_giveaway_detailHost', 'Cancel'],
])('a host who %s sees one alert if that fails, and can retry', async (_, status, page, button) => {
  give('open', status);
  const profile = { firstName: 'Ann', lastName: 'Lee' };
  documents.set(`${pathOf('open')}/entrants/ann`, { profile, joinedAt: window.Timestamp.now() });
  await signIn('ines');
  open(page, { giveawayId: 'open' });
  await screen.findAllByText('Mug');
  layOut();
  const tryIt = async () => {
    await press(button);
    if (button !== 'Cancel') return;
    const confirm = alert.mock.lastCall?.[2]?.[0];
    alert.mockClear();
    await act(async () => confirm?.onPress?.());
  };
  refuseOnce();
  await tryIt();
  await waitFor(() => expect(alerts()).toEqual(['Not now.']));
  await tryIt();
  await screen.findByText('Catalog');
});

test('the form stays open after a failed upload or save, and a double press saves only one giveaway', async () => {
  await signIn('ines');
  open('_giveaway_create', {
    storeId: 'ines',
    showRef: { type: 'liveShow', liveStreamId: 'kiln' },
    listing: mug,
  });
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Warm hands');
  fireEvent.press(screen.getByLabelText('Add Image'));
  await press('Take photo');
  await waitFor(() => expect(alerts()).toEqual(['The file is too large.']));
  alert.mockClear();
  refuseOnce();
  await press('Save');
  await waitFor(() => expect(alerts()).toEqual(['Not now.']));

  fireEvent.press(screen.getByText('Save'));
  fireEvent.press(screen.getByText('Save'));
  // Opens the camera page above the form. The form must be replaced all the same.
  fireEvent.press(screen.getByLabelText('Add Image'));
  // Not `toBeNull`: its message would print the element's whole tree at each attempt, which takes seconds.
  await waitForElementToBeRemoved(() => screen.queryByText('Save', { includeHiddenElements: true }));
  await press('Take photo');
  await screen.findByText('Catalog');
  expect(
    documents.list('liveStreams/kiln/giveawayItems', { where: [['title', '==', 'Warm hands']] }),
  ).toHaveLength(1);
});

test('the host’s list of giveaways shows changes made while the connection was lost', async () => {
  await signIn('ines');
  give('ended', 'created');
  open('_giveaway_activities', {});
  await screen.findByText('today');
  layOut();
  await screen.findAllByText('Ongoing');
  expect(screen.queryByText('Declined')).toBeNull();
  act(window.transport.cut);
  documents.update(pathOf('ended'), { status: 'winnerDeclined' });
  act(window.transport.mend);
  await screen.findByText('Declined');
});

test('the host’s list of giveaways includes those with an unknown status', async () => {
  await signIn('ines');
  give('planned', 'scheduled');
  documents.update(pathOf('planned'), { title: 'Tomorrow’s mug' });
  open('_giveaway_activities', {});
  await screen.findByText('today');
  layOut();
  expect(await screen.findByText('Tomorrow’s mug')).toBeOnTheScreen();
});
