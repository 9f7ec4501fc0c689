import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Placeholder for an empty row: says what will be here, above grey tiles in the shape of the items. */
export const EmptyRow = ({ text, count, tile }: { text: string; count: number; tile: ViewStyle }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View>
      <Typography.Label color={Colors.Gray4} marginVertical={rpx(10)}>
        {text}
      </Typography.Label>
      <View style={[styles.row, { gap: rpx(10) }]}>
        {[...Array(count).keys()].map((place) => (
          <View key={place} style={[styles.tile, { borderRadius: rpx(10) }, tile]} />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden' },
  tile: { backgroundColor: '#f5f5f5' },
});
