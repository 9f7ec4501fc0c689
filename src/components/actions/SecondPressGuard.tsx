import { StyleSheet, View } from 'react-native';
import { useHasPassed } from '@/services/async/useHasPassed';

interface SecondPressGuardProps {
  /** In ms. Half a second is enough where a press costs nothing and can be undone. */
  duration?: number;
}

/**
 * Covers new content for a moment, so that a double press on what was there before doesn't trigger the new buttons.
 * Change its `key` to start again. Keyboard input isn't blocked.
 */
export const SecondPressGuard = ({ duration = 1000 }: SecondPressGuardProps) =>
  // Without `collapsable={false}`, the phone app would leave out a view that draws nothing.
  !useHasPassed(duration) && <View collapsable={false} style={StyleSheet.absoluteFill} />;
