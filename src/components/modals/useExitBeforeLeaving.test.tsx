import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { centerModalOption } from './centerModalOption';
import { useExitBeforeLeaving } from './useExitBeforeLeaving';

const Stack = createStackNavigator<ParamListBase>();
const container = createNavigationContainerRef<ParamListBase>();
const pages = () =>
  container
    .getRootState()
    ?.routes.map(({ name }) => name)
    .join();

let leave = () => {};
let finishExit: (() => void) | undefined;
const onLeft = jest.fn(() => `left to ${pages()}`);
const Modal = wrapNavigatorScreen(() => {
  ({ leave } = useExitBeforeLeaving({ playExit: (whenPlayed) => (finishExit = whenPlayed), onLeft }));
  return null;
}, centerModalOption);
const Plain = wrapNavigatorScreen(() => null, { animation: 'none' });

beforeEach(() => {
  finishExit = undefined;
  onLeft.mockClear();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        {spreadScreens(Stack.Screen, { home: Plain, list: Plain, modal: Modal, other: Plain })}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => container.dispatch(StackActions.push('list')));
  act(() => container.dispatch(StackActions.push('modal')));
});

const back = () => container.goBack();
const pop = (count: number) => () => container.dispatch(StackActions.pop(count));
const toTop = () => container.dispatch(StackActions.popToTop());
const replace = () => container.dispatch(StackActions.replace('other', { id: 7 }));
const push = () => container.dispatch(StackActions.push('other'));

test.each([
  ["the modal's own `leave`", [() => leave()], 'home,list'],
  ['a step back', [back], 'home,list'],
  ['a repeated step back', [back, back], 'home,list'],
  ['`leave` followed by a step back', [() => leave(), back], 'home,list'],
  ['a replacement by another page', [replace], 'home,list,other'],
  ['a pop of two pages', [pop(2)], 'home'],
  ['a return to the first page', [toTop], 'home'],
  ['a return to the first page, which is then replaced,', [toTop, replace], 'other'],
  ['a step back followed by another page', [back, push], 'home,list,other'],
  ['a pop of two pages followed by another page', [pop(2), push], 'home,other'],
  ['a return to the first page followed by another page', [toTop, push], 'home,other'],
])('%s waits for the exit animation and then happens once', (_name, actions, left) => {
  for (const action of actions) act(action);
  expect(pages()).toContain('home,list,modal');
  expect(onLeft).not.toHaveBeenCalled();
  act(() => finishExit?.());
  expect(pages()).toBe(left);
  expect(onLeft.mock.results).toEqual([{ type: 'return', value: `left to ${left}` }]);
  act(() => finishExit?.());
  expect(pages()).toBe(left);
});

test('a page that replaces the modal keeps its parameters', () => {
  act(replace);
  act(() => finishExit?.());
  expect(container.getCurrentRoute()).toMatchObject({ name: 'other', params: { id: 7 } });
});
