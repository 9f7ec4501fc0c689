import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface ShowSettingsTableCellProps {
  icon: ReactNode;
  text: string;
  rightSide: ReactNode;
}

export const ShowSettingsTableCell = ({ icon, text, rightSide }: ShowSettingsTableCellProps) => (
  <View style={styles.row}>
    {icon}
    <Typography.Text semiBold size={14} lineHeight={22} style={styles.text}>
      {text}
    </Typography.Text>
    {rightSide}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 5,
    paddingHorizontal: 16,
    backgroundColor: Colors.White,
  },
  text: { flex: 1 },
});
