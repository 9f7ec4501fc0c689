import { useEffect } from 'react';
import { Animated, Keyboard, type KeyboardEvent, Platform, TextInput } from 'react-native';
import { presentKeyboardRequest } from './keyboardRequests';

/** How far the app's root has moved up. */
export const keyboardLift = new Animated.Value(0);

/** Moves the whole app so far up that the focused text field stays above the keyboard. */
export const useKeyboardManagerMonitor = () => {
  useEffect(() => {
    let lifted = 0;
    const liftTo = (height: number, duration: number) => {
      lifted = height;
      Animated.timing(keyboardLift, { toValue: -height, duration, useNativeDriver: false }).start();
    };
    const onShow = ({ endCoordinates, duration }: KeyboardEvent) => {
      const { isEnabled, distance } = presentKeyboardRequest();
      if (!isEnabled) return;
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
        const lowest = y + lifted + height + distance;
        liftTo(Math.max(0, lowest - endCoordinates.screenY), duration);
      });
    };
    const onHide = ({ duration }: KeyboardEvent) => liftTo(0, duration);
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
