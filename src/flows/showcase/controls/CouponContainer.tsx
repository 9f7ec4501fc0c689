import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { gradientFill } from '@/components/look/gradientFill';
import { Shadow2Style } from '@/components/look/Shadow2Style';
import { Typography } from '@/components/look/Typography';
import { LockedIcon } from '@/flows/coupons/promoCodeCellPresets';

interface Count {
  count: number;
  /** Shows a lock instead of the count, because the viewer can't use some of the coupons yet. */
  lock: boolean;
}

const Ring = gradientFill(Colors.Lime, '#22B8CF', Colors.Purple);
const CountBackground = gradientFill('#8F5BFF', Colors.DarkPurple);

export const CountBadge = ({
  size,
  count,
  lock,
  style,
}: Count & { size: number; style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  if (!count && !lock) return null;
  return (
    <CountBackground
      style={[styles.count, Shadow2Style, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      {lock ? (
        <LockedIcon size={rpx(12)} />
      ) : (
        <Typography.Text bold size={rpx(10)} lineHeight={rpx(12)} color={Colors.White}>
          {count}
        </Typography.Text>
      )}
    </CountBackground>
  );
};

/** A coupon's picture in a colourful ring, with the number of coupons. */
export const CouponContainer = ({
  count,
  lock,
  children,
}: Count & { children: (look: { imageSize: number }) => ReactNode }) => {
  const { rpx } = useResponsiveContext();
  const imageSize = rpx(50) - 2 * rpx(2);
  return (
    <Center style={{ width: rpx(50), height: rpx(50) }}>
      <Ring style={[StyleSheet.absoluteFill, { borderRadius: rpx(25) }]} />
      <View style={[styles.clip, { width: imageSize, height: imageSize, borderRadius: imageSize / 2 }]}>
        {children({ imageSize })}
      </View>
      <CountBadge size={rpx(count > 0 ? 22 : 17)} count={count} lock={lock} style={styles.badge} />
    </Center>
  );
};

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  count: { alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: -4, right: -4 },
});
