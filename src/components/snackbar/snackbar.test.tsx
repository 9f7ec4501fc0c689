import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GestureDetector, type PanGesture, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { Notification } from './Notification';
import { presentSnackbar } from './presentSnackbar';
import { snackbarSlot } from './snackbarSlot';
import { WiredSnackbar } from './WiredSnackbar';

beforeEach(() => {
  jest.useFakeTimers();
  snackbarSlot.next(null);
});
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const say = (title: string, dismiss?: number) => presentSnackbar({ children: <Text>{title}</Text>, dismiss });
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('banners are shown one after another, in the order requested, each for its full duration', () => {
  render(<WiredSnackbar />);
  act(() => {
    say('first');
    say('second', 500);
    say('withdrawn').unsubscribe();
    say('third');
  });
  expect(shown()).toEqual(['first']);
  wait(2999);
  expect(shown()).toEqual(['first']);
  wait(1);
  expect(shown()).toEqual(['second']);
  wait(500);
  expect(shown()).toEqual(['third']);
  wait(3000);
  expect(shown()).toEqual([]);
});

test('dismissing a banner early neither shortens nor dismisses the next one', () => {
  const { UNSAFE_getByType } = render(<WiredSnackbar />);
  act(() => {
    presentSnackbar({ children: <Notification title="first" closable /> });
    presentSnackbar({ children: <Notification title="second" closable /> });
  });
  wait(2000);
  const { onDismiss } = UNSAFE_getByType(Notification).props;
  act(() => onDismiss());
  wait(100);
  act(() => onDismiss());
  wait(2500);
  expect(screen.queryByText('first')).toBeNull();
  expect(screen.getByText('second')).toBeOnTheScreen();
  wait(500);
  wait(500);
  expect(shown()).toEqual([]);
});

test.each([
  ['the card', () => screen.getByText('Order shipped'), ['opened']],
  ['an action', () => screen.getByText('Track'), ['tracked']],
  ['the cross', () => screen.getByLabelText('Close'), []],
])(
  'a press on %s passes through at first, and later dismisses the banner and then runs its action, if any',
  (_name, find, expected) => {
    const acts: string[] = [];
    const note = (what: string) => () => acts.push(snackbarSlot.value ? `${what} too early` : what);
    render(<WiredSnackbar />);
    act(() => {
      presentSnackbar({
        children: (
          <Notification
            title="Order shipped"
            actions={[{ title: 'Track', onPress: note('tracked') }]}
            closable
          />
        ),
        onPress: note('opened'),
      });
    });
    expect(screen.root).toHaveProp('pointerEvents', 'none');
    wait(1000);
    fireEvent.press(find());
    expect(snackbarSlot.value).toBeNull();
    wait(1000);
    expect(acts).toEqual(expected);
  },
);

test('a banner disappears when its time is up, even if a finger is moving it', () => {
  render(<WiredSnackbar />);
  act(() => void presentSnackbar({ children: <Notification title="Order shipped" /> }));
  wait(3000);
  wait(100);
  const swipe: PanGesture = screen.UNSAFE_getByType(GestureDetector).props.gesture;
  fireGestureHandler(swipe, [{ state: State.ACTIVE }, { absoluteY: 20 }]);
  wait(1000);
  expect(shown()).toEqual([]);
});
