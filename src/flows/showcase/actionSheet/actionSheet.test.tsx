import {
  NavigationContainer,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationProp } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';
import { BackHandler, Text } from 'react-native';
import { BehaviorSubject, of } from 'rxjs';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { afterPaying } from '@/appComponents/showSheet/afterPaying';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import AppModal from '@/components/modals/AppModal';
import { AppModalProvider } from '@/components/modals/AppModalProvider';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { ShowCaseActionsFlow } from './ShowCaseActionsFlow';

const mockPage = (text: string) => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  return <Text onPress={() => navigation.push('_camera')}>{text}</Text>;
};
jest.mock('./ShowCaseActionScreens', () => {
  const { wrapNavigatorScreen } = jest.requireActual('@/components/navigation/wrapNavigatorScreen');
  const page = wrapNavigatorScreen(() => null);
  return {
    ShowCaseActionScreens: {
      _purchase: page,
      _purchaseSuccess: page,
      _confirmReceivedSendItem: page,
      _receiveSendItem: page,
      _receivedGift: page,
      _listings: wrapNavigatorScreen(() => mockPage('All products'), { title: 'Products' }),
      _catalogs: wrapNavigatorScreen(() => mockPage('The catalog'), { title: 'Catalog' }),
    },
  };
});
jest.mock('@/components/layout/useIsMobileLayout');
jest.mock('@/components/layout/useIsWideDesktopLayout');

const Root = createStackNavigator();
const show = CurrentShow.Event.create({ id: 'spring', name: 'Spring' } as ShowEvent);

const enter = (layout: 'phone' | 'tablet' | 'desktop', dialogOverShow?: ReactNode) => {
  jest.mocked(useIsMobileLayout).mockReturnValue(layout === 'phone');
  jest.mocked(useIsWideDesktopLayout).mockReturnValue(layout === 'desktop');
  const actions = createRef<ShowCaseActionsHandle>();
  const onDismiss = jest.fn();
  const onPresent = jest.fn();
  const sheetScreens$ = new BehaviorSubject<SheetScreens>([]);
  const onScreensChange = (screens: SheetScreens) => sheetScreens$.next(screens);
  render(
    <AppModalProvider>
      {dialogOverShow}
      <NavigationContainer>
        <Root.Navigator screenOptions={{ headerShown: false }}>
          <Root.Screen name="showcase">
            {() => (
              <CurrentShowProvider show={show}>
                <ShowCaseActionsFlow ref={actions} {...{ onPresent, onDismiss, onScreensChange }} />
              </CurrentShowProvider>
            )}
          </Root.Screen>
          <Root.Screen name="_camera">{() => <Text>The camera</Text>}</Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </AppModalProvider>,
  );
  const run = (work: (sheet: ShowCaseActionsHandle) => void) =>
    act(async () => {
      if (actions.current) work(actions.current);
      jest.advanceTimersByTime(1000);
    });
  return {
    actions,
    onPresent,
    onDismiss,
    sheetScreens$,
    run,
    back: () => run(() => fireEvent.press(backButton())),
  };
};
const backButton = () => screen.getAllByLabelText('Back').at(-1) as ReturnType<typeof screen.getByText>;

type BackListener = Parameters<typeof BackHandler.addEventListener>[1];
let backListeners: BackListener[] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
  backListeners = [listener, ...backListeners];
  return { remove: () => (backListeners = backListeners.filter((other) => other !== listener)) };
});
/** The latest listener answers first, as on a device. */
const pressBack = () =>
  backListeners.some((listener) => listener({ type: 'hardwareBackPress', timeStamp: 0 }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(['phone', 'desktop'] as const)(
  'on a %s, Back closes the screens one by one, and then the sheet',
  async (layout) => {
    const { actions, onPresent, onDismiss, run, back } = enter(layout);
    await run((sheet) => sheet.present('_listings'));
    await run((sheet) => sheet.present('_catalogs'));
    expect(screen.getByText('The catalog')).toBeOnTheScreen();
    expect(onPresent).toHaveBeenCalledTimes(1);
    await back();
    expect(actions.current?.navigator?.getCurrentRoute()?.name).toBe('_listings');
    expect(onDismiss).not.toHaveBeenCalled();
    await back();
    expect(onDismiss).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('All products')).toBeNull();
    expect(actions.current?.navigator).toBeNull();
  },
);

test('a double press opens one page', async () => {
  const { actions, run } = enter('desktop');
  const screens = () => actions.current?.navigator?.getRootState()?.routes.map(({ name }) => name);
  // On a slow phone, the second press may arrive only after the page has rendered.
  await act(async () => actions.current?.present('_listings'));
  jest.setSystemTime(Date.now() + 1000);
  await run((sheet) => sheet.present('_listings'));
  expect(screens()).toEqual(['_listings']);
  await run((sheet) => {
    sheet.present('_catalogs');
    sheet.present('_catalogs');
    jest.setSystemTime(Date.now() + 1000);
    sheet.present('_catalogs');
  });
  expect(screens()).toEqual(['_listings', '_catalogs']);
  await run((sheet) => sheet.present('_catalogs'));
  expect(screens()).toEqual(['_listings', '_catalogs', '_catalogs']);
});

test('after a task is finished, the desktop panel returns to its first screen, and other layouts close the sheet', async () => {
  for (const [layout, remains] of [
    ['desktop', true],
    ['tablet', false],
    ['phone', false],
  ] as const) {
    const { onDismiss, run } = enter(layout);
    await run((sheet) => sheet.present('_listings'));
    await run((sheet) => sheet.present('_catalogs'));
    await run((sheet) => sheet.finish('sold'));
    expect([layout, screen.queryByText('All products') !== null]).toEqual([layout, remains]);
    if (remains) await run((sheet) => sheet.finish('sold'));
    expect(onDismiss.mock.calls).toEqual([['sold']]);
    screen.unmount();
  }
});

test.each(['phone', 'desktop'] as const)(
  'on a %s, `finish` with `onlyInFront` closes only the top screen',
  async (layout) => {
    const { onDismiss, run } = enter(layout);
    await run((sheet) => sheet.present('_listings'));
    await run((sheet) => sheet.present('_catalogs'));
    await run((sheet) => sheet.present('_catalogs'));
    await run((sheet) => sheet.finish(undefined, { onlyInFront: true }));
    expect(screen.getByText('The catalog')).toBeOnTheScreen();
    expect(onDismiss).not.toHaveBeenCalled();
  },
);

test.each([
  ['phone', []],
  ['desktop', ['_listings']],
] as const)(
  'on a %s, an offered item and a gift wait for the result of a payment, then open one after the other',
  async (layout, below) => {
    const { actions, run, sheetScreens$ } = enter(layout);
    const open = (screen: SheetScreens[number]) => run((sheet) => sheet.present(screen as '_listings'));
    const end = () => run((sheet) => sheet.finish());
    const replaceWith = (screen: SheetScreens[number]) =>
      run((sheet) => sheet.navigator?.dispatch(StackActions.replace(screen)));
    await open('_listings');
    await open('_purchase');
    for (const offer of ['_confirmReceivedSendItem', '_receivedGift'] as const)
      of(offer)
        .pipe(afterPaying(sheetScreens$))
        .subscribe((screen) => actions.current?.present(screen as '_listings'));
    await replaceWith('_purchaseSuccess');
    expect(sheetScreens$.value).toEqual(['_listings', '_purchaseSuccess']);
    await end();
    expect(sheetScreens$.value).toEqual([...below, '_confirmReceivedSendItem']);

    await open('_receiveSendItem');
    await replaceWith('_purchaseSuccess');
    // Going back can't lead to the offer that was paid.
    expect(sheetScreens$.value).toEqual([...below, '_purchaseSuccess']);
    await end();
    expect(sheetScreens$.value).toEqual([...below, '_receivedGift']);
    await end();
    expect(sheetScreens$.value).toEqual(below);
  },
);

test.each(['before', 'after'])(
  'if two offers arrive together %s the product list has opened, only the first opens right away',
  async (moment) => {
    const { actions, run, sheetScreens$ } = enter('desktop');
    const offerBoth = () => {
      for (const offer of ['_confirmReceivedSendItem', '_receivedGift'] as const)
        of(offer)
          .pipe(afterPaying(sheetScreens$))
          .subscribe((screen) => actions.current?.present(screen as '_listings'));
    };
    await run((sheet) => {
      sheet.present('_listings');
      if (moment === 'before') offerBoth();
    });
    await run(() => moment === 'after' && offerBoth());
    expect(sheetScreens$.value).toEqual(['_listings', '_confirmReceivedSendItem']);
  },
);

test('a screen that is presented while the sheet is closing replaces the old one, and the sheet stays open', async () => {
  const { actions, onDismiss, run } = enter('phone');
  const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
  await run((sheet) => sheet.present('_listings'));
  await wait(1000);
  await act(async () => actions.current?.finish());
  await wait(50);
  await act(async () => actions.current?.present('_catalogs'));
  await wait(1000);
  expect(actions.current?.navigator?.getRootState()?.routes.map(({ name }) => name)).toEqual(['_catalogs']);
  expect(onDismiss).not.toHaveBeenCalled();
});

test('the device’s Back button closes a page over the show first, then the sheet’s screens, then the sheet', async () => {
  const { onDismiss, run, sheetScreens$ } = enter('phone');
  await run((sheet) => sheet.present('_catalogs'));
  await run((sheet) => sheet.present('_listings'));
  await run(() => fireEvent.press(screen.getByText('All products')));
  expect(screen.getByText('The camera')).toBeOnTheScreen();
  await run(pressBack);
  expect(screen.queryByText('The camera')).toBeNull();
  expect(sheetScreens$.value).toEqual(['_catalogs', '_listings']);
  await run(pressBack);
  expect(sheetScreens$.value).toEqual(['_catalogs']);
  expect(onDismiss).not.toHaveBeenCalled();
  await run(pressBack);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('the Back button closes a dialog over the show before the sheet, even if the sheet opened later', async () => {
  const closeDialog = jest.fn();
  const { onDismiss, run } = enter('phone', <AppModal visible onDismiss={closeDialog} />);
  await run((sheet) => sheet.present('_listings'));
  await run(pressBack);
  expect([closeDialog, onDismiss].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});
