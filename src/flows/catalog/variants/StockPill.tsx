import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const StockPill = ({ count }: { count: number }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ borderRadius: rpx(9), paddingHorizontal: rpx(7), backgroundColor: Colors.Gray6 }}>
      <Typography.Label numberOfLines={1} lineHeight={rpx(18)} color={Colors.Gray2}>
        {String(count)}
      </Typography.Label>
    </View>
  );
};
