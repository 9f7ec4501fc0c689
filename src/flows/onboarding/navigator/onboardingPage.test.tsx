import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { AppContextProvider } from '@/appComponents/AppContext';
import { OnboardingContext } from '@/appComponents/onboarding/OnboardingContext';
import type { OnboardingPhase } from '@/appComponents/onboarding/OnboardingProgress';
import { emptySignUpData } from '@/appComponents/onboarding/signUpData';
import { useOnboardingProgress } from '@/appComponents/onboarding/useOnboardingProgress';
import type { RootStackParamList } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import OnboardingPageContent from '@/flows/onboarding/OnboardingPageContent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { useOnboardingNavigation } from './useOnboardingNavigation';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'made-up-id' }));

let finish: () => void;
const mockPage = (name: string) =>
  wrapNavigatorScreen(() => {
    const { complete } = useOnboardingProgress();
    const navigation = useOnboardingNavigation();
    finish = () => complete(navigation);
    return <Text>{name}</Text>;
  });
jest.mock('./OnboardingScreens', () => ({
  get OnboardingScreens() {
    return Object.fromEntries(
      ['_gettingStarted', '_phoneNumber', '_nameInfo'].map((name) => [name, mockPage(name)]),
    );
  },
}));

provideCloud(openClient(createHub()));
const events: unknown[] = [];
AnalyticEvents.default.addEventListener((name, properties) => events.push([name, properties]));

const Stack = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
/** Navigates, then waits for the transition to end. */
const move = (run: () => void) =>
  act(async () => {
    run();
    await sleep(700);
  });
const open = async (params: RootStackParamList['onboarding'], phase: OnboardingPhase) => {
  const context = {
    authenticationRequired: true,
    initialUserId: 'ann',
    initialProgress: { version: '1.0' as const, phase },
    userData$: new BehaviorSubject(emptySignUpData),
    reset: () => {},
  };
  render(
    <AppContextProvider>
      <OnboardingContext value={context}>
        <NavigationContainer ref={container}>
          <Stack.Navigator>
            <Stack.Screen name="home">{() => <Text>home</Text>}</Stack.Screen>
            <Stack.Screen name="onboarding">
              {({ route }) => <OnboardingPageContent {...route.params} />}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </OnboardingContext>
    </AppContextProvider>,
  );
  await move(() => container.dispatch(StackActions.push('onboarding', params)));
};
const naming: OnboardingPhase = { type: 'basic-info', step: 'email', uid: 'ann' };

test('the onboarding resumes an unfinished sign-up only the first time it opens', async () => {
  await open(undefined, naming);
  screen.getByText('_nameInfo');
  expect(events).toEqual([
    [
      'newOnboardingResumed',
      { from_phase: 'basic-info', from_step: 'email', to_phase: 'basic-info', to_step: 'name-info' },
    ],
  ]);
  await move(() => container.dispatch(StackActions.replace('onboarding')));
  screen.getByText('_gettingStarted');
  expect(events).toHaveLength(1);
});

test.each(['_nameInfo', 'nonsense'])(
  'a URL that names the onboarding page %s opens the welcome page instead',
  async (name) => {
    await open({ initialRouteName: name as '_phoneNumber' }, naming);
    screen.getByText('_gettingStarted');
  },
);

test('the caller of a sign-in is notified exactly once whether it was completed or cancelled', async () => {
  const asked = { onCreated: jest.fn(), onDone: jest.fn(), onCancel: jest.fn() };
  const heard = () => Object.values(asked).map((callback) => callback.mock.calls.length);
  await open({ initialRouteName: '_phoneNumber', ...asked }, naming);
  screen.getByText('_phoneNumber');
  expect(heard()).toEqual([1, 0, 0]);
  await move(() => container.goBack());
  expect(heard()).toEqual([1, 0, 1]);

  await move(() => container.dispatch(StackActions.push('onboarding', asked)));
  act(() => finish());
  await move(() => container.goBack());
  expect(heard()).toEqual([2, 1, 1]);
});
