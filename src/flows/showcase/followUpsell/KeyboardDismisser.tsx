import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { useIsKeyboardShown } from '@/components/platform/useIsKeyboardShown';

/** While the keyboard is open, a tap beside the controls closes it. */
const KeyboardDismisser = () =>
  useIsKeyboardShown() && (
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={StyleSheet.absoluteFill} />
  );
export default KeyboardDismisser;
