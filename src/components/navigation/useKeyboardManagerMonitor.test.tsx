import { act, renderHook } from '@testing-library/react-native';
import { Animated, Keyboard, type KeyboardEvent, TextInput } from 'react-native';
import { requestKeyboard } from './keyboardRequests';
import { keepFocusInView, useKeyboardManagerMonitor } from './useKeyboardManagerMonitor';

test('the app moves up just enough to keep the focused field above the keyboard, unless the page disables that', () => {
  const moves = jest.spyOn(Animated, 'timing');
  const listeners: Record<string, (event: KeyboardEvent) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener;
    return { remove: () => {} } as ReturnType<typeof Keyboard.addListener>;
  });
  const fieldAt = (y: number) =>
    jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({
      measureInWindow: (tell: (x: number, y: number, width: number, height: number) => void) =>
        tell(0, y, 300, 40),
    } as unknown as ReturnType<typeof TextInput.State.currentlyFocusedInput>);
  const keyboard = { duration: 0, endCoordinates: { screenY: 500 } } as KeyboardEvent;
  const lift = () => moves.mock.lastCall?.[1].toValue;

  renderHook(useKeyboardManagerMonitor);
  // iOS reports the keyboard before the field reports its focus.
  act(() => listeners.keyboardWillShow?.(keyboard));
  expect(moves).not.toHaveBeenCalled();
  fieldAt(600);
  act(keepFocusInView);
  expect(lift()).toBe(-(600 + 40 + 24 - 500));
  // The app has moved up, and the next field is measured at its new position.
  fieldAt(500);
  act(keepFocusInView);
  expect(lift()).toBe(-(500 + 164 + 40 + 24 - 500));
  act(() => listeners.keyboardWillHide?.(keyboard));
  expect(lift()).toBeCloseTo(0);
  const atRest = moves.mock.calls.length;
  act(keepFocusInView);
  expect(moves).toHaveBeenCalledTimes(atRest);

  // A field focused by code is known immediately, and measured again before the app has moved much.
  fieldAt(600);
  act(() => listeners.keyboardWillShow?.({ ...keyboard, duration: 250 }));
  act(keepFocusInView);
  expect(lift()).toBe(-(600 + 40 + 24 - 500));
  act(() => listeners.keyboardWillHide?.(keyboard));

  const count = moves.mock.calls.length;
  const release = requestKeyboard({ isEnabled: false, distance: 24 });
  act(() => listeners.keyboardWillShow?.(keyboard));
  expect(moves).toHaveBeenCalledTimes(count);
  release();
});
