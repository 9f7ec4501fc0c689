import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Marks the card or address that is used unless another one is chosen. */
export const DefaultBadge = () => {
  const { rpx } = useResponsiveContext();
  return (
    <View
      style={{
        paddingVertical: rpx(3),
        paddingHorizontal: rpx(8),
        borderRadius: rpx(6),
        backgroundColor: Colors.Gray6,
      }}
    >
      <Typography.Text semiBold size={rpx(10)} lineHeight={rpx(14)} color={Colors.Gray2}>
        Default
      </Typography.Text>
    </View>
  );
};
