import { useEffect } from 'react';
import { Animated, Keyboard, type KeyboardEvent, Platform, TextInput } from 'react-native';
import { presentKeyboardRequest } from './keyboardRequests';

/** How far the app's root has moved up. */
export const keyboardLift = new Animated.Value(0);

/** What the keyboard has told of itself, while it is up. */
let keyboard: KeyboardEvent | undefined;
/** Where the root is now, also on its way. */
let lifted = 0;
keyboardLift.addListener(({ value }) => {
  lifted = -value;
});

const liftTo = (height: number, duration: number) =>
  Animated.timing(keyboardLift, { toValue: -height, duration, useNativeDriver: false }).start();

/** How long a page slides in, in ms. */
const ARRIVAL = 500;

const lift = (hasArrived: boolean) => {
  const { isEnabled, distance } = presentKeyboardRequest();
  if (!keyboard || !isEnabled) return;
  const { endCoordinates, duration } = keyboard;
  TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
    const top = y + lifted;
    // Below the screen stands the field of a page that has yet to come.
    if (!hasArrived && top >= endCoordinates.screenY + endCoordinates.height)
      return void setTimeout(lift, ARRIVAL, true);
    liftTo(Math.max(0, top + height + distance - endCoordinates.screenY), duration);
  });
};

/**
 * Moves the whole app so far up that the focused text field stays above the keyboard. The root calls it for each field
 * that is focused: iOS may tell of the keyboard before, and a keyboard that stays for the next field tells nothing.
 */
export const keepFocusInView = () => lift(false);

export const useKeyboardManagerMonitor = () => {
  useEffect(() => {
    const onShow = (event: KeyboardEvent) => {
      keyboard = event;
      keepFocusInView();
    };
    const onHide = ({ duration }: KeyboardEvent) => {
      keyboard = undefined;
      liftTo(0, duration);
    };
    // Only iOS tells before the keyboard moves.
    const when = Platform.OS === 'ios' ? 'Will' : 'Did';
    const listening = [
      Keyboard.addListener(`keyboard${when}Show`, onShow),
      Keyboard.addListener(`keyboard${when}Hide`, onHide),
    ];
    return () => {
      for (const listener of listening) listener.remove();
    };
  }, []);
};
