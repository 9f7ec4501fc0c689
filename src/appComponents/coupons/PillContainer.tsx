import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PillContainerProps {
  withoutBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const PillContainer = ({ withoutBorder = false, style, children }: PillContainerProps) => (
  <View style={[styles.row, !withoutBorder && styles.frame, style]}>{children}</View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  frame: Platform.select<ViewStyle>({
    android: { borderWidth: 1, borderColor: '#EEE' },
    default: { borderWidth: 1, borderColor: 'transparent', boxShadow: '0px 0.5px 1px rgba(0, 0, 0, 0.4)' },
  }),
});
