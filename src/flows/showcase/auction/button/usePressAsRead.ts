import { useRef } from 'react';

interface Presses {
  onPress?: () => void;
  onLongPress?: () => void;
}

/** Ignores a press if the text has changed since the finger went down, for example because a rival's bid came in. */
export const usePressAsRead = (read: string | undefined, { onPress, onLongPress }: Presses) => {
  const held = useRef<string>(undefined);
  // A screen reader's press comes without `onPressIn`, so it must not be compared with an earlier touch.
  const letGo = () => {
    const isAsRead = (held.current ?? read) === read;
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
