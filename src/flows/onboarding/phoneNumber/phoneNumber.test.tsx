import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AppContextProvider } from '@/appComponents/AppContext';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type {
  OnboardingParamList,
  PhoneNumberPageParams,
} from '@/flows/onboarding/navigator/OnboardingParamList';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { services } from '@/services/registry/services';
import { PhoneNumberPage } from './PhoneNumberPage';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'made-up-id' }));

const hub = createHub();
const cloud = provideCloud(openClient(hub));
const alert = jest.spyOn(Alert, 'alert');
const merge = jest.spyOn(services.userService, 'userApiControllerMergeAccount').mockResolvedValue(undefined);
const events: string[] = [];
AnalyticEvents.default.addEventListener((name) => events.push(name));

type Pages = OnboardingParamList & { home: undefined };
const Stack = createStackNavigator<Pages>();
const container = createNavigationContainerRef<Pages>();
const Page = () => null;
const phonePage = wrapNavigatorScreen(PhoneNumberPage);

const open = async (params: PhoneNumberPageParams = {}) => {
  events.length = 0;
  render(
    <ServiceFactoryProvider>
      <AppContextProvider>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen name="_phoneNumber" component={phonePage} initialParams={params} />
            <Stack.Screen name="_smsCode" component={Page} />
            <Stack.Screen name="_nameInfo" component={Page} />
            <Stack.Screen name="home" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </AppContextProvider>
    </ServiceFactoryProvider>,
  );
  await act(async () => {});
};
const pages = () => container.getRootState()?.routes.map(({ name }) => name);
const codeFor = (number: string) => hub.accounts.lastSmsCode(number) ?? '';

/** Enters a phone number and returns the params of the page that asks for the code. */
const sendCode = async (number: string) => {
  fireEvent.changeText(screen.getByLabelText('Phone number'), number);
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Next' })));
  await waitFor(() => expect(pages()).toEqual(['_phoneNumber', '_smsCode']));
  return container.getCurrentRoute()?.params as OnboardingParamList['_smsCode'];
};

test('a new phone number leads to the name page, and only the latest code is accepted', async () => {
  await open();
  const { onVerify, onResendCode } = await sendCode('2025550143');
  const old = codeFor('+12025550143');
  await act(() => onResendCode());
  const code = codeFor('+12025550143');
  await act(async () => {
    if (old !== code) await expect(onVerify(old)).rejects.toThrow('invalid-verification-code');
  });
  await act(() => onVerify(code));
  expect(pages()).toEqual(['_phoneNumber', '_nameInfo']);
  expect(cloud.auth.currentUser?.phoneNumber).toBe('+12025550143');
  expect(events).toContain('newOnboardingSignupAccountCreatedOnboardingStarted');
  expect(merge).not.toHaveBeenCalled();
});

test('a user with a complete profile is done after entering the code', async () => {
  hub.accounts.put({ uid: 'ann', phoneNumber: '+12025550144' });
  hub.documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
  hub.documents.set('privateProfiles/ann', { email: 'ann@example.test' });
  await open();
  const { onVerify } = await sendCode('2025550144');
  await act(() => onVerify(codeFor('+12025550144')));
  expect(pages()).toEqual(['home']);
  expect(events).toContain('newOnboardingLoginSuccess');
});

test('confirming a phone number after an Apple sign-in merges the Apple account into the number’s account', async () => {
  const credential = await cloud.auth.signInWithCustomToken(hub.accounts.customToken('with-apple'));
  const token = await credential.user.getIdToken();
  await open({ provideContinueWithCredential: () => credential, continueWithScene: 'apple' });
  expect(screen.getByText('Confirm phone number')).toBeTruthy();
  const { onVerify } = await sendCode('2025550145');
  const code = codeFor('+12025550145');
  merge.mockRejectedValueOnce(new Error('The line is down'));
  await act(() => expect(onVerify(code)).rejects.toThrow('The line is down'));
  // The same code works again, although it can be used for only one sign-in.
  await act(() => onVerify(code));
  expect(merge).toHaveBeenLastCalledWith({
    userId: cloud.auth.currentUser?.uid,
    mergeAccountDto: { token },
  });
  expect(events).not.toContain('newOnboardingLoginStarted');
  expect(events).toContain('newOnboardingLoginConnectPhoneFinished');
});

test('if the code can’t be sent, an alert appears and the page stays open', async () => {
  await open();
  jest.spyOn(cloud.auth, 'signInWithPhoneNumber').mockRejectedValueOnce({});
  fireEvent.changeText(screen.getByLabelText('Phone number'), '2025550146');
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Next' })));
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(alert.mock.lastCall?.[0]).toBe('An error occurred while signing in you. Please try again later. ');
  expect(pages()).toEqual(['_phoneNumber']);
});

test('holding down the Enter key sends only one code', async () => {
  await open();
  const send = jest.spyOn(cloud.auth, 'signInWithPhoneNumber');
  send.mockClear();
  const field = screen.getByLabelText('Phone number');
  fireEvent.changeText(field, '2025550147');
  await act(async () => {
    fireEvent(field, 'submitEditing');
    fireEvent(field, 'submitEditing');
  });
  await waitFor(() => expect(pages()).toEqual(['_phoneNumber', '_smsCode']));
  expect(send).toHaveBeenCalledTimes(1);
});
