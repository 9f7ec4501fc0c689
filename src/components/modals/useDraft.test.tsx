import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationProp } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Alert, BackHandler, Dimensions, Text } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { useDraft } from './useDraft';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
let backListeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  backListeners.push(listener);
  return { remove: () => (backListeners = backListeners.filter((other) => other !== listener)) };
});
beforeEach(() => alert.mockClear());

const Root = createStackNavigator<ParamListBase>();
const Flow = createStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();
const pages = () => {
  const { routes = [] } = container.getRootState() ?? {};
  const inner = routes.at(-1)?.state?.routes ?? [];
  return [...routes, ...inner].map(({ name }) => name).join();
};

const Plain = wrapNavigatorScreen(() => <BackButton />, { animation: 'none', headerShown: false });
const Form = wrapNavigatorScreen(
  ({ isTyped = true }: { isTyped?: boolean }) => {
    useDraft(isTyped);
    return <BackButton />;
  },
  { animation: 'none', headerShown: false },
);
const Saving = wrapNavigatorScreen(
  () => {
    const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
    const [isSaving, setIsSaving] = useState(false);
    const endDraft = useDraft(true, isSaving);
    /** The second press stands for the server's response. */
    const save = () => {
      setIsSaving(!isSaving);
      if (isSaving) navigation.replace('saved');
    };
    const close = () => {
      endDraft();
      navigation.pop();
    };
    return (
      <>
        <BackButton />
        <Text onPress={save}>Save</Text>
        <Text onPress={close}>Close</Text>
      </>
    );
  },
  { headerShown: false },
);
const Saved = wrapNavigatorScreen(() => <Text>Success!</Text>, { headerShown: false });
const flowScreens = { list: Plain, form: Form, part: Plain, saving: Saving, saved: Saved };
const Editor = wrapNavigatorScreen(
  () => (
    <FlowFrame>
      <Flow.Navigator>{spreadScreens(Flow.Screen, flowScreens)}</Flow.Navigator>
    </FlowFrame>
  ),
  { animation: 'none', headerShown: false },
);

const push = (name: string, params?: object) => () => container.dispatch(StackActions.push(name, params));
const open = async (...steps: (() => void)[]) => {
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>{spreadScreens(Root.Screen, { home: Plain, editor: Editor })}</Root.Navigator>
    </NavigationContainer>,
  );
  for (const step of steps) await act(async () => step());
};
const answer = (button: 'Discard' | 'Cancel') =>
  act(async () => {
    const buttons = alert.mock.lastCall?.[2];
    buttons?.find(({ text }) => text === button)?.onPress?.();
  });

const arrow = () => fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1) as never);
const swipe = () => {
  const { key, routes } = container.getRootState()?.routes.at(-1)?.state ?? {};
  container.dispatch({ ...StackActions.pop(), source: routes?.at(-1)?.key, target: key });
};
const device = () =>
  backListeners.findLast((answers) => answers({ type: 'hardwareBackPress', timeStamp: 0 }));
const closeFlow = () => {
  const flow = container.getRootState()?.routes.at(-1)?.key;
  container.dispatch({ ...StackActions.pop(), source: flow, target: container.getRootState()?.key });
};

const waysOut = [
  ['the back arrow', arrow, 'home,editor,list'],
  ['a swipe back', swipe, 'home,editor,list'],
  ["the device's back button", device, 'home,editor,list'],
  ['closing the whole flow', closeFlow, 'home'],
] as const;
test.each(waysOut)(
  '%s asks for confirmation only once before it discards the changes',
  async (_name, leave, left) => {
    await open(push('editor'), push('form'));
    await act(async () => {
      leave();
      leave();
    });
    expect(alert.mock.calls.map(([title]) => title)).toEqual(['Discard your changes?']);
    await answer('Cancel');
    expect(pages()).toBe('home,editor,list,form');
    await act(async () => leave());
    await answer('Discard');
    await answer('Discard');
    expect(pages()).toBe(left);
    expect(alert).toHaveBeenCalledTimes(2);
  },
);

test.each([
  [
    'a saved form',
    [
      push('editor'),
      push('form'),
      () => container.dispatch(CommonActions.setParams({ isTyped: false })),
      arrow,
    ],
    'home,editor,list',
  ],
  ['an untouched form', [push('editor'), push('form', { isTyped: false }), arrow], 'home,editor,list'],
  [
    'a page that belongs to the form',
    [push('editor'), push('form'), push('part'), arrow],
    'home,editor,list,form',
  ],
  [
    'a form by navigating to another page',
    [push('editor'), push('form'), () => container.navigate('home', undefined, { pop: true })],
    'home',
  ],
])('no confirmation is needed to leave %s', async (_name, steps, left) => {
  await open(...steps);
  expect(pages()).toBe(left);
  expect(alert).not.toHaveBeenCalled();
});

test('a form that is the first page asks for confirmation before it opens the home page', async () => {
  const form = { routes: [{ name: 'form' }] };
  await open(() => container.resetRoot({ routes: [{ name: 'editor', state: form }] }));
  for (const leave of [arrow, device]) {
    await act(async () => leave());
    await answer('Cancel');
    expect(pages()).toBe('editor,form');
  }
  await act(async () => device());
  await answer('Discard');
  expect(pages()).toBe('home');
});

test.each(waysOut)(
  '%s has no effect while a form is being saved, and asks for no confirmation',
  async (_name, leave) => {
    await open(push('editor'), push('saving'));
    fireEvent.press(screen.getByText('Save'));
    await act(async () => leave());
    expect(pages()).toBe('home,editor,list,saving');
    expect(alert).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('Close'));
    expect(pages()).toBe('home,editor,list');
    expect(alert).not.toHaveBeenCalled();
  },
);

test('a saved form asks for no confirmation while its page slides out', async () => {
  const window = { width: 1440, height: 900, scale: 1, fontScale: 1 };
  const size = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  await open(push('editor'), push('saving'));
  fireEvent.press(screen.getByText('Save'));
  fireEvent.press(screen.getByText('Save'));
  // Right after saving, both pages are still mounted.
  screen.getByText('Save', { includeHiddenElements: true });
  fireEvent(screen.getByText('Success!'), 'accessibilityEscape');
  expect(alert).not.toHaveBeenCalled();
  size.mockRestore();
});

test('a saved form asks for no confirmation while its card closes', async () => {
  const window = { width: 1440, height: 900, scale: 1, fontScale: 1 };
  const size = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  const form = { routes: [{ name: 'form', params: { isTyped: false } }] };
  await open(() => container.resetRoot({ routes: [{ name: 'home' }, { name: 'editor', state: form }] }));
  act(() => container.goBack());
  act(() => container.dispatch(CommonActions.setParams({ isTyped: true })));
  act(() => container.goBack());
  expect(pages()).toBe('home,editor,form');
  await waitFor(() => expect(pages()).toBe('home'));
  expect(alert).not.toHaveBeenCalled();
  size.mockRestore();
});
