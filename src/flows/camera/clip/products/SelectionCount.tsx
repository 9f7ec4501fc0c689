import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { MOST_PRODUCTS } from './selection';

export const SelectionCount = ({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) => {
  const text = { medium: true, size: useResponsiveContext().rpx(13) };
  return (
    <View style={[styles.row, style]}>
      <Typography.Text {...text}>{`Select a max of ${MOST_PRODUCTS} products`}</Typography.Text>
      <Typography.Text {...text}>{`${count}/${MOST_PRODUCTS}`}</Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });
