import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { gradientFill } from '@/components/look/gradientFill';
import { Typography } from '@/components/look/Typography';

/** The same colours as on the button that enters a giveaway. */
const Sweep = gradientFill('#D4FB7C', '#9BE4F5', '#EDB4FF', '#FFBDCB');

const GiveawayBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const box = { minWidth: rpx(52), minHeight: rpx(24), paddingVertical: rpx(5), paddingHorizontal: rpx(10) };
  return (
    <Sweep style={[styles.badge, box, { borderRadius: rpx(6) }, style]}>
      <Typography.Label bold size={rpx(10)} color={Colors.Black}>
        GIVEAWAY
      </Typography.Label>
    </Sweep>
  );
};

export { GiveawayBadge as ListingDetailGiveawayTypeBadge };

/** For the rounded top left corner of a product tile. */
export const ListingThumbnailGiveawayTypeBadge = () => (
  <GiveawayBadge style={{ borderTopLeftRadius: useResponsiveContext().rpx(12) }} />
);

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
