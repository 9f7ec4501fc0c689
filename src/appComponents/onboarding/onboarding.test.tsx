import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  createNavigationContainerRef,
  type NavigationAction,
  NavigationContainer,
  StackActions,
  useRoute,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { AppContextProvider, useAppContext } from '@/appComponents/AppContext';
import type { RootNavigation } from '@/components/navigation/routes';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { OnboardingContextProvider } from './OnboardingContextProvider';
import type { OnboardingPhase } from './OnboardingProgress';
import { updateOnboardingProgress } from './onboardingProgress$';
import { useBeginOnboardingPhase } from './useBeginOnboardingPhase';
import { useOnboardingContext } from './useOnboardingContext';
import { useOnboardingProgress } from './useOnboardingProgress';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'made-up-id' }));

const hub = createHub();
const cloud = provideCloud(openClient(hub));
const signIn = (uid: string) => act(() => cloud.auth.signInWithCustomToken(hub.accounts.customToken(uid)));
const stored = async () =>
  JSON.parse((await AsyncStorage.getItem('live.kestrix.app.onboarding.v2.progress')) ?? 'null')?.phase ??
  null;
const settle = () => act(() => sleep(30));

const typing: OnboardingPhase = { type: 'auth', step: 'sms-code-verify' };
const naming: OnboardingPhase = { type: 'basic-info', step: 'email', uid: 'ann' };
const posing: OnboardingPhase = { type: 'extra-info', step: 'avatar', uid: 'ann' };

const launch = async (phase: OnboardingPhase | null) => {
  await settle();
  updateOnboardingProgress(phase);
  const view = renderHook(useOnboardingContext, {
    wrapper: ({ children }) => (
      <Suspense>
        <OnboardingContextProvider>{children}</OnboardingContextProvider>
      </Suspense>
    ),
  });
  await waitFor(() => expect(view.result.current).toBeTruthy());
  return view;
};

test('the next launch continues an unfinished sign-up', async () => {
  const events: unknown[] = [];
  AnalyticEvents.default.addEventListener((name, properties) => events.push([name, properties]));
  const signedOut = await launch(typing);
  expect(signedOut.result.current).toMatchObject({
    authenticationRequired: true,
    initialUserId: undefined,
    initialProgress: { phase: typing },
  });

  await signIn('ann');
  const half = await launch(naming);
  expect(half.result.current).toMatchObject({ initialUserId: 'ann', initialProgress: { phase: naming } });
  expect(await stored()).toEqual(naming);
  expect(events).toEqual([]);

  const almost = await launch(posing);
  expect(almost.result.current.initialProgress).toMatchObject({ phase: posing });
  await settle();
  expect(await stored()).toBeNull();
  expect(events).toEqual([['newOnboardingSignupCompleted', { type: 'resumed' }]]);

  almost.result.current.userData$.next({ firstName: 'Ann', lastName: '', email: '', username: '' });
  await act(() => cloud.auth.signOut());
  act(() => almost.result.current.reset());
  expect(almost.result.current).toMatchObject({ initialUserId: undefined, initialProgress: null });
  expect(almost.result.current.userData$.value.firstName).toBe('');
});

test('a user known to have no profile is signed out and starts again, but stays signed in while that is unknown', async () => {
  await signIn('bea');
  await launch(null);
  expect(cloud.auth.currentUser?.uid).toBe('bea');

  await userProfileDoc('bea').get();
  const { result } = await launch(null);
  expect(cloud.auth.currentUser).toBeNull();
  expect(result.current).toMatchObject({ initialUserId: 'bea', initialProgress: null });
});

const phases: Record<string, OnboardingPhase> = { _nameInfo: naming, _avatar: posing };
const Stack = createStackNavigator();
const container = createNavigationContainerRef<Record<string, undefined>>();
let appContext: ReturnType<typeof useAppContext>;
let complete: ReturnType<typeof useOnboardingProgress>['complete'];

const Page = () => {
  const { name } = useRoute();
  useBeginOnboardingPhase(phases[name] ?? typing);
  return null;
};
const Home = () => {
  appContext = useAppContext();
  complete = useOnboardingProgress().complete;
  return null;
};

test('the open onboarding page is stored as the progress, also after going back, and is cleared at the end', async () => {
  updateOnboardingProgress(null);
  render(
    <AppContextProvider>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="start" component={Home} />
          <Stack.Screen name="_nameInfo" component={Page} />
          <Stack.Screen name="_avatar" component={Page} />
          <Stack.Screen name="home" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppContextProvider>,
  );
  const go = async (action: NavigationAction) => {
    await act(async () => container.dispatch(action));
    await settle();
    return stored();
  };
  expect(await go(StackActions.push('_nameInfo'))).toEqual(naming);
  expect(await go(StackActions.push('_avatar'))).toEqual(posing);
  expect(await go(StackActions.pop())).toEqual(naming);
  expect(await go(StackActions.replace('_avatar'))).toEqual(posing);

  const navigation = container as unknown as RootNavigation;
  const onDone = jest.fn();
  appContext.onboardingCompletionHandler.current = onDone;
  act(() => complete(navigation));
  expect(onDone).toHaveBeenCalledWith(navigation);
  await settle();
  expect([
    await stored(),
    await AsyncStorage.getItem('live.kestrix.app.onboarding.v2.has_completion'),
  ]).toEqual([null, 'true']);
  expect(appContext.onboardingCompletionHandler.current).toBeUndefined();
});
