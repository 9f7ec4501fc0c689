import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { couponOfferContent } from '@/domain/coupon/couponTexts';
import type { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';
import { CouponImage } from './CouponImage';

interface PromoCodeCellProps {
  coupon: UniversalCoupon;
  imageSize?: number;
  badge?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A coupon as a card: its picture, its name and what it is worth. */
export const PromoCodeCell = memo(({ coupon, imageSize, badge, textStyle, style }: PromoCodeCellProps) => {
  const { rpx } = useResponsiveContext();
  const size = imageSize ?? rpx(110);
  const label = {
    semiBold: true,
    align: 'center',
    numberOfLines: 1,
    size: rpx(12),
    lineHeight: rpx(14),
    style: textStyle,
  } as const;
  return (
    <View style={[{ width: size }, style]}>
      <View style={[styles.picture, { borderRadius: rpx(12), marginBottom: rpx(2) }]}>
        <CouponImage coupon={coupon} size={size} />
        {badge && <View style={[styles.badge, { top: rpx(5), left: rpx(5) }]}>{badge}</View>}
      </View>
      <View style={{ height: 2 * rpx(14) }}>
        {!!coupon.name && <Typography.Text {...label}>{coupon.name}</Typography.Text>}
        <Typography.Text {...label} textTransform="capitalize">
          {couponOfferContent(coupon)}
        </Typography.Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ picture: { overflow: 'hidden' }, badge: { position: 'absolute' } });
