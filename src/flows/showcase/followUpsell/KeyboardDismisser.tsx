import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { useIsKeyboardShown } from '@/components/platform/useIsKeyboardShown';

/** While somebody writes, a tap beside the controls puts the keyboard away. */
const KeyboardDismisser = () =>
  useIsKeyboardShown() && (
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={StyleSheet.absoluteFill} />
  );
export default KeyboardDismisser;
