import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, LayoutAnimation, Platform, type View } from 'react-native';
import { presentKeyboardRequest } from '@/components/navigation/keyboardRequests';

/**
 * How much of the frame's lower end the keyboard covers; 0 if the app itself moves up. `outOfView` is the height of the
 * frame's lower part that is off the screen anyway.
 */
export const useKeyboardOverlap = (frame: RefObject<View | null>, outOfView: number) => {
  const [overlap, setOverlap] = useState(0);
  useEffect(() => {
    const follow = ({ endCoordinates, duration, easing }: KeyboardEvent) =>
      frame.current?.measureInWindow((_x, y, _width, height) => {
        if (duration) LayoutAnimation.configureNext({ duration, update: { duration, type: easing } });
        // With "Prefer Cross-Fade Transitions", iOS reports a closed keyboard at the top instead of the lower end.
        const isGone = endCoordinates.screenY === 0;
        const covered =
          isGone || presentKeyboardRequest().isEnabled ? 0 : y + height - outOfView - endCoordinates.screenY;
        setOverlap(Math.max(0, covered));
      });
    const listeners =
      Platform.OS === 'ios'
        ? [Keyboard.addListener('keyboardWillChangeFrame', follow)]
        : [
            Keyboard.addListener('keyboardDidShow', follow),
            // On Android this event has no usable position.
            Keyboard.addListener('keyboardDidHide', () => setOverlap(0)),
          ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [frame, outOfView]);
  return overlap;
};
