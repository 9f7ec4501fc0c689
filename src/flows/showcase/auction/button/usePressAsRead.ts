import { useRef, useState } from 'react';
import { isWeb } from '@/services/environment';

interface Presses {
  onPress?: () => void;
  onLongPress?: () => void;
}

/** How long a text must have been visible in a browser, in ms, before a press without `onPressIn` counts. */
const TIME_TO_READ = 1000;

/** Ignores a press if the text has changed since the finger went down, for example because a rival's bid came in. */
export const usePressAsRead = (read: string | undefined, { onPress, onLongPress }: Presses) => {
  const held = useRef<string>(undefined);
  const [shown, setShown] = useState({ read, at: 0 });
  if (shown.read !== read) setShown({ read, at: Date.now() });
  // Browsers call `onPress` even if the press began while the button was disabled. The user may not have read the text
  // that the button shows since then.
  const isReadable = () => !isWeb || Date.now() - shown.at > TIME_TO_READ;
  // A screen reader's press comes without `onPressIn`, so it must not be compared with an earlier touch.
  const letGo = () => {
    const isAsRead = held.current === undefined ? isReadable() : held.current === read;
    held.current = undefined;
    return isAsRead;
  };
  return {
    // Browsers would otherwise call `onPressIn` late.
    delayPressIn: 0,
    onPressIn: () => {
      held.current = read;
    },
    onPress: () => {
      if (letGo()) onPress?.();
    },
    onLongPress:
      onLongPress &&
      (() => {
        letGo();
        onLongPress();
      }),
  };
};
