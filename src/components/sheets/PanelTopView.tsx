import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PanelTopViewProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Stays at the top of a panel while its content scrolls under it. */
export const PanelTopView = ({ style, children }: PanelTopViewProps) => (
  <View style={[styles.top, style]}>{children}</View>
);

const styles = StyleSheet.create({ top: { position: 'absolute', top: 0, left: 0, right: 0, padding: 15 } });
