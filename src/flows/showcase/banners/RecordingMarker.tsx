import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const RecordingMarker = () => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { gap: rpx(4) }]}>
      <View style={[styles.dot, { width: rpx(6), height: rpx(6), borderRadius: rpx(3) }]} />
      <Typography.Text semiBold size={rpx(12)} color={Colors.Red}>
        Recording
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: { backgroundColor: Colors.Red },
});
