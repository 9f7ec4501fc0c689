import AsyncStorage from '@react-native-async-storage/async-storage';
import { ShowPermission } from '@/domain/enums/shows';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { OnboardingStateManager } from './OnboardingStateManager';

const stored = () => AsyncStorage.getItem('IndependentLaunchCount');
const askForSteps = async (manager: OnboardingStateManager) => {
  await Promise.all([manager.onPreRequestOnboardingSteps(), manager.onPreRequestOnboardingSteps()]);
  return [await stored(), manager.shouldDelayForOptionalSteps()];
};
const seller = { name: 'sellerProfile', params: { sellerUrlCode: 'abc' }, path: '/s/abc' };

test('each launch since the last sign-in is counted once, except launches from a campaign link', async () => {
  const manager = new OnboardingStateManager();
  expect(await askForSteps(manager)).toEqual(['1', true]);
  expect(await askForSteps(new OnboardingStateManager())).toEqual(['2', true]);
  expect(await askForSteps(new OnboardingStateManager())).toEqual(['3', false]);

  const invited = new OnboardingStateManager();
  invited.appLaunchedWithCampaign('from-bo');
  expect(await askForSteps(invited)).toEqual(['3', true]);
  expect(await askForSteps(new OnboardingStateManager())).toEqual(['4', true]);

  await manager.userLoggedIn(true);
  expect(await askForSteps(manager)).toEqual(['0', true]);
  manager.reset();
  expect(await askForSteps(manager)).toEqual(['1', true]);
});

test('onboarding steps are postponed when they do not suit the scene or the user', () => {
  const manager = new OnboardingStateManager();
  const isDelayed = (scene: 'comment' | 'account-creation') =>
    (
      [
        ['_onboarding', 'categories'],
        ['_auth', 'avatar'],
        ['_auth', 'inviteCode'],
        ['_auth', 'edit'],
      ] as const
    ).map(([flow, screen]) => manager.shouldDelayForStep(scene, { flow, screen }));
  expect(isDelayed('comment')).toEqual([true, false, false, false]);
  expect(isDelayed('account-creation')).toEqual([false, false, false, false]);
  void manager.userLoggedIn(false);
  manager.appLaunchedWithInitialRoute({ name: 'home' });
  manager.appLaunchedWithInitialRoute(seller);
  expect(isDelayed('account-creation')).toEqual([false, true, false, false]);

  const visitor = new OnboardingStateManager();
  visitor.appLaunchedWithInitialRoute(seller);
  expect(visitor.shouldDelayForStep('account-creation', { flow: '_auth', screen: 'inviteCode' })).toBe(true);
});

test('for a user who starts on a show, the onboarding waits until the show has loaded', () => {
  const liveStream = { id: 'kiln', title: '', background: '', permission: ShowPermission.All };
  const show = (exists: boolean) =>
    ({
      type: 'liveShow',
      liveStream: exists ? { ...liveStream, primary: {} } : { id: 'kiln' },
    }) as CurrentShow;
  const manager = new OnboardingStateManager();
  const ask = jest.fn();
  manager.ready(ask);
  manager.statsigReadyForUserWithProfile(true);
  manager.showCaseLoaded(show(true)); // too early: nobody waits for a show yet
  manager.appLaunchedWithInitialRoute({ name: 'showcase' });
  manager.showCaseLoaded(show(false));
  expect(ask).not.toHaveBeenCalled();
  manager.showCaseLoaded(show(true));
  manager.showCaseLoaded(show(true));
  expect(ask).toHaveBeenCalledTimes(1);
});

test('requested and presented onboarding scenes are remembered until the user signs out', () => {
  const manager = new OnboardingStateManager();
  const trace = () => [
    manager.isOnboardingFlowRequested('session', 'comment'),
    manager.hasOnboardingFlowPresented('session', 'comment'),
  ];
  manager.onboardingFlowRequested('session', 'comment');
  expect(trace()).toEqual([true, false]);
  manager.onboardingFlowPresented('session', 'comment');
  manager.onboardingFlowSkipped('session', 'comment');
  expect(trace()).toEqual([false, true]);
  manager.reset();
  expect(trace()).toEqual([undefined, undefined]);
});
