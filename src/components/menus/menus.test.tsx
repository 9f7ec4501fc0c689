import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppHoldItem } from './AppHoldItem';
import { AppMenu } from './AppMenu';
import { defaultPosStrategyFactory } from './defaultPosStrategyFactory';
import { HoldItemProvider } from './HoldItemProvider';
import { type PosStrategy, shiftIntoView } from './placement';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const acts: string[] = [];
const note = (what: string) => () =>
  acts.push(`${what}, ${screen.queryByText('Delete') ? 'menu open' : 'menu gone'}`);
const posStrategy: PosStrategy = (item, window) => ({ right: window.width - item.left, bottom: 24 });

const openMenu = (options: { presentOnPress?: boolean; disabled?: boolean; onDismiss?: () => void } = {}) => {
  acts.length = 0;
  render(
    <HoldItemProvider>
      <AppHoldItem
        {...options}
        posStrategy={posStrategy}
        onPress={note('pressed')}
        component={({ close }) => (
          <AppMenu>
            <AppMenu.Item title="Delete" onPress={() => close(note('deleted'))} />
          </AppMenu>
        )}
      >
        <Text>Card</Text>
      </AppHoldItem>
    </HoldItemProvider>,
  );
};
type Measure = (done: (x: number, y: number, width: number, height: number) => void) => void;
const hold = (event: 'press' | 'longPress') => {
  for (const { instance } of screen.UNSAFE_root.findAll((node) => Boolean(node.instance?.measureInWindow)))
    instance.measureInWindow = ((done) => done(20, 100, 80, 40)) satisfies Measure;
  fireEvent(screen.getByText('Card'), event);
};
const settle = () => {
  const menu = screen.UNSAFE_queryByProps({ role: 'menu' });
  if (menu) fireEvent(menu, 'layout', { nativeEvent: { layout: { width: 120, height: 44 } } });
  act(() => jest.advanceTimersByTime(1000));
};

test.each<[object, 'press' | 'longPress', string[], boolean]>([
  [{}, 'press', ['pressed, menu gone'], false],
  [{}, 'longPress', [], true],
  [{ presentOnPress: true }, 'press', [], true],
  [{ disabled: true }, 'longPress', [], false],
  [{ disabled: true, presentOnPress: true }, 'press', [], false],
])('with the options %j, a %s does %j and opens the menu: %s', (options, event, expected, opens) => {
  openMenu(options);
  hold(event);
  expect(Boolean(screen.queryByText('Delete'))).toBe(opens);
  expect(acts).toEqual(expected);
});

test('the chosen action runs only after the menu has closed', () => {
  openMenu({ onDismiss: note('dismissed') });
  hold('longPress');
  settle();
  fireEvent.press(screen.getByText('Delete'));
  expect(acts).toEqual([]);
  settle();
  expect(acts).toEqual(['dismissed, menu gone', 'deleted, menu gone']);
});

const window = { width: 400, height: 800 };
test.each([
  ['on the left', { left: 20, top: 100, width: 50, height: 40 }, {}, { left: 20, top: 146 }],
  ['on the right', { left: 330, top: 100, width: 50, height: 40 }, {}, { right: 20, top: 146 }],
  [
    'with no room below',
    { left: 20, top: 700, width: 360, height: 40 },
    { matchItemWidth: true, menuSize: { height: 132 } },
    { left: 20, bottom: 106, width: 360 },
  ],
])('the menu of an item %s opens next to it', (_name, item, options, expected) => {
  expect(defaultPosStrategyFactory(options)(item, window)).toEqual(expected);
});

test('a menu that would leave the screen is moved back onto it', () => {
  const menu = { width: 160, height: 200 };
  expect(shiftIntoView({ top: 100, left: 20 }, menu, window)).toEqual({ x: 0, y: 0 });
  expect(shiftIntoView({ bottom: 700, right: 300 }, menu, window)).toEqual({ x: 68, y: 108 });
});
