import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Dimensions } from 'react-native';
import type { RootNavigation, RootStackParamList } from '@/components/navigation/routes';
import { provideCloud } from '@/services/cloud';
import { useEnsureLogin } from './useEnsureLogin';
import { usePresentLogin } from './usePresentLogin';
import { useSuppressLoginPresentation } from './useSuppressLoginPresentation';

jest.useFakeTimers();
// Silences React Navigation's warnings about callbacks in route parameters.
jest.spyOn(console, 'warn').mockImplementation();

const Root = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
const pages = () => container.getRootState()?.routes.map(({ name }) => name);

const Nothing = () => null;
const hooks = {} as {
  follow: ReturnType<typeof usePresentLogin>;
  bid: ReturnType<typeof usePresentLogin>;
  ensure: ReturnType<typeof useEnsureLogin>;
};
const Show = () => {
  hooks.follow = usePresentLogin({ title: 'Follow Bo' });
  hooks.bid = usePresentLogin();
  hooks.ensure = useEnsureLogin();
  return null;
};
const Listing = () => {
  useSuppressLoginPresentation('listing detail page');
  return null;
};

/** Completes the open sign-in. Both mocked flows report it as the real ones do. */
let signIn = () => {};
const Onboarding = ({
  route: { params },
  navigation,
}: StackScreenProps<RootStackParamList, 'onboarding'>) => {
  useEffect(() => {
    let isDone = false;
    signIn = () => {
      isDone = true;
      params?.onDone?.(navigation as unknown as RootNavigation);
    };
    params?.onCreated?.();
    return () => void (isDone || params?.onCancel?.());
  }, [params, navigation]);
  return null;
};
const Auth = ({ route: { params }, navigation }: StackScreenProps<RootStackParamList, '_auth'>) => {
  useEffect(() => {
    signIn = () => {
      (params?.params as { onFinish?: () => void } | undefined)?.onFinish?.();
      navigation.goBack();
    };
    params?.onCreated?.();
    return params?.onClosed;
  }, [params, navigation]);
  return null;
};

const hub = createHub();
const cloud = provideCloud(openClient(hub));

const [phone, wide] = [390, 1440];
const openShow = (width: number) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator screenOptions={{ animation: 'none' }}>
        <Root.Screen name="home" component={Nothing} />
        <Root.Screen name="showcase" component={Show} />
        <Root.Screen name="storeListingDetail" component={Listing} />
        <Root.Screen name="onboarding" component={Onboarding} />
        <Root.Screen name="_auth" component={Auth} />
        <Root.Screen name="_onboarding" component={Nothing} />
        <Root.Screen name="debugPanel" component={Nothing} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  act(() => container.navigate('showcase', { urlCode: 'bo' }));
};
/** Records how a presentation ends; `end` is "open" until then. */
const watch = (presentation: Promise<unknown>) => {
  const seen = { end: 'open' };
  presentation.then(
    () => {
      seen.end = 'signed in';
    },
    (failure) => {
      seen.end = `${failure.name}: ${failure.message}`;
    },
  );
  return seen;
};
const press = async (...presentations: (() => Promise<unknown>)[]) => {
  const seen: { end: string }[] = [];
  await act(async () => {
    for (const present of presentations) seen.push(watch(present()));
  });
  return () => seen.map(({ end }) => end).join(', ');
};

test.each([
  [phone, 'onboarding', { initialRouteName: '_phoneNumber' }],
  [wide, '_auth', { screen: 'login', params: { title: 'Follow Bo' } }],
] as const)(
  'in a window of width %i, the sign-in opens as "%s", and only one at a time',
  async (width, route, params) => {
    openShow(width);
    const first = await press(() => hooks.follow());
    expect(pages()).toEqual(['home', 'showcase', route]);
    expect(container.getCurrentRoute()?.params).toMatchObject(params);
    const meanwhile = await press(() => hooks.bid());
    expect(meanwhile()).toBe('CancelError: presentation rejected because login screen already presented');
    await act(async () => container.goBack());
    expect([first(), pages()]).toEqual(['CancelError: login ended', ['home', 'showcase']]);

    const second = await press(() => hooks.bid());
    await act(async () => signIn());
    expect([second(), pages()]).toEqual(['signed in', ['home', 'showcase']]);
    const third = await press(() => hooks.bid());
    expect(third()).toBe('open');
  },
);

test('a second press before the sign-in appears cancels the first one and waits for the sign-in instead', async () => {
  openShow(phone);
  const presses = await press(hooks.follow, hooks.follow);
  expect([presses(), pages()]).toEqual([
    'CancelError: login ended, open',
    ['home', 'showcase', 'onboarding'],
  ]);
  await act(async () => signIn());
  expect([presses(), pages()]).toEqual(['CancelError: login ended, signed in', ['home', 'showcase']]);
});

test('the action that a new user pressed waits until the onboarding after the sign-up is finished', async () => {
  openShow(wide);
  const presses = await press(() => hooks.follow());
  await act(async () => container.dispatch(StackActions.replace('_onboarding')));
  expect([presses(), pages()]).toEqual(['open', ['home', 'showcase', '_onboarding']]);
  await act(async () => signIn());
  expect(presses()).toBe('signed in');
});

test('on a page that suppresses the sign-in, it opens only if the user has asked for it', async () => {
  openShow(phone);
  const remind = () => hooks.follow({ proactively: false });
  act(() => container.navigate('storeListingDetail', { storeId: 'bo', listingId: '1' }));
  const refused = await press(remind);
  expect(refused()).toBe('CancelError: presentation rejected because login presentation is suppressed');
  expect((await press(() => hooks.follow()))()).toBe('open');
  act(() => container.dispatch(StackActions.popTo('showcase')));
  expect((await press(remind))()).toBe('open');
});

test('an action waits for the sign-in, and never runs without one', async () => {
  openShow(phone);
  const follow = jest.fn();
  await press(() => hooks.ensure(follow));
  await act(async () => container.goBack());
  expect(follow).not.toHaveBeenCalled();
  await press(() => hooks.ensure(follow));
  await act(async () => signIn());
  expect(follow).toHaveBeenCalledTimes(1);
  await cloud.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  await press(() => hooks.ensure(follow));
  expect([follow.mock.calls.length, pages()]).toEqual([2, ['home', 'showcase']]);
});
