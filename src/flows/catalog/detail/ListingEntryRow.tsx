import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface ListingEntryRowProps {
  title: string;
  icon?: ReactNode;
  onPress: () => void;
  /** Shown at the right end of the row. */
  children: ReactNode;
}

/** Opens another page of the editor, and shows what is set there. */
export const ListingEntryRow = ({ title, icon, onPress, children }: ListingEntryRowProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[
        styles.row,
        { gap: rpx(8), minHeight: rpx(44), borderRadius: rpx(8), paddingHorizontal: rpx(14) },
      ]}
    >
      {icon}
      <Typography.Text medium numberOfLines={1} style={styles.title}>
        {title}
      </Typography.Text>
      {children}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderColor: Colors.Gray10 },
  title: { flex: 1 },
});
