import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Marks a card that has to be entered once more. */
export const VerifyBadge = () => {
  const { rpx } = useResponsiveContext();
  return (
    <View
      style={{
        paddingVertical: rpx(3),
        paddingHorizontal: rpx(8),
        borderRadius: rpx(6),
        backgroundColor: '#FDE7E9',
      }}
    >
      <Typography.Text bold size={rpx(10)} lineHeight={rpx(14)} color={Colors.Red}>
        VERIFY
      </Typography.Text>
    </View>
  );
};
