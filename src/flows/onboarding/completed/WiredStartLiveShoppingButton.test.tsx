import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { WiredStartLiveShoppingButton } from './WiredStartLiveShoppingButton';

jest.useFakeTimers();

test('the button acts once, when pressed or after eight seconds, and never after the page has closed', () => {
  const open = () => {
    const onPress = jest.fn();
    const view = render(<WiredStartLiveShoppingButton scaled={(units) => units} onPress={onPress} />);
    return { onPress, leave: view.unmount };
  };
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

  const pressed = open();
  wait(3000);
  fireEvent.press(screen.getByText('Start Live Shopping'));
  fireEvent.press(screen.getByText('Start Live Shopping'));
  wait(9000);
  expect(pressed.onPress).toHaveBeenCalledTimes(1);
  pressed.leave();

  const untouched = open();
  wait(7900);
  expect(untouched.onPress).not.toHaveBeenCalled();
  wait(200);
  expect(untouched.onPress).toHaveBeenCalledTimes(1);
  untouched.leave();

  const left = open();
  wait(5000);
  left.leave();
  wait(9000);
  expect(left.onPress).not.toHaveBeenCalled();
});
