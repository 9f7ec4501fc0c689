import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Alert } from 'react-native';
import { AppContextProvider } from '@/appComponents/AppContext';
import type { RootStackParamList } from '@/components/navigation/routes';
import { CategorizedResourceType } from '@/domain/enums/users';
import { provideCloud } from '@/services/cloud';
import DebugPanel from './DebugPanel';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'made-up-id' }));

const hub = createHub();
const cloud = openClient(hub);
provideCloud(cloud);
const { accounts, documents } = hub;
const alert = jest.spyOn(Alert, 'alert');

const Stack = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
const Page = () => null;

const openPanel = async (params: RootStackParamList['debugPanel'] = {}) => {
  render(
    <Suspense>
      <AppContextProvider>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen name="home" component={Page} />
            <Stack.Screen name="debugPanel">{({ route }) => <DebugPanel {...route.params} />}</Stack.Screen>
            <Stack.Screen name="_auth" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </AppContextProvider>
    </Suspense>,
  );
  await act(async () => container.navigate('debugPanel', params));
};
const pages = () => container.getRootState()?.routes.map(({ name }) => name);
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

test('a sign-in link shows an alert if its password is wrong, or else signs the user in and opens the login page', async () => {
  accounts.put({ uid: 'ann', email: 'ann@example.test', password: 'right' });
  const link = { type: 'signIn', email: 'ann@example.test' } as const;

  await openPanel({ ...link, password: 'wrong' });
  await press('Sign in as ann@example.test');
  await waitFor(() =>
    expect(alert).toHaveBeenCalledWith(
      expect.stringMatching(/password is wrong/),
      undefined,
      expect.anything(),
      expect.anything(),
    ),
  );
  expect([cloud.auth.currentUser, pages()]).toEqual([null, ['home', 'debugPanel']]);

  await act(async () => container.setParams({ ...link, password: 'right' }));
  await press('Sign in as ann@example.test');
  await waitFor(() => expect(cloud.auth.currentUser?.uid).toBe('ann'));
  await waitFor(() => expect(pages()).toEqual(['home']));
  await waitFor(() => expect(pages()).toEqual(['home', '_auth']), { timeout: 2000 });
});

test('a sign-in link with the token "custom" lets the tester enter the token', async () => {
  await openPanel({ type: 'tokenSignIn', token: 'custom' });
  const button = () => screen.getByRole('button', { name: 'Sign in with custom token' });
  expect(button()).toBeDisabled();
  fireEvent.changeText(screen.getByPlaceholderText('Custom token string'), accounts.customToken('ben'));
  expect(button()).toBeEnabled();
  await press('Sign in with custom token');
  await waitFor(() => expect(cloud.auth.currentUser?.uid).toBe('ben'));
});

test('"Reset to new user" deletes the user\'s data and signs out, but only after a confirmation', async () => {
  await cloud.auth.signInWithCustomToken(accounts.customToken('cleo'));
  documents.set('profiles/cleo', { firstName: 'Cleo', userType: 'seller' });
  documents.set('privateProfiles/cleo', { email: 'cleo@example.test' });
  documents.set('profiles/cleo/followings/ann', {});
  documents.set('categorizedResources/1', { resourceType: CategorizedResourceType.User, userId: 'cleo' });
  documents.set('categorizedResources/2', { resourceType: CategorizedResourceType.User, userId: 'ann' });
  await openPanel();
  await screen.findByText('true');

  alert.mockClear();
  await press('Reset to new user');
  expect(documents.has('profiles/cleo')).toBe(true);
  const confirm = alert.mock.lastCall?.[2]?.find(({ text }) => text === 'Confirm');
  await act(async () => confirm?.onPress?.());
  await waitFor(() => expect(cloud.auth.currentUser).toBeNull());
  const left = ['profiles', 'privateProfiles', 'profiles/cleo/followings', 'categorizedResources'].map(
    (name) => documents.list(name).map(({ id }) => id),
  );
  expect(left).toEqual([[], [], [], ['2']]);
});
