/*
 * Draws a coupon's cell in its possible states. Each preset wraps the same `PromoCodeCell` and
 * differs in the badge, and for coupons that are of no more use also in opacity. The presets don't
 * check the coupon: the caller decides which state applies.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { BadgeContainer } from '@/appComponents/coupons/BadgeContainer';
import { BadgeText } from '@/appComponents/coupons/BadgeText';
import { PromoCodeCell } from '@/appComponents/coupons/PromoCodeCell';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { gradientFill } from '@/components/look/gradientFill';
import type { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';

interface PresetProps {
  coupon: UniversalCoupon;
}

/**
 * The gradient badges leave out `backgroundColor`, as their colour comes from the `Fill` around
 * the text.
 */
const textBadge = (text: string, color: string, backgroundColor?: string) => (
  <BadgeContainer style={{ backgroundColor }}>
    <BadgeText style={{ color }}>{text}</BadgeText>
  </BadgeContainer>
);

/**
 * The outer view rounds the corners: with its `overflow: 'hidden'` it cuts off the gradient, which
 * would otherwise fill the whole rectangle.
 */
const GradientBadge = ({
  Fill,
  children,
}: {
  Fill: ReturnType<typeof gradientFill>;
  children: ReactNode;
}) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.clipped, { borderRadius: rpx(5) }]}>
      <Fill>{children}</Fill>
    </View>
  );
};
/**
 * Made once, at module level: a fill created during a render could be a new component type each
 * time, and React would then remount what is inside.
 */
const WhiteToGreen = gradientFill('#FFFFFF', '#B6F5A0');
const PurpleToCyan = gradientFill('#794CF5', '#22B8CF');

export const Used = ({ coupon }: PresetProps) => (
  <PromoCodeCell coupon={coupon} style={styles.over} badge={textBadge('used', '#5F636C', '#F3F3F4')} />
);
export const Expired = ({ coupon }: PresetProps) => (
  <PromoCodeCell coupon={coupon} style={styles.over} badge={textBadge('expired', '#ffffff', SHADE)} />
);
export const Ready = ({ coupon }: PresetProps) => (
  <PromoCodeCell
    coupon={coupon}
    badge={<GradientBadge Fill={WhiteToGreen}>{textBadge('ready', '#000')}</GradientBadge>}
  />
);
export const ZeroLeft = ({ coupon }: PresetProps) => (
  <PromoCodeCell coupon={coupon} badge={textBadge('0 left', '#fff', SHADE)} />
);
/**
 * `textStyle` is handed through to the cell, so that a caller can restyle the text and keep the
 * badge.
 */
export const Redeemable = ({ coupon, textStyle }: PresetProps & { textStyle?: StyleProp<TextStyle> }) => (
  <PromoCodeCell
    coupon={coupon}
    textStyle={textStyle}
    badge={<GradientBadge Fill={PurpleToCyan}>{textBadge('add', '#fff')}</GradientBadge>}
  />
);

/**
 * With the `evenodd` rule, the area inside the path's second outline stays unfilled.
 */
export const LockedIcon = ({ size = 12 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 12 12">
    <Path
      fill="#fff"
      fillRule="evenodd"
      d="M3.2 5V3.8a2.8 2.8 0 0 1 5.6 0V5H9a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1V6a1 1 0 0 1 1-1h.2Zm1.3 0h3V3.8a1.5 1.5 0 0 0-3 0V5Z"
    />
  </Svg>
);
export const LockedBadge = () => (
  <BadgeContainer aria-label="Locked" style={styles.lock}>
    <LockedIcon />
  </BadgeContainer>
);
export const Locked = ({ coupon }: PresetProps) => <PromoCodeCell coupon={coupon} badge={<LockedBadge />} />;

/**
 * Declared below the presets, which works because they read it only when they render. Using it in
 * a constant further up would throw while the module loads.
 */
const SHADE = '#00000054';
const styles = StyleSheet.create({
  over: { opacity: 0.5 },
  clipped: { overflow: 'hidden' },
  lock: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 0,
    paddingHorizontal: 0,
    backgroundColor: SHADE,
  },
});
