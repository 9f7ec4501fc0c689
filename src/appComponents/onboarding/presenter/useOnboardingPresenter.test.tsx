import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import {
  type OnboardingScene,
  OnboardingStateManager,
} from '@/appComponents/onboarding/OnboardingStateManager';
import { kGuestEmailDomain } from '@/domain/profile/kGuestEmailDomain';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { sleep } from '@/services/async/sleep';
import { reportCampaignId } from '@/services/campaigns/reportCampaignId';
import { provideCloud } from '@/services/cloud';
import { clearAsyncStorageExceptDebugFlags } from '@/services/debugFlags/clearAsyncStorageExceptDebugFlags';
import { services } from '@/services/registry/services';
import type { OnboardingPresentOptions } from './OnboardingStep';
import { useOnboardingPresenter } from './useOnboardingPresenter';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'made-up-id' }));

const hub = createHub();
const { documents } = hub;
const cloud = provideCloud(openClient(hub));
const manager = OnboardingStateManager.shared;
const events: string[] = [];
AnalyticEvents.default.addEventListener((name) => events.push(name));

let scene: OnboardingScene;
let present: ReturnType<typeof useOnboardingPresenter>['present'];
const Presenter = () => {
  ({ present } = useOnboardingPresenter(scene));
  return null;
};
const Nothing = () => null;

// biome-ignore lint/suspicious/noExplicitAny: stacks with arbitrary routes
const newStack = () => createStackNavigator<any>();
const [Root, Auth, Onboarding] = [newStack(), newStack(), newStack()];
const inner = (Stack: typeof Root, first: string, names: string[]) => () => (
  <Stack.Navigator initialRouteName={first}>
    {names.map((name) => (
      <Stack.Screen key={name} name={name} component={name === 'login' ? Presenter : Nothing} />
    ))}
  </Stack.Navigator>
);
const AuthFlow = inner(Auth, 'login', ['login', 'username', 'edit', 'avatar', 'inviteCode']);
const OnboardingFlow = inner(Onboarding, 'categories', ['categories', 'followStores']);
const container = createNavigationContainerRef<Record<string, { onComplete: () => void }>>();

/** Renders the app with the presenter on the home page, or in an open sign-in. */
const open = async (presented: OnboardingScene, { inLogin = false } = {}) => {
  scene = presented;
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        <Root.Screen name="home" component={inLogin ? Nothing : Presenter} />
        <Root.Screen name="_auth" component={AuthFlow} />
        <Root.Screen name="_onboarding" component={OnboardingFlow} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  if (inLogin) await act(async () => container.navigate('_auth', undefined as never));
};
/** The names of all open pages, flow by flow. */
const pages = () =>
  container
    .getRootState()
    ?.routes.map(({ name, state }) => [name, ...(state?.routes.map((route) => route.name) ?? [])].join('/'));
const start = async (options?: OnboardingPresentOptions, uid = 'ann') => {
  let answer: boolean | undefined;
  await act(async () => {
    void present(uid, options).then((shown) => {
      answer = shown;
    });
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
  return () => answer;
};
const finishStep = () => act(async () => container.getCurrentRoute()?.params?.onComplete());

beforeEach(async () => {
  manager.reset();
  await AsyncStorage.clear();
  events.length = 0;
  for (const path of ['profiles', 'privateProfiles', 'userStats']) documents.delete(`${path}/ann`);
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee', username: 'ann', avatar: 'ann.png' });
  documents.set('privateProfiles/ann', { email: 'ann@example.com', watchPasscodeCount: 1 });
  await cloud.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
});

test('a new user goes from the sign-in through all missing onboarding steps', async () => {
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee', username: 'kvruser_12345678' });
  documents.set('privateProfiles/ann', { email: 'ann@example.com' });
  await manager.userLoggedIn(true);
  await open('account-creation', { inLogin: true });
  const onCompleted = jest.fn();
  const answer = await start({ onCompleted });
  expect(pages()).toEqual(['home', '_auth/username']);
  await finishStep();
  expect(pages()).toEqual(['home', '_auth/username/avatar']);
  await finishStep();
  expect(pages()).toEqual(['home', '_auth/username/avatar/inviteCode']);
  await act(async () => container.goBack());
  await finishStep();
  expect(pages()).toEqual(['home', '_auth/username/avatar/inviteCode']);
  await finishStep();
  expect(pages()).toEqual(['home', '_onboarding/categories']);
  await finishStep();
  expect(pages()).toEqual(['home', '_onboarding/categories/followStores']);
  expect([answer(), onCompleted.mock.calls.length, events]).toEqual([undefined, 0, []]);
  await finishStep();
  expect(pages()).toEqual(['home']);
  expect([answer(), onCompleted.mock.calls.length, events]).toEqual([true, 1, ['onboardingSignupCompleted']]);
});

const closeCard = () =>
  act(async () => container.dispatch({ ...StackActions.popToTop(), target: container.getRootState()?.key }));

test.each([
  ['the invite code page is finished', finishStep, ['home', '_onboarding/categories']],
  ['the onboarding is closed', closeCard, ['home']],
])('the campaign link of a new user is reported only once %s', async (end, leaveCode, left) => {
  const report = jest.spyOn(services.linkService, 'linksApiControllerExecuteAction').mockResolvedValue();
  report.mockClear();
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee', username: 'ann' });
  documents.set('privateProfiles/ann', { email: 'ann@example.com' });
  await manager.userLoggedIn(true);
  await open('account-creation', { inLogin: true });
  await start();
  documents.update('profiles/ann', { userType: 'normal' });
  void reportCampaignId(end);
  await finishStep();
  expect([pages(), report.mock.calls.length]).toEqual([['home', '_auth/avatar/inviteCode'], 0]);

  await leaveCode();
  await act(() => sleep(20));
  expect([pages(), report.mock.calls.length]).toEqual([left, 1]);
});

test('a guest who comments is asked for a name and a picture only once', async () => {
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
  documents.set('privateProfiles/ann', { email: `x1@${kGuestEmailDomain}` });
  await open('comment');
  const first = await start();
  expect(pages()).toEqual(['home', '_auth/edit']);
  expect((await start())()).toBe(false);
  await finishStep();
  expect(pages()).toEqual(['home', '_auth/edit/avatar']);
  await finishStep();
  expect([first(), pages()]).toEqual([true, ['home']]);

  expect((await start())()).toBe(false);
  await start({ force: true });
  expect(pages()).toEqual(['home', '_auth/edit']);
});

test('at app start, missing profile data is asked for at most once a day, even after a reload or a new sign-in', async () => {
  const nameless = { firstName: 'Ann' };
  for (const uid of ['ann', 'ben']) documents.set(`profiles/${uid}`, nameless);
  documents.set('privateProfiles/ben', { email: 'ben@example.com' });
  const asks = async (place: OnboardingScene, uid = 'ann') => {
    manager.reset();
    await cloud.auth.signInWithCustomToken(hub.accounts.customToken(uid));
    await open(place);
    await start(undefined, uid);
    const [, page] = pages() ?? [];
    if (page) await act(async () => container.goBack());
    return page;
  };
  expect(await asks('app-open')).toBe('_auth/edit');
  expect(await asks('app-open')).toBeUndefined();
  expect(await asks('app-open', 'ben')).toBe('_auth/edit');
  await clearAsyncStorageExceptDebugFlags();
  expect(await asks('app-open')).toBeUndefined();
  // A comment needs a name, because everybody sees it.
  expect(await asks('comment')).toBe('_auth/edit');
  documents.set('profiles/ann', { ...nameless, lastName: 'Lee', username: 'ann' });
  expect(await asks('comment')).toBeUndefined();

  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 60 * 60 * 1000);
  expect(await asks('app-open')).toBe('_auth/avatar');
  now.mockRestore();
});

test('a user who closes the onboarding sees no further steps, even if a request completes afterwards', async () => {
  documents.set('profiles/ann', { firstName: 'Ann' });
  await open('comment');
  const onCompleted = jest.fn();
  const answer = await start({ onCompleted });
  expect(pages()).toEqual(['home', '_auth/edit']);
  const onSaved = container.getCurrentRoute()?.params?.onComplete;
  await act(async () => container.goBack());
  // The request that saves the name only finishes after the user has closed the page.
  await act(async () => onSaved?.());
  expect([answer(), onCompleted.mock.calls.length, pages()]).toEqual([true, 0, ['home']]);
});

test('a user who closes the sign-in before the first step stays on the page beneath', async () => {
  await open('account-creation', { inLogin: true });
  const starting = start();
  await act(async () => container.goBack());
  await starting;
  expect(pages()).toEqual(['home']);
});

test('users with a complete profile see no steps, nor do existing users who lack only a picture', async () => {
  const onCompleted = jest.fn();
  await open('app-open');
  expect((await start({ onCompleted }))()).toBe(false);
  expect((await start({ onCompleted, completionBehavior: 'none' }))()).toBe(false);
  expect(onCompleted).toHaveBeenCalledTimes(1);

  // An existing user who lacks only a picture isn't asked for it, but a new user is, even in the same run of the app.
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee', username: 'ann' });
  await manager.userLoggedIn(false);
  expect((await start())()).toBe(false);
  await manager.userLoggedIn(true);
  await start();
  expect(pages()).toEqual(['home', '_auth/avatar']);

  await act(() => cloud.auth.signOut());
  manager.reset();
  expect((await start())()).toBe(false);
});
