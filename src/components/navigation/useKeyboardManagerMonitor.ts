import { useEffect } from 'react';
import { Animated, Keyboard, type KeyboardEvent, Platform, TextInput } from 'react-native';
import { presentKeyboardRequest } from './keyboardRequests';

/** Vertical offset of the app's root: negative while it is moved up. */
export const keyboardLift = new Animated.Value(0);

/** The event that reported the keyboard; undefined while it is closed. */
let keyboard: KeyboardEvent | undefined;
/** How far the root is moved up right now, also during the animation. */
let lifted = 0;
keyboardLift.addListener(({ value }) => {
  lifted = -value;
});

const liftTo = (height: number, duration: number) =>
  Animated.timing(keyboardLift, { toValue: -height, duration, useNativeDriver: false }).start();

/** In ms. Lets a page slide in before its text field is measured again. */
const ARRIVAL = 500;

const lift = (hasArrived: boolean) => {
  const { isEnabled, distance } = presentKeyboardRequest();
  if (!keyboard || !isEnabled) return;
  const { endCoordinates, duration } = keyboard;
  TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
    const top = y + lifted;
    // A field below the screen belongs to a page that is still sliding in.
    if (!hasArrived && top >= endCoordinates.screenY + endCoordinates.height)
      return void setTimeout(lift, ARRIVAL, true);
    liftTo(Math.max(0, top + height + distance - endCoordinates.screenY), duration);
  });
};

/**
 * Moves the whole app up until the focused text field is above the keyboard. The root also calls it whenever a field
 * gets the focus: iOS may report the keyboard before that, and a keyboard that stays open isn't reported again.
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
    // Only iOS sends events before the keyboard moves.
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
