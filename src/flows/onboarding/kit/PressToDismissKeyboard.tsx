import { Keyboard, Pressable, StyleSheet } from 'react-native';

/** An invisible layer behind a page's controls: a tap beside them closes the keyboard. */
export const PressToDismissKeyboard = () => (
  <Pressable accessible={false} focusable={false} onPress={Keyboard.dismiss} style={styles.area} />
);

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
