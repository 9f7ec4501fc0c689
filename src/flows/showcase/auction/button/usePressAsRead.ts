import { useRef, useState } from 'react';
import { isWeb } from '@/services/environment';

interface Presses {
  onPress?: () => void;
  onLongPress?: () => void;
}

/** How long a text must have been visible in a browser, in ms, before a press without `onPressIn` counts. */
const TIME_TO_READ = 1000;

/** Ignores a press if the text has changed since the finger went down, for example because a rival's bid came in. */
export const usePressAsRead = (text: string | undefined, { onPress, onLongPress }: Presses) => {
  const pressedText = useRef<string>(undefined);
  const [shown, setShown] = useState({ text, at: 0 });
  if (shown.text !== text) setShown({ text, at: Date.now() });
  // Browsers call `onPress` even if the press began while the button was disabled. The user may not have read the text
  // that the button shows since then.
  const isReadable = () => !isWeb || Date.now() - shown.at > TIME_TO_READ;
  // A screen reader's press comes without `onPressIn`, so it must not be compared with an earlier touch.
  const endPress = () => {
    const isAsRead = pressedText.current === undefined ? isReadable() : pressedText.current === text;
    pressedText.current = undefined;
    return isAsRead;
  };
  return {
    // Browsers would otherwise call `onPressIn` late.
    delayPressIn: 0,
    onPressIn: () => {
      pressedText.current = text;
    },
    onPress: () => {
      if (endPress()) onPress?.();
    },
    onLongPress:
      onLongPress &&
      (() => {
        endPress();
        onLongPress();
      }),
  };
};
