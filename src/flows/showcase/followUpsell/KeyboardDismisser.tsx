import { useEffect, useState } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';

/** While somebody writes, a tap beside the controls puts the keyboard away. */
const KeyboardDismisser = () => {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return (
    isShown && <Pressable accessible={false} onPress={Keyboard.dismiss} style={StyleSheet.absoluteFill} />
  );
};
export default KeyboardDismisser;
