import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AppContextProvider } from '@/appComponents/AppContext';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { OnboardingParamList } from '@/flows/onboarding/navigator/OnboardingParamList';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { Timestamp } from '@/wire/values';
import { PhoneNumberPage } from './PhoneNumberPage';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'made-up-id' }));
const mockAskFacebook = jest.fn();
jest.mock('@/services/signIn/openFacebookSignIn', () => ({ openFacebookSignIn: () => mockAskFacebook() }));

const hub = createHub();
const { documents } = hub;
const cloud = provideCloud(openClient(hub));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const loggedIn = jest.spyOn(OnboardingStateManager.shared, 'userLoggedIn');
const events: string[] = [];
AnalyticEvents.default.addEventListener((name) => events.push(name));
const nora = { id: 'nora', email: 'nora@example.com', displayName: 'Nora Quist' };

type Pages = OnboardingParamList & { home: undefined };
const Stack = createStackNavigator<Pages>();
const container = createNavigationContainerRef<Pages>();
const Page = () => null;
const phonePage = wrapNavigatorScreen(PhoneNumberPage);

beforeEach(async () => {
  jest.clearAllMocks();
  mockAskFacebook.mockImplementation(async () => hub.accounts.providerProofs.issue('facebook.com', nora));
  render(
    <ServiceFactoryProvider>
      <AppContextProvider>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen name="_phoneNumber" component={phonePage} />
            <Stack.Screen name="_nameInfo" component={Page} />
            <Stack.Screen name="home" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </AppContextProvider>
    </ServiceFactoryProvider>,
  );
  await screen.findByText('Or continue with:');
  events.length = 0;
});
const pages = () => container.getRootState()?.routes.map(({ name }) => name);
const pressFacebook = () => act(() => fireEvent.press(screen.getByLabelText('Log in with Facebook')));

test('a user who cancels the Facebook login stays on the page, without an alert', async () => {
  mockAskFacebook.mockResolvedValue(undefined);
  await pressFacebook();
  expect([pages(), events]).toEqual([['_phoneNumber'], ['newOnboardingLoginStarted']]);
  expect(alert).not.toHaveBeenCalled();
});

test('after a Facebook login, a new user is asked for a name, and one with a complete profile is done', async () => {
  await pressFacebook();
  await waitFor(() => expect(pages()).toEqual(['_phoneNumber', '_nameInfo']));
  expect(events).toEqual(['newOnboardingLoginStarted', 'newOnboardingSignupAccountCreatedOnboardingStarted']);
  expect(loggedIn.mock.calls).toEqual([[true]]);

  const uid = cloud.auth.currentUser?.uid;
  documents.set(`profiles/${uid}`, { firstName: 'Nora', lastName: 'Quist', createdAt: Timestamp.now() });
  documents.set(`privateProfiles/${uid}`, { email: nora.email });
  act(() => container.goBack());
  await pressFacebook();
  await waitFor(() => expect(pages()).toEqual(['home']));
  expect(events.at(-1)).toBe('newOnboardingLoginSuccess');
  expect(loggedIn.mock.lastCall).toEqual([false]);
});

test('an account that was created after the configured date must confirm a phone number first', async () => {
  documents.set('config/public_config', {
    force_merge_account_for_signup_after: Timestamp.fromMillis(Date.now() - 60_000),
  });
  await pressFacebook();
  await screen.findByText('Confirm phone number');
  screen.getByText('Or try different:');
  expect(events).toContain('newOnboardingLoginConnectPhoneStarted');
  expect(loggedIn).not.toHaveBeenCalled();
  expect(screen.getAllByLabelText('Sign in with Apple')).toHaveLength(1);
  expect(screen.queryByLabelText('Log in with Facebook')).toBeNull();
});
