import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { ListingName } from '@/components/listings/ListingName';
import { useProductNameHeight } from '@/components/listings/useProductNameHeight';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';

interface UtilCellProps {
  size: number;
  title: string;
  content: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A tile between product tiles that triggers an action. */
export const UtilCell = ({ size, title, content, onPress, style }: UtilCellProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={title}
    disabled={!onPress}
    onPress={onPress}
    style={[{ width: size, height: size + useProductNameHeight() }, style]}
  >
    <Center style={[styles.square, { height: size }]}>{content}</Center>
    <ListingName style={styles.title}>{title}</ListingName>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  square: {
    borderRadius: 16,
    backgroundColor: Colors.White,
    ...Shadow1Style,
    ...(Platform.OS === 'android' && { borderWidth: 1, borderColor: Colors.Gray10 }),
  },
  title: { alignSelf: 'center', textAlign: 'center' },
});
