import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const topLeft = { x: 0, y: 0 };
const bottomRight = { x: 1, y: 1 };

interface SelectorGradientBgContainerProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A background like a sky at sunset, with light from above. */
export const SelectorGradientBgContainer = ({ style, children }: SelectorGradientBgContainerProps) => (
  <LinearGradient
    colors={['#2B85D8', '#EDB3D7', '#EDD0AB']}
    locations={[0, 0.4948, 1]}
    start={topLeft}
    end={bottomRight}
    style={[styles.box, style]}
  >
    <LinearGradient
      colors={['rgba(255, 255, 255, 0.28)', 'rgba(255, 255, 255, 0)']}
      style={[StyleSheet.absoluteFill, styles.light]}
    />
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  box: { borderRadius: 8, overflow: 'hidden', maxWidth: '100%', maxHeight: '100%' },
  light: { height: '45%' },
});
