import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { type PropsWithChildren, useEffect } from 'react';
import { Alert } from 'react-native';
import { loginPresentationSuppressed$ } from '@/appComponents/login/loginPresentationSuppressed$';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { SellerOnboardingContextProvider } from '@/appComponents/sellerOnboarding/SellerOnboardingContext';
import { SellerOnboardingInitializer } from '@/appComponents/sellerOnboarding/SellerOnboardingInitializer';
import { AppModalProvider } from '@/components/modals/AppModalProvider';
import type { RootStackParamList } from '@/components/navigation/routes';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { savedCampaignId$ } from '@/services/campaigns/savedCampaignId$';
import { provideCloud } from '@/services/cloud';
import { setInitialPath, updateInitialUrl } from '@/services/linking/initialUrlState';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { Timestamp } from '@/wire/values';
import { MainWatchers } from './MainWatchers';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.useFakeTimers();
// The sign-in's route has callbacks in its params, and React Navigation warns about that.
jest.spyOn(console, 'warn').mockImplementation();

const hub = createHub();
const { documents, accounts } = hub;
const client = provideCloud(openClient(hub));
routeFetchToHub(hub);
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const Root = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
const front = () => container.getCurrentRoute()?.name;
const SignIn = ({ route: { params } }: StackScreenProps<RootStackParamList, 'onboarding'>) => {
  useEffect(() => {
    params?.onCreated?.();
    return params?.onCancel;
  }, [params]);
  return null;
};
const Nothing = () => null;
const WithCheckList = ({ children }: PropsWithChildren) => (
  <SellerOnboardingContextProvider>
    <SellerOnboardingInitializer />
    {children}
  </SellerOnboardingContextProvider>
);
const openApp = async () => {
  render(
    <ServiceFactoryProvider>
      <NavigationContainer ref={container}>
        <Root.Navigator screenOptions={{ animation: 'none' }}>
          <Root.Screen name="home">
            {() => (
              <AppModalProvider>
                <MainWatchers />
              </AppModalProvider>
            )}
          </Root.Screen>
          <Root.Screen name="onboarding" component={SignIn} />
          <Root.Screen name="showcase" component={Nothing} />
          <Root.Screen name="becomeASeller" component={Nothing} />
          <Root.Screen name="_auth" component={Nothing} />
          <Root.Screen name="_sellerOnboarding" component={Nothing} />
          <Root.Screen name="debugPanel" component={Nothing} />
          <Root.Screen name="_referralGiftingClaimGift" component={Nothing} />
        </Root.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>,
    { wrapper: WithCheckList },
  );
  await wait(50);
};
const decline = () => act(async () => container.goBack());

afterEach(async () => {
  await act(() => client.auth.signOut());
  loginPresentationSuppressed$.next(false);
  OnboardingStateManager.shared.reset();
});

describe('the reminder to sign in', () => {
  const events: string[] = [];
  AnalyticEvents.default.addEventListener((name) => events.push(name));
  const remindEvery = (initial: number, interval: number, max?: number) =>
    documents.set('config/public_config', {
      auth: {
        initial_login_remind_delay: initial,
        recurrent_login_remind_interval: interval,
        login_remind_max_count: max,
      },
    });

  test('appears after a delay, returns after being declined, and stops at its maximum count', async () => {
    setInitialPath('/?c=link');
    remindEvery(3000, 9000, 2);
    await openApp();
    await wait(2800);
    expect(front()).toBe('home');
    await wait(300);
    expect(front()).toBe('onboarding');
    await decline();
    await wait(8800);
    expect(front()).toBe('home');
    await wait(300);
    expect(front()).toBe('onboarding');
    await decline();
    await wait(60_000);
    expect(front()).toBe('home');
    expect(events).toHaveLength(2);
  });

  test('restarts its delay after a page that suppresses it, and stops once the user has signed in', async () => {
    remindEvery(3000, 9000);
    await openApp();
    await wait(2000);
    act(() => loginPresentationSuppressed$.next(true));
    await wait(20_000);
    act(() => loginPresentationSuppressed$.next(false));
    await wait(2900);
    expect(front()).toBe('home');
    await wait(200);
    expect(front()).toBe('onboarding');
    await decline();

    documents.set('profiles/ann', { firstName: 'Ann', userType: 'normal' });
    accounts.put({ uid: 'ann' });
    await act(() => client.auth.signInWithCustomToken(accounts.customToken('ann')));
    await wait(60_000);
    expect(front()).toBe('home');
  });

  test.each([
    ['/discovery', undefined],
    ['/', false],
  ])(
    'never appears if the app was opened at %s and `login_remind_enabled` is %s',
    async (path, login_remind_enabled) => {
      setInitialPath(path);
      documents.set('config/public_config', {
        auth: { login_remind_enabled, initial_login_remind_delay: 0 },
      });
      await openApp();
      await wait(60_000);
      expect(front()).toBe('home');
    },
  );
});

test('a user without a profile picture is asked for one once, after a while on the main page', async () => {
  setInitialPath('/discovery');
  accounts.put({ uid: 'cleo' });
  documents.set('profiles/cleo', {
    firstName: 'Cleo',
    lastName: 'Ray',
    username: 'cleo',
    userType: 'normal',
  });
  documents.set('privateProfiles/cleo', { email: 'cleo@example.com' });
  await act(() => client.auth.signInWithCustomToken(accounts.customToken('cleo')));
  act(() => loginPresentationSuppressed$.next(true));
  await openApp();
  OnboardingStateManager.shared.appLaunchedWithInitialRoute({ name: 'home' });
  OnboardingStateManager.shared.statsigReadyForUserWithProfile(true);
  await wait(10_000);
  expect(front()).toBe('home');
  act(() => loginPresentationSuppressed$.next(false));
  // Another page that suppresses the question opens before the delay is over.
  await wait(2000);
  act(() => loginPresentationSuppressed$.next(true));
  await wait(10_000);
  expect(front()).toBe('home');
  act(() => loginPresentationSuppressed$.next(false));
  // The same with a page whose code is still loading, so that it can't suppress anything yet.
  await wait(2000);
  act(() => container.navigate('becomeASeller'));
  await wait(10_000);
  expect(front()).toBe('becomeASeller');
  act(() => container.goBack());
  await wait(2900);
  expect(front()).toBe('home');
  await wait(300);
  expect(container.getCurrentRoute()).toMatchObject({ name: '_auth', params: { screen: 'avatar' } });
  await decline();
  await wait(60_000);
  expect(front()).toBe('home');
});

test('a link opens before the profile of the signed-in user has arrived', async () => {
  accounts.put({ uid: 'eve' });
  await act(() => client.auth.signInWithCustomToken(accounts.customToken('eve')));
  client.transport.cut();
  updateInitialUrl('kestrix://debugPanel');
  await openApp();
  await wait(2000);
  expect(front()).toBe('debugPanel');
  await act(async () => client.transport.mend());
});

describe('the checklist of a new seller', () => {
  const signInSeller = async (uid: string) => {
    setInitialPath('/discovery');
    documents.set('config/public_config', { enable_seller_onboarding: true });
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, {
      firstName: 'Dot',
      lastName: 'Ray',
      username: uid,
      userType: 'seller',
    });
    documents.set(`privateProfiles/${uid}`, { email: 'dot@example.com' });
    documents.set(`readonlyProfiles/${uid}`, { features: {} });
    documents.set(`stores/${uid}`, { name: 'Dots' });
    await act(() => client.auth.signInWithCustomToken(accounts.customToken(uid)));
    await openApp();
    OnboardingStateManager.shared.appLaunchedWithInitialRoute({ name: 'home' });
    act(() => OnboardingStateManager.shared.statsigReadyForUserWithProfile(true));
  };

  test('opens when the main page is in front, and delays the request for missing profile data until completed', async () => {
    await signInSeller('dot');
    // In the phone app, a link that came in before the sign-in opens only now.
    await wait(1000);
    act(() => container.navigate('showcase', { urlCode: 'x' }));
    await wait(10_000);
    expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['home', 'showcase']);
    act(() => container.goBack());
    await wait(2000);
    expect(front()).toBe('_sellerOnboarding');
    await decline();
    await wait(10_000);
    expect(front()).toBe('home');

    // Without an open checklist, sellers are asked for missing profile data like everybody else.
    await act(async () => documents.update('privateProfiles/dot', { sellerOnboardingCompleted: true }));
    await wait(4000);
    expect(front()).toBe('_auth');
  });

  test('does not reopen after the seller has just closed it', async () => {
    await signInSeller('eve');
    // As the notification about the approved application does.
    act(() => container.navigate('_sellerOnboarding', {}));
    await wait(10_000);
    await decline();
    await wait(10_000);
    expect(front()).toBe('home');
  });
});

describe('the gift link of an earlier visit', () => {
  const now = Timestamp.now();
  const longAgo = Timestamp.fromMillis(0);
  const shareTarget = { type: 'REFERRAL_GIFTING', referralGiftId: 'tea' };
  beforeEach(() => {
    setInitialPath('/discovery');
    documents.set('profiles/ada', { firstName: 'Ada', userType: 'normal' });
    documents.set('referralGifts/tea', { storeId: 'ines', listingId: 'tea', listing: {}, active: true });
    documents.set('links/GIFT', { type: 'REFERRAL_GIFTING', userId: 'ada', shareTarget });
    savedCampaignId$.next('GIFT');
  });
  const signIn = async (uid: string) => {
    accounts.put({ uid });
    await act(() => client.auth.signInWithCustomToken(accounts.customToken(uid)));
    await wait(50);
  };

  test('sets the referrer of a new user, and opens the gift once, when the main page is in front', async () => {
    await openApp();
    act(() => container.navigate('showcase', { urlCode: 'x' }));
    await signIn('fay');
    expect(documents.get('userStats/fay')).toBeUndefined();
    documents.set('profiles/fay', { firstName: 'Fay', userType: 'normal', createdAt: now });
    await wait(50);
    expect(documents.get('userStats/fay')).toMatchObject({ referrerUserId: 'ada' });
    expect(front()).toBe('showcase');
    act(() => container.goBack());
    await wait(50);
    expect(front()).toBe('_referralGiftingClaimGift');
    act(() => container.goBack());
    await wait(2000);
    expect([front(), savedCampaignId$.value]).toEqual(['home', null]);
  });

  test('does not open an earlier gift that has expired', async () => {
    documents.set('profiles/gus', { firstName: 'Gus', userType: 'normal', createdAt: longAgo });
    documents.set('sentReferralGifts/old', { receiverId: 'gus', received: false, expiredAt: longAgo });
    await openApp();
    await signIn('gus');
    await wait(2000);
    expect([front(), savedCampaignId$.value]).toEqual(['home', null]);
  });
});

describe('a host whose show is still running', () => {
  const signInHost = async (uid: string, showId = `of-${uid}`) => {
    setInitialPath('/discovery');
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: 'Bo', userType: 'seller' });
    const status = { initialized: true, finished: false, aborted: false };
    documents.set(`liveStreams/${showId}`, {
      title: 'Hats',
      permission: 'all',
      primary: { userId: uid, status },
    });
    await act(() => client.auth.signInWithCustomToken(accounts.customToken(uid)));
    await wait(50);
  };
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const press = async (label: string) => {
    const buttons = alert.mock.lastCall?.[2];
    await act(async () => buttons?.find(({ text }) => text === label)?.onPress?.());
    await wait(50);
  };
  beforeEach(() => alert.mockClear());

  test('can resume it', async () => {
    // A show that was prepared and never started. Its id comes first, but the running show must be offered.
    documents.set('liveStreams/a-room', {
      title: 'Never begun',
      permission: 'all',
      primary: { userId: 'bo', status: { initialized: false, finished: false, aborted: false } },
    });
    await openApp();
    await signInHost('bo');
    expect(alert.mock.calls.map(([title, text]) => [title, text])).toEqual([['Hats', 'Resume streaming?']]);
    await press('Resume');
    expect(container.getCurrentRoute()).toMatchObject({
      name: 'showcase',
      params: { urlCode: 'live_show_of-bo' },
    });
  });

  test('sees an alert if it can’t be ended', async () => {
    await openApp();
    await signInHost('cy');
    await press('Delete');
    documents.update('liveStreams/of-cy', { 'primary.userId': 'somebody else' });
    await press('Confirm');
    expect(alert.mock.lastCall?.[0]).toBe('Only the host can end this show.');
  });

  test('is asked once per show whether to resume it, even if the main page is opened again', async () => {
    await openApp();
    await signInHost('eli');
    act(() => container.reset({ routes: [{ name: 'home' }] }));
    await wait(50);
    expect(alert).toHaveBeenCalledTimes(1);

    await act(() => client.auth.signOut());
    documents.delete('liveStreams/of-eli');
    await signInHost('eli', 'next');
    expect(alert).toHaveBeenCalledTimes(2);
  });

  test('is not asked whether to resume it while another page is in front', async () => {
    await openApp();
    act(() => container.navigate('showcase', { urlCode: 'x' }));
    await signInHost('dee');
    expect(alert).not.toHaveBeenCalled();
  });
});
