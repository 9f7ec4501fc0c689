import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AppModalProvider } from '@/components/modals/AppModalProvider';
import { provideCloud } from '@/services/cloud';
import { notificationState$ } from '@/services/session/notificationState$';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { isNeedRequestPermission } from './isNeedRequestPermission';
import NotificationPermissionPage from './NotificationPermissionPage';
import { useForSeller } from './useForSeller';
import { useNotificationModal } from './useNotificationModal';
import { useTrackNotificationTokenInLegacyPrivateProfile } from './useTrackNotificationTokenInLegacyPrivateProfile';
import { WiredNotificationModal } from './WiredNotificationModal';

const mockPhone = { status: 'undetermined', granted: false };
jest.mock('expo-notifications', () => ({
  IosAuthorizationStatus: { PROVISIONAL: 3 },
  getPermissionsAsync: async () => mockPhone,
}));
const mockRuntime = { check: jest.fn(), request: jest.fn() };
let mockIsNewAndroid = false;
jest.mock('./getRuntimePermission', () => ({
  getRuntimePermission: () => (mockIsNewAndroid ? mockRuntime : null),
}));

const hub = createHub();
const requestPermission = jest.fn();
const client = openClient(hub);
const getToken = jest.fn(async () => 'phone-1');
const onTokenRefresh = jest.fn((_: (token: string) => void) => () => {});
provideCloud({ ...client, push: { requestPermission, getToken, onTokenRefresh } as never });
const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();

const Root = createStackNavigator<Record<string, object | undefined>>();
const container = createNavigationContainerRef<Record<string, undefined>>();
let followed: () => Promise<void>;
const Home = () => {
  followed = useNotificationModal(useForSeller({ id: 'mo', storeFrontName: 'Moss & Clay' }));
  useTrackNotificationTokenInLegacyPrivateProfile();
  return <WiredNotificationModal />;
};
const open = () =>
  render(
    <AppModalProvider>
      <NavigationContainer ref={container}>
        <Root.Navigator screenOptions={{ animation: 'none' }}>
          <Root.Screen name="home" component={Home} />
          <Root.Screen name="_notificationPermission">
            {({ route }) => <NotificationPermissionPage {...route.params} />}
          </Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </AppModalProvider>,
  );

beforeEach(async () => {
  mockIsNewAndroid = false;
  Object.assign(mockPhone, { status: 'undetermined', granted: false });
  notificationState$.next({ type: 'pending' });
  await AppStorage.removeData(Key.AndroidNotificationPermissionStatus);
  jest.clearAllMocks();
});
afterEach(() => act(() => client.auth.signOut()));

test("a user who signs in is asked to allow notifications, and a refusal opens the phone's settings", async () => {
  open();
  expect(screen.queryByText('Can we notify you?')).toBeNull();
  await act(() => client.auth.signInWithCustomToken(hub.accounts.customToken('ann')));
  await screen.findByText('Please allow us to send you notifications.');
  requestPermission.mockResolvedValue('denied');
  await act(async () => fireEvent.press(screen.getByTestId('allow_notification_permission')));
  await waitFor(() => expect(openSettings).toHaveBeenCalledTimes(1));
  expect(notificationState$.value).toEqual({ type: 'rejected' });
});

test('a follow asks to allow notifications only until they are allowed, and the user’s profile gets the push token', async () => {
  hub.documents.set('privateProfiles/ann', { deviceTokens: [{ token: 'old' }] });
  open();
  await act(() => followed());
  screen.getByText('Never miss Moss & Clay shows by enabling notifications');
  requestPermission.mockImplementation(async () => {
    mockPhone.status = 'granted';
    return 'authorized';
  });
  await act(async () => fireEvent.press(screen.getByTestId('allow_notification_permission')));
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('home'));
  await act(() => followed());
  expect(container.getCurrentRoute()?.name).toBe('home');

  await act(() => client.auth.signInWithCustomToken(hub.accounts.customToken('ann')));
  const tokens = () => hub.documents.get('privateProfiles/ann')?.deviceTokens as { token: string }[];
  await waitFor(() => expect(tokens().map(({ token }) => token)).toEqual(['old', 'phone-1']));
});

test('a phone that allows notifications but has no connection does not ask, and gets its push token later', async () => {
  mockPhone.status = 'granted';
  mockPhone.granted = true;
  getToken.mockRejectedValueOnce(new Error('no APNS token'));
  expect(await isNeedRequestPermission()).toBe(false);
  await waitFor(() => expect(onTokenRefresh).toHaveBeenCalledTimes(1));
  expect(notificationState$.value).toEqual({ type: 'pending' });
  onTokenRefresh.mock.lastCall?.[0]('phone-2');
  expect(notificationState$.value).toEqual({ type: 'granted', token: 'phone-2' });
});

test('new Android versions report "denied" before asking, so the app asks unless the user chose "never ask again"', async () => {
  mockPhone.status = 'denied';
  expect(await isNeedRequestPermission()).toBe(false);
  mockIsNewAndroid = true;
  mockRuntime.check.mockResolvedValue(false);
  expect(await isNeedRequestPermission()).toBe(true);
  await AppStorage.storeData(Key.AndroidNotificationPermissionStatus, 'never_ask_again');
  expect(await isNeedRequestPermission()).toBe(false);
  mockRuntime.check.mockRejectedValue(new Error('no permission library'));
  expect(await isNeedRequestPermission()).toBe(true);
});
