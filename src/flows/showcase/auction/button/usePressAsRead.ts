import { useRef } from 'react';

interface Presses {
  onPress?: () => void;
  onLongPress?: () => void;
}

/** A rival's bid may change the price under a finger or a key, which then has pressed what nobody has read. */
export const usePressAsRead = (read: string | undefined, { onPress, onLongPress }: Presses) => {
  const held = useRef<string>(undefined);
  // A screen reader's press comes without a touch, and must not be held against the last one.
  const letGo = () => {
    const isAsRead = (held.current ?? read) === read;
    held.current = undefined;
    return isAsRead;
  };
  return {
    // Browsers would tell of it later.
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
