import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { GiftBoxIcon } from '@/components/icons/GiftBoxIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { gradientFill } from '@/components/look/gradientFill';
import { Typography } from '@/components/look/Typography';

const Background = gradientFill(Colors.Purple, Colors.Magenta);

export const ReferralGiftBanner = ({ onPress }: { onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity role="button" onPress={onPress}>
      <Background style={[styles.banner, { gap: rpx(14), padding: rpx(16), borderRadius: rpx(14) }]}>
        <View style={{ flex: 1, gap: rpx(4) }}>
          <Typography.Title level={4} color={Colors.White}>
            Send a gift to a friend
          </Typography.Title>
          <Typography.Label color={Colors.White}>
            Choose from a hand-picked selection of items to send to a friend, courtesy of Zezozoredaz.
          </Typography.Label>
        </View>
        <GiftBoxIcon size={rpx(52)} fill={Colors.Lime} />
      </Background>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
});
