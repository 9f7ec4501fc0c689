import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SelectionMark } from '@/appComponents/addresses/SelectionMark';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface ViewerCellProps {
  name: string;
  picture: ReactNode;
  isSelected: boolean;
  onPress: () => void;
}

/** Somebody who can be chosen. */
export const ViewerCell = ({ name, picture, isSelected, onPress }: ViewerCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      style={[styles.row, { height: rpx(50), gap: rpx(10) }]}
    >
      {picture}
      <Typography.Text semiBold color={Colors.Gray2} numberOfLines={1} style={styles.name}>
        {name}
      </Typography.Text>
      <SelectionMark isSelected={isSelected} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.Gray9,
  },
  name: { flex: 1 },
});
