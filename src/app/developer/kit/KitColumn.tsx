import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';

interface KitColumnProps {
  look: 'light' | 'dark';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A page as wide as a phone, in one of the two styles. */
export const KitColumn = ({ look, style, children }: KitColumnProps) => (
  <UserInterfaceIdiomProvider name="kit" userInterfaceStyle={look}>
    <View style={[styles.column, { backgroundColor: look === 'light' ? '#f5f5f7' : '#000' }, style]}>
      {children}
    </View>
  </UserInterfaceIdiomProvider>
);

const styles = StyleSheet.create({ column: { width: 390, padding: 20, gap: 12 } });
