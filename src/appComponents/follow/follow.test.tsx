import { createHub } from '@backend/hub/hub';
import { openClient, openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import { CancelError } from '@/services/errors/CancelError';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { WiredFollowButton } from './WiredFollowButton';

const mockPresentLogin = jest.fn();
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));
jest.mock('@/appComponents/notifications/isNeedRequestPermission', () => ({
  isNeedRequestPermission: async () => false,
}));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const signInAs = (uid: string) => window.auth.signInWithCustomToken(hub.accounts.customToken(uid));

const events: string[] = [];
AnalyticEvents.default.addEventListener((_name, properties) => {
  const { type, scene, user_id, target_user_id } = properties as Record<string, string>;
  events.push(`${user_id} ${type} ${target_user_id} in ${scene}`);
});

beforeEach(() => {
  for (const uid of ['ann', 'bo']) {
    hub.accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
  }
  documents.delete('profiles/ann/followings/bo');
  events.length = 0;
  jest.clearAllMocks();
});
afterEach(() => act(() => window.auth.signOut()));

const showButton = (uid = 'bo', hideIfAlreadyFollowed = false) =>
  render(
    <NavigationContainer>
      <ServiceFactoryProvider>
        <WiredFollowButton
          user={{ id: uid, firstName: uid }}
          scene="settings"
          hideIfAlreadyFollowed={hideIfAlreadyFollowed}
        />
      </ServiceFactoryProvider>
    </NavigationContainer>,
  );
const press = (title: string) => fireEvent.press(screen.getByText(title));

test("a follow is shown only after the server has stored it, and also reaches the user's other windows", async () => {
  await signInAs('ann');
  const second = await openSignedIn(hub, 'ann');
  const seen: boolean[] = [];
  second
    .firestore()
    .doc('profiles/ann/followings/bo')
    .onSnapshot(({ exists }) => seen.push(exists));
  showButton();
  press('Follow');
  expect(screen.queryByText(/Follow/)).toBeNull();
  expect(documents.has('profiles/ann/followings/bo')).toBe(false);
  await screen.findByText('Following');
  expect(documents.get('userStats/bo')).toMatchObject({ followerCount: 1 });
  press('Following');
  await screen.findByText('Follow');
  expect(documents.get('userStats/bo')).toMatchObject({ followerCount: 0 });
  expect(seen).toEqual([false, true, false]);
  expect(events).toEqual(['ann follow bo in settings', 'ann unfollow bo in settings']);
});

test('a signed-out user must sign in to follow, and closing the sign-in changes nothing', async () => {
  showButton();
  mockPresentLogin.mockRejectedValueOnce(new CancelError('login ended'));
  press('Follow');
  await screen.findByText('Follow');
  expect([events, alert.mock.calls]).toEqual([[], []]);

  mockPresentLogin.mockImplementation(() => signInAs('ann'));
  press('Follow');
  await screen.findByText('Following');
  await waitFor(() => expect(events).toEqual(['ann follow bo in settings']));
});

test('pressing "Follow" and signing in keeps an existing follow', async () => {
  documents.set('profiles/ann/followings/bo', {});
  showButton();
  mockPresentLogin.mockImplementation(() => signInAs('ann'));
  press('Follow');
  await screen.findByText('Following');
  expect(documents.has('profiles/ann/followings/bo')).toBe(true);
  expect(events).toEqual([]);
});

test('a refused follow shows an alert, and the button still says "Follow"', async () => {
  await signInAs('ann');
  showButton('nobody');
  press('Follow');
  await screen.findByText('Follow');
  expect(alert.mock.calls.map(([text]) => text)).toEqual(['This user does not exist.']);
  expect(events).toEqual([]);
});

test('users are never offered to follow themselves', async () => {
  await signInAs('ann');
  const { unmount } = showButton('ann');
  expect(await screen.findByText('Following')).toBeOnTheScreen();
  unmount();
  showButton('ann', true);
  await waitFor(() => expect(screen.queryByText(/Follow/)).toBeNull());
});
