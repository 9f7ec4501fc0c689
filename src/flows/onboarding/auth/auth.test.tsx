import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { connectPhoneNumber } from '@/appComponents/onboarding/presenter/connectPhoneNumber';
import type { RootStackParamList } from '@/components/navigation/routes';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { services } from '@/services/registry/services';
import { recognisedCode$ } from '@/services/signIn/recognisedCode$';
import { Timestamp } from '@/wire/values';
import AuthFlowPageContent from './AuthFlowPageContent';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'made-up-id' }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const mockAskFacebook = jest.fn();
jest.mock('@/services/signIn/openFacebookSignIn', () => ({ openFacebookSignIn: () => mockAskFacebook() }));
// React Navigation warns about callbacks in route params.
jest.spyOn(console, 'warn').mockImplementation();
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents, accounts } = hub;
const { auth } = provideCloud(openClient(hub));
routeFetchToHub(hub);
const FLAG = 'live.kestrix.connectPhoneNumber.inProgress';

const Root = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
const asked = { onCreated: jest.fn(), onClosed: jest.fn(), onFinish: jest.fn() };
const heard = () => Object.values(asked).map((callback) => callback.mock.calls.length);
const openCard = async (screenName: string, params = {}) => {
  render(
    <ServiceFactoryProvider>
      <NavigationContainer ref={container}>
        <Root.Navigator screenOptions={{ animation: 'none' }}>
          <Root.Screen name="home">{() => null}</Root.Screen>
          <Root.Screen name="_auth">{({ route }) => <AuthFlowPageContent {...route.params} />}</Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>,
  );
  const { onFinish, ...callbacks } = asked;
  await act(async () =>
    container.navigate('_auth', { ...callbacks, screen: screenName, params: { onFinish, ...params } }),
  );
};
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const codeFor = (number: string) => accounts.lastSmsCode(number) ?? '';

const complete = (uid: string) => {
  documents.set(`profiles/${uid}`, {
    firstName: 'Ann',
    lastName: 'Lee',
    username: 'ann',
    avatar: 'ann.png',
    createdAt: Timestamp.now(),
  });
  documents.set(`privateProfiles/${uid}`, { email: 'ann@example.com', watchPasscodeCount: 1 });
  documents.set(`userStats/${uid}`, { followingCount: 5 });
  for (const categoryId of ['tea', 'bags', 'toys'])
    documents.set(`categorizedResources/${uid}-${categoryId}`, {
      resourceType: 'USER',
      userId: uid,
      categoryId,
      category: {},
    });
};

beforeEach(() => {
  jest.clearAllMocks();
  OnboardingStateManager.shared.reset();
});
afterEach(() => act(() => auth.signOut()));

test('a guest can log in to a complete account, and the login closes without further steps', async () => {
  accounts.put({ uid: 'guest', claims: { isGuest: true } });
  await auth.signInWithCustomToken(accounts.customToken('guest'));
  accounts.put({ uid: 'ann', phoneNumber: '+12025550144' });
  complete('ann');
  await openCard('login');
  await screen.findByText('Log in or sign up');
  expect(heard()).toEqual([1, 0, 0]);

  await type('Phone number', '202555014');
  expect(screen.getByRole('button', { name: 'Log in with phone number' })).toBeDisabled();
  await type('Phone number', '2025550144');
  await press('Log in with phone number');
  await screen.findByText('We sent you a code!');
  await type('Code', codeFor('+12025550144'));
  await waitFor(() => expect(heard()).toEqual([1, 1, 1]), { timeout: 4000 });
  expect(container.getCurrentRoute()?.name).toBe('home');
});

/** Signs in with Facebook, and goes on to the page that asks for the code of a phone number. */
const connectPhone = async (id: string, phoneNumber: string) => {
  documents.set('config/public_config', {
    force_merge_account_for_signup_after: Timestamp.fromMillis(Date.now() - 60_000),
  });
  const person = { id, email: `${id}@example.com`, displayName: 'Nora Quist' };
  accounts.put({ uid: id, ...person, providers: { 'facebook.com': id } });
  complete(id);
  mockAskFacebook.mockImplementation(async () => accounts.providerProofs.issue('facebook.com', person));
  await openCard('login', { skipOnboarding: true });
  await screen.findByText('Log in or sign up');
  await act(async () => fireEvent.press(screen.getByLabelText('Log in with Facebook')));
  await screen.findByText('Confirm Phone Number');
  await type('Phone number', phoneNumber);
  await press('Next');
  await screen.findByText('We sent you a code');
};

test('a Facebook account is merged into the account of its phone number, also if each step fails once', async () => {
  const merge = jest.spyOn(services.userService, 'userApiControllerMergeAccount');
  merge.mockRejectedValueOnce(new Error('The line is down'));
  await connectPhone('nora', '2025550145');
  expect(await AsyncStorage.getItem(FLAG)).toBe('true');
  const code = codeFor('+12025550145');
  await type('Code', code === '123456' ? '654321' : '123456');
  await press('Confirm');
  await waitFor(() => expect(screen.getByLabelText('Code').props.value).toBe(''));
  alert.mockClear();
  await type('Code', code);
  await press('Confirm');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(alert.mock.lastCall?.[0]).toBe('The line is down');
  expect([await AsyncStorage.getItem(FLAG), asked.onFinish.mock.calls.length]).toEqual(['true', 0]);

  const offline = new Error('The line is down again');
  if (auth.currentUser) jest.spyOn(auth.currentUser, 'updateProfile').mockRejectedValueOnce(offline);
  await press('Confirm');
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe(offline.message));
  await press('Confirm');
  await waitFor(() => expect(heard()).toEqual([1, 1, 1]), { timeout: 4000 });
  expect(auth.currentUser).toMatchObject({ phoneNumber: '+12025550145', displayName: 'Nora Quist' });
  expect(documents.get(`profiles/${auth.currentUser?.uid}`)).toMatchObject({ username: 'ann' });
  expect(await AsyncStorage.getItem(FLAG)).toBeNull();
});

test('a code that the phone recognises automatically confirms the number without a press', async () => {
  await connectPhone('mona', '2025550146');
  await act(async () => recognisedCode$.next(codeFor('+12025550146')));
  await waitFor(() => expect(heard()).toEqual([1, 1, 1]), { timeout: 4000 });
  expect(auth.currentUser?.phoneNumber).toBe('+12025550146');
});

test.each([
  ['another account', 'zoe', 'bea', '2025550147'],
  ['the same account, which now has a number', 'kim', 'kim', '2025550148'],
])('a user who goes back from the phone number can sign in with %s', async (_, before, uid, number) => {
  await connectPhone(before, '2025550149');
  await act(async () => container.goBack());
  accounts.put({ uid, phoneNumber: `+1${number}` });
  complete(uid);
  await type('Phone number', number);
  await press('Log in with phone number');
  await screen.findByText('We sent you a code!');
  await type('Code', codeFor(`+1${number}`));
  await waitFor(() => expect(heard()).toEqual([1, 1, 1]), { timeout: 4000 });
});

test('a user whose request after the sign-in fails can sign in again', async () => {
  jest.spyOn(connectPhoneNumber, 'resolver').mockRejectedValueOnce(new Error('The line is down'));
  const person = { id: 'lou', email: 'lou@example.com', displayName: 'Lou Reed' };
  accounts.put({ uid: 'lou', ...person, phoneNumber: '+12025550150', providers: { 'facebook.com': 'lou' } });
  complete('lou');
  mockAskFacebook.mockImplementation(async () => {
    await sleep(100);
    return accounts.providerProofs.issue('facebook.com', person);
  });
  await openCard('login');
  fireEvent.press(screen.getByLabelText('Log in with Facebook'));
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe('The line is down'));
  fireEvent.press(screen.getByLabelText('Log in with Facebook'));
  await waitFor(() => expect(heard()).toEqual([1, 1, 1]), { timeout: 4000 });
});

test('an invite code is converted to upper case, and the step can be skipped after a refusal', async () => {
  documents.set('stores/bo', { sellerPasscode: 'AB12CD' });
  accounts.put({ uid: 'ann' });
  await auth.signInWithCustomToken(accounts.customToken('ann'));
  const onComplete = jest.fn();
  await openCard('inviteCode', { onComplete });
  await type('Invite code', 'ab12c');
  expect(screen.getByRole('button', { name: 'Enter' })).toBeDisabled();
  await type('Invite code', 'ab12cx');
  expect(screen.getByDisplayValue('AB12CX')).toBeTruthy();
  await press('Enter');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect([
    onComplete.mock.calls.length,
    OnboardingStateManager.shared.matchesCriteriaForDelayOptionals(),
  ]).toEqual([0, false]);
  await press('Skip');
  expect(onComplete).toHaveBeenCalledTimes(1);
});

test('the name page is prefilled from the profile and the account, and does not require a first name', async () => {
  accounts.put({ uid: 'cleo', displayName: 'Cleo Ray Adams', email: 'cleo@example.com' });
  await auth.signInWithCustomToken(accounts.customToken('cleo'));
  documents.set('profiles/cleo', { lastName: 'Raymond', username: 'cleo_r' });
  await openCard('edit');
  await screen.findByDisplayValue('cleo_r');
  for (const text of ['Cleo', 'Raymond', 'cleo@example.com'])
    expect(screen.getByDisplayValue(text)).toBeTruthy();
  await type('First name *', '');
  expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled();
  await type('Email address *', ' cleo@ray.example ');
  expect(screen.getByDisplayValue('cleo@ray.example')).toBeTruthy();
});
