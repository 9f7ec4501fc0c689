import { StyleSheet, TouchableOpacity } from 'react-native';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface AddProductCellProps {
  size: number;
  title: string;
  onPress: () => void;
}

export const AddProductCell = ({ size, title, onPress }: AddProductCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.tile, { width: size, height: size, borderRadius: rpx(8), padding: rpx(8), gap: rpx(8) }]}
    >
      <PlusIcon fill={Colors.Lime} size={rpx(28)} />
      <Typography.Label semiBold align="center" size={rpx(11)} lineHeight={rpx(15)} color={Colors.Lime}>
        {title}
      </Typography.Label>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#161616' },
});
