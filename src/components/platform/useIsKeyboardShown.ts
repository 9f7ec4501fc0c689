import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export const useIsKeyboardShown = () => {
  const [isShown, setShown] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isShown;
};
