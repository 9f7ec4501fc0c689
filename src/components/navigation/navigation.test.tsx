import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { BackHandler, Text } from 'react-native';
import { messagesMissed$ } from '@/services/async/messagesMissed$';
import { provideCloud } from '@/services/cloud';
import { EnclosingSheetContext } from './EnclosingSheetContext';
import { lazy } from './lazy';
import { PagesWithin } from './PagesWithin';
import { spreadScreens, spreadTabs } from './spreadScreens';
import { createTopTabNavigator } from './topTabs/createTopTabNavigator';
import { useAppModalNavigation } from './useAppModalNavigation';
import { useCleanStackAndPush } from './useCleanStackAndPush';
import { useIsInScreen } from './useIsInScreen';
import { useIsPageFocused$ } from './useIsPageFocused$';
import { useLeaveFailedPage } from './useLeaveFailedPage';
import { useNavBack } from './useNavBack';
import { useOnBack } from './useOnBack';
import { useOnPageReturn } from './useOnPageReturn';
import { useRootNavigation } from './useRootNavigation';
import { useSafeNavBack } from './useSafeNavBack';
import { wrapLazyNavigatorScreen } from './wrapLazyNavigatorScreen';
import { wrapNavigatorScreen } from './wrapNavigatorScreen';
import { wrapNavigatorTab } from './wrapNavigatorTab';
import type { PageScreen } from './wrapPage';

const { transport } = provideCloud(openClient(createHub()));
const loseTheLine = () =>
  act(async () => {
    transport.cut();
    transport.mend();
  });

const Root = createStackNavigator<ParamListBase>();
const Inner = createStackNavigator<ParamListBase>();

const Plain = wrapNavigatorScreen(() => null);

/** A show with a stack of its own, which has a "home" as the root stack does. Tests call a hook on its first page. */
const showWith = <Result,>(useIt: () => Result) => {
  const result = {} as { current: Result };
  const First = wrapNavigatorScreen(() => {
    result.current = useIt();
    return null;
  });
  const Show = wrapNavigatorScreen(() => (
    <Inner.Navigator>{spreadScreens(Inner.Screen, { _main: First, home: Plain })}</Inner.Navigator>
  ));
  return { result, Show };
};

const container = createNavigationContainerRef<ParamListBase>();
const openApp = (pages: Record<string, PageScreen>, beside?: ReactNode) =>
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>{spreadScreens(Root.Screen, pages)}</Root.Navigator>
      {beside}
    </NavigationContainer>,
  );
const rootPages = () => container.getRootState()?.routes.map(({ name }) => name);

const Greeting = ({ name = 'nobody' }: { name?: string }) => <Text>Hello {name}</Text>;

test('a page shows a spinner while its code loads, then gets its parameters as properties', async () => {
  let finishLoading = () => {};
  const loading = new Promise<{ default: typeof Greeting }>((resolve) => {
    finishLoading = () => resolve({ default: Greeting });
  });
  const Later = lazy(() => loading);
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        {spreadScreens(
          Root.Screen,
          { a: wrapLazyNavigatorScreen(Later), b: wrapNavigatorScreen(Greeting) },
          'a',
          { name: 'Ann' },
        )}
      </Root.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await act(async () => finishLoading());
  expect(screen.getByText('Hello Ann')).toBeOnTheScreen();
  act(() => container.navigate('b'));
  expect(screen.getByText('Hello nobody')).toBeOnTheScreen();
});

test.each([
  ['after "Try again"', () => fireEvent.press(screen.getByText('Try again'))],
  ['once the connection is back', () => act(() => messagesMissed$.next(undefined))],
])(
  'if the code of a page fails to load, only that page shows an error, and it opens %s',
  async (_, retry) => {
    const printed = jest.spyOn(console, 'error').mockImplementation();
    let isLost = true;
    const Later = lazy(async () => {
      if (isLost) throw Object.assign(new Error('Loading chunk 7 failed.'), { name: 'ChunkLoadError' });
      return { default: Greeting };
    });
    openApp({ a: wrapLazyNavigatorScreen(Later) }, <Text>The show</Text>);
    await screen.findByText('Please check your connection.');
    expect(screen.getByText('The show')).toBeOnTheScreen();
    isLost = false;
    retry();
    await screen.findByText('Hello nobody');
    printed.mockRestore();
  },
);

const beside = {} as { root: ReturnType<typeof useRootNavigation> };
const Beside = () => {
  beside.root = useRootNavigation();
  return null;
};

test('the root stack can be used from inside a page and from outside all pages', () => {
  const { result: inside, Show } = showWith(() => ({
    root: useRootNavigation(),
    isInShow: useIsInScreen('showcase'),
  }));
  openApp({ showcase: Show, home: Plain, search: Plain }, <Beside />);
  expect(inside.current.isInShow).toBe(true);
  act(() => inside.current.root.push('home'));
  expect(rootPages()).toEqual(['showcase', 'home']);
  act(() => beside.root.pop());
  act(() => beside.root.push('search'));
  act(() => beside.root.popToTop());
  // The show's own stack has a page of this name, too.
  act(() => beside.root.replace('home'));
  expect(rootPages()).toEqual(['home']);
});

test('the back button affects only the page on top, not the inner pages and menus of a covered page', () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const within = createNavigationContainerRef<ParamListBase>();
  const closeMenu = jest.fn();
  const Menu = wrapNavigatorScreen(() => {
    useOnBack(closeMenu);
    return null;
  });
  const Show = wrapNavigatorScreen(() => (
    <PagesWithin ref={within}>
      <Inner.Navigator>{spreadScreens(Inner.Screen, { _main: Plain, menu: Menu })}</Inner.Navigator>
    </PagesWithin>
  ));
  const pressBack = () =>
    act(() => {
      listen.mock.calls.findLast(([, answers]) => answers({ type: 'hardwareBackPress', timeStamp: 0 }));
    });
  openApp({ home: Plain, showcase: Show });
  act(() => container.dispatch(StackActions.push('showcase')));
  act(() => within.dispatch(StackActions.push('menu')));
  act(() => container.dispatch(StackActions.push('home')));
  pressBack();
  expect(rootPages()).toEqual(['home', 'showcase']);
  expect(within.getRootState()?.routes).toHaveLength(2);
  expect(closeMenu).not.toHaveBeenCalled();
  pressBack();
  expect(closeMenu).toHaveBeenCalledTimes(1);
  listen.mockRestore();
});

test('going back from the first page closes its sheet, or opens the home page if there is no sheet', () => {
  const finish = jest.fn();
  const sheet = { current: { finish } as { finish: () => void } | null };
  const { result: back, Show } = showWith(() => useSafeNavBack({ fallbackToHome: true }));
  const { result: plainBack, Show: Other } = showWith(useSafeNavBack);
  const InSheet = wrapNavigatorScreen(() => (
    <EnclosingSheetContext value={sheet}>
      <Show />
    </EnclosingSheetContext>
  ));
  openApp({ showcase: InSheet, other: Other, home: Plain });
  act(() => back.current());
  expect(finish).toHaveBeenCalledTimes(1);
  expect(rootPages()).toEqual(['showcase']);

  act(() => container.navigate('other'));
  act(() => plainBack.current());
  expect(rootPages()).toEqual(['showcase']);

  sheet.current = null;
  act(() => back.current());
  expect(rootPages()).toEqual(['home']);
});

test.each([
  ['useNavBack', useNavBack],
  ['useLeaveFailedPage', useLeaveFailedPage],
])('%s: a page that closes itself late removes only itself, and nothing if it has gone', (_name, hook) => {
  const { result: close, Show } = showWith(hook);
  const closeLate = (...openedSince: string[]) => {
    act(() => container.navigate('showcase'));
    for (const page of openedSince)
      act(() => (page === 'back' ? container.goBack() : container.navigate(page)));
    act(() => close.current());
    return rootPages();
  };
  openApp({ search: Plain, showcase: Show, chat: Plain });
  expect(closeLate()).toEqual(['search']);
  expect(closeLate('chat')).toEqual(['search', 'chat']);
  expect(closeLate('back')).toEqual(['search', 'chat']);
  // Pages that the flow has opened itself close with its first page.
  expect(closeLate('home')).toEqual(['search', 'chat']);
});

test('a page that closes itself late also closes its subpages, but not a second copy of itself with its subpages', () => {
  const closeSheet = jest.fn();
  const closers: (() => void)[] = [];
  const ownPages = ['settings'];
  const Form = wrapNavigatorScreen(() => {
    const close = useNavBack(ownPages);
    useEffect(() => void closers.push(close), [close]);
    return null;
  });
  render(
    <NavigationContainer ref={container} onUnhandledAction={closeSheet}>
      <Root.Navigator>
        {spreadScreens(Root.Screen, { catalog: Plain, form: Form, settings: Plain })}
      </Root.Navigator>
    </NavigationContainer>,
  );
  const open = (...pages: string[]) => {
    for (const page of pages) act(() => container.dispatch(StackActions.push(page)));
  };
  open('form', 'settings');
  act(() => closers[0]?.());
  expect(rootPages()).toEqual(['catalog']);
  open('form', 'settings', 'form', 'settings');
  act(() => closers[1]?.());
  expect(rootPages()).toEqual(['catalog', 'form', 'settings']);

  // A sheet may begin with the form.
  act(() => container.reset({ routes: [{ name: 'form' }, { name: 'settings' }, { name: 'catalog' }] }));
  act(() => closers.at(-1)?.());
  expect(rootPages()).toEqual(['catalog']);
  act(() => container.reset({ routes: [{ name: 'form' }, { name: 'settings' }] }));
  expect(closeSheet).not.toHaveBeenCalled();
  act(() => closers.at(-1)?.());
  expect(closeSheet).toHaveBeenCalledTimes(1);
});

test('a page that closes itself late closes its own sheet, but neither a page above it nor a later sheet', () => {
  let close = () => {};
  const Form = wrapNavigatorScreen(() => {
    close = useNavBack();
    return null;
  });
  const closeSheet = jest.fn();
  const { unmount } = render(
    <NavigationContainer ref={container} onUnhandledAction={closeSheet}>
      <Root.Navigator>{spreadScreens(Root.Screen, { form: Form, auction: Plain })}</Root.Navigator>
    </NavigationContainer>,
  );
  act(() => close());
  expect(closeSheet).toHaveBeenCalledTimes(1);
  act(() => container.navigate('auction'));
  act(() => close());
  expect(rootPages()).toEqual(['auction']);
  act(() => container.reset({ routes: [{ name: 'form' }] }));
  unmount();
  close();
  expect(closeSheet).toHaveBeenCalledTimes(1);
});

test('a page is notified when it is focused again, and a finished flow leaves no page to go back to', async () => {
  const focus: boolean[] = [];
  const catchUp = jest.fn();
  const { result, Show } = showWith(() => {
    const isFocused$ = useIsPageFocused$();
    useEffect(() => {
      const following = isFocused$.subscribe((isFocused) => focus.push(isFocused));
      return () => following.unsubscribe();
    }, [isFocused$]);
    useOnPageReturn(catchUp);
    return { navigation: useAppModalNavigation(), cleanStackAndPush: useCleanStackAndPush() };
  });
  openApp({ showcase: Show, search: Plain });
  // The show's own stack has no such page, so the root stack opens it.
  act(() => result.current.navigation.push('search'));
  expect(rootPages()).toEqual(['showcase', 'search']);
  await loseTheLine();
  expect(catchUp).toHaveBeenCalledTimes(0);
  act(() => container.goBack());
  expect(focus).toEqual([true, false, true]);
  expect(catchUp).toHaveBeenCalledTimes(1);
  await loseTheLine();
  expect(catchUp).toHaveBeenCalledTimes(2);

  act(() => result.current.cleanStackAndPush(result.current.navigation, 'home', { gift: 1 }));
  expect(rootPages()).toEqual(['showcase']);
  expect(container.getRootState()?.routes[0]?.state?.routes).toMatchObject([
    { name: 'home', params: { gift: 1 } },
  ]);
});

test('a tab is notified when it becomes visible again, alone or together with its page', async () => {
  const Tab = createTopTabNavigator<ParamListBase>();
  const catchUp = jest.fn();
  const Orders = wrapNavigatorTab(() => {
    useOnPageReturn(catchUp);
    return null;
  });
  const Own = wrapNavigatorScreen(() => (
    <Tab.Navigator tabBar={() => null}>
      {spreadTabs(Tab.Screen, { orders: Orders, clips: wrapNavigatorTab(() => null) })}
    </Tab.Navigator>
  ));
  openApp({ own: Own, order: Plain });
  const go = async (...pages: string[]) => {
    for (const page of pages) {
      await act(async () => (page === 'back' ? container.goBack() : container.navigate(page)));
    }
    return catchUp.mock.calls.length;
  };
  expect(await go('order', 'back')).toBe(1);
  expect(await go('clips', 'order', 'back')).toBe(1);
  await loseTheLine();
  expect(await go('orders')).toBe(2);
});
