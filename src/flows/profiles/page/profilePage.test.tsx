import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, StatusBar } from 'react-native';
import { ShippingType } from '@/flows/purchase/delivery/ShippingType';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { sleep } from '@/services/async/sleep';
import { provideCloud, timeStampFromDate } from '@/services/cloud';
import { container, openProfilePage, type ProfileAddressName } from './openProfilePage';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
/** Without a connection, Firebase can't tell that a document is missing. */
jest.mock('@/services/shows/storeQuery$', () => {
  const { storeQuery$ } = jest.requireActual('@/services/shows/storeQuery$');
  return {
    storeQuery$: (uid: string) => (uid === 'ada' ? jest.requireActual('rxjs').NEVER : storeQuery$(uid)),
  };
});
const mockSheet = jest.fn();
jest.mock('@expo/react-native-action-sheet', () => ({
  useActionSheet: () => ({ showActionSheetWithOptions: mockSheet }),
}));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

const events: Record<string, unknown>[] = [];
AnalyticEvents.default.addEventListener((name, properties) => events.push({ name, ...properties }));

/** Also waits a little for the page's last updates, which must happen within the test. */
const pageIs = async (name: string) => {
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe(name), { timeout: 3000 });
  await act(() => sleep(30));
};
/** The options of the action sheet that opened last, and a choice from them. */
const offered = (): string[] => mockSheet.mock.lastCall[0].options;
const choose = (title: string) => act(async () => mockSheet.mock.lastCall[1](offered().indexOf(title)));

const opened = timeStampFromDate(new Date(2021, 2, 5));
beforeEach(async () => {
  const people = {
    ines: {
      firstName: 'Ines',
      username: 'ines_v',
      userType: 'verifiedSeller',
      storeFrontName: 'Kiln & Co',
      urlCode: 'kiln',
      createdAt: opened,
    },
    ada: {
      firstName: 'Ada',
      lastName: 'Lind',
      username: 'ada',
      userType: 'normal',
      bio: ' Pots! ',
      createdAt: opened,
    },
  };
  for (const [uid, profile] of Object.entries(people)) {
    hub.accounts.put({ uid });
    documents.set(`profiles/${uid}`, profile);
  }
  documents.set('stores/ines', { name: 'Kiln & Co', bio: 'Stoneware.' });
  documents.set('userStats/ines', { followerCount: 7, productsSold: 1200, hoursLive: 0 });
  documents.set('config/public_config', { moderation: { user_blocking: true } });
  documents.set('showEvents/fair', { urlCode: 'ClayFair' });
  events.length = 0;
  jest.clearAllMocks();
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ada'));
});
afterEach(() => act(() => window.auth.signOut()));

test("a store's URL code opens the seller's profile, and the visit is logged and stored", async () => {
  openProfilePage('sellerProfile', { sellerUrlCode: 'KILN', scene: 'chat_room' });
  await screen.findByText('Stoneware.');
  await screen.findByText('1.2K');
  expect(screen.queryByText('Hours Live')).toBeNull();
  expect(events).toContainEqual(
    expect.objectContaining({ name: 'sellerProfileOpen', seller_id: 'ines', scene: 'chat_room' }),
  );
  await waitFor(() => expect(documents.has('privateProfiles/ada/viewedSellers/ines')).toBe(true));
});

test('the number of followers on a profile changes with a press on "Follow"', async () => {
  openProfilePage('profile', { uid: 'ines' });
  await screen.findByText('7');
  fireEvent.press(await screen.findByText('Follow'));
  await screen.findByText('8');
  fireEvent.press(await screen.findByText('Following'));
  await screen.findByText('7');
});

test("a buyer's profile opens without waiting for a store", async () => {
  openProfilePage('profile', { uid: 'ada' });
  await screen.findByText('@ada');
});

test('a profile can be left while it waits for the connection', async () => {
  window.transport.cut();
  openProfilePage('profile', { uid: 'not-read-before' });
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }, { timeout: 5000 }));
  await pageIs('home');
  await act(async () => window.transport.mend());
});

test('the status bar has dark text on a white page that is opened from a black profile', async () => {
  const { _propsStack: asked } = StatusBar as unknown as { _propsStack: { barStyle: { value: string } }[] };
  openProfilePage('profile', { uid: 'ines' });
  await screen.findByText('Stoneware.');
  const before = asked.length;
  const page = StackActions.push('_shippingFeeInfo', { shippingType: ShippingType.SingleItemShipping });
  await act(async () => container.dispatch(page));
  expect(asked.at(-1)?.barStyle.value).toBe('dark-content');
  await act(async () => container.goBack());
  expect(asked).toHaveLength(before);
});

test('a store with few sales shows its opening date instead of its statistics', async () => {
  documents.set('userStats/ines', { followerCount: 7, productsSold: 99 });
  openProfilePage('profile', { uid: 'ines' });
  await screen.findByText('Zezozoredaz seller since Mar 5 2021');
  expect(screen.queryByText('Followers')).toBeNull();
});

test('the profile of a blocked seller shows only the username, until the seller is unblocked', async () => {
  openProfilePage('profile', { uid: 'ines' });
  await screen.findByText('Stoneware.');
  const more = () => fireEvent.press(screen.getByRole('button', { name: 'More' }));
  more();
  expect(offered()).toEqual(['Share Profile', 'Block this User', 'Report', 'Cancel']);
  await choose('Block this User');
  const [title, , buttons] = alert.mock.lastCall ?? [];
  expect(title).toBe('Confirm');
  await act(async () => buttons?.find(({ text }) => text === 'Confirm')?.onPress?.());
  await screen.findByText('@ines_v');
  expect(screen.queryByText('Stoneware.')).toBeNull();
  expect(screen.queryByText('Follow')).toBeNull();
  more();
  expect(offered()).toEqual(['Unblock this User', 'Cancel']);
  await choose('Unblock this User');
  await screen.findByText('Stoneware.');
});

test("a report contains the name of the seller's store, and is sent only after a reason is chosen", async () => {
  openProfilePage('profile', { uid: 'ines' });
  await screen.findByText('Stoneware.');
  for (const reason of ['Cancel', 'Spam']) {
    fireEvent.press(screen.getByRole('button', { name: 'More' }));
    await choose('Report');
    await waitFor(() => expect(offered()).toEqual(['Inappropriate', 'Aggressive', 'Spam', 'Cancel']));
    await choose(reason);
  }
  await waitFor(() => expect(documents.list('reports')).toHaveLength(1));
  expect(documents.list('reports')[0]?.data).toMatchObject({
    reporterId: 'ada',
    targetId: 'ines',
    reporterProfile: { username: 'ada' },
    targetProfile: { username: 'ines_v' },
    reason: 'spam',
    reportContent: { contentType: 'Profile', content: 'Kiln & Co' },
  });
});

test('unsaved profile edits can be previewed, and the preview does not count as a visit', async () => {
  const edits = { username: 'adalind', firstName: 'Ada', lastName: 'L', bio: 'Teapots!', avatar: '' };
  openProfilePage('userProfile', { username: '@ada', preview: { type: 'user', ...edits } });
  // The bio is shown below the name, and in the tab "About".
  await waitFor(() => expect(screen.getAllByText('Teapots!')).toHaveLength(2));
  expect(screen.getByText('@adalind')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'More' })).toBeNull();
  expect(events.filter(({ name }) => String(name).endsWith('ProfileOpen'))).toEqual([]);
});

test("an event's URL code leads to the home page, and opens the event's show case there", async () => {
  openProfilePage('sellerProfile', { sellerUrlCode: 'ClayFair' });
  await pageIs('home');
  await pageIs('showcase');
  expect(container.getCurrentRoute()?.params).toEqual({ urlCode: 'ClayFair' });
});

test.each([
  ['sellerProfile', { sellerUrlCode: 'nobody' }, 'does not exist or has been deleted permanently'],
  ['userProfile', { username: 'nobody' }, 'does not exist or has been deleted permanently'],
  ['profile', { uid: 'a/b' }, 'does not exist or has been deleted permanently'],
] as const)(
  'the route %s shows an alert and returns to the home page if the profile does not exist',
  async (name, params, message) => {
    const complain = jest.spyOn(console, 'error').mockImplementation(() => {});
    openProfilePage<ProfileAddressName>(name, params);
    await pageIs('home');
    expect(alert.mock.lastCall?.[0]).toContain(message);
    complain.mockRestore();
  },
);
