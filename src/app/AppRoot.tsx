import { memo, type PropsWithChildren } from 'react';
import { Animated, StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { keepFocusInView, keyboardLift } from '@/components/navigation/useKeyboardManagerMonitor';

export const AppRoot = memo(({ children }: PropsWithChildren) => (
  <GestureHandlerRootView style={styles.root}>
    {/* The app's background is black, so the status bar's texts are light. White pages ask for dark texts. */}
    <StatusBar barStyle="light-content" />
    <Animated.View
      onFocus={keepFocusInView}
      style={[styles.content, { transform: [{ translateY: keyboardLift }] }]}
    >
      {children}
    </Animated.View>
  </GestureHandlerRootView>
));

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#000' }, content: { flex: 1 } });
