import { useEffect } from 'react';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { DefaultCouponIcon } from './DefaultCouponIcon';

export const COUPON_REPEAT_COUNT = 2;

/** The default coupon icon, which grows and wobbles twice. */
export const CouponAnimation = ({ size }: { size: number }) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    const once = withTiming(1, { duration: 1100, easing: Easing.inOut(Easing.quad) });
    progress.value = withDelay(300, withRepeat(once, COUPON_REPEAT_COUNT));
  }, [progress]);
  const waving = useAnimatedStyle(() => ({
    transform: [
      { scale: interpolate(progress.value, [0, 0.25, 0.75, 1], [1, 1.12, 1.12, 1]) },
      { rotate: `${interpolate(progress.value, [0, 0.2, 0.4, 0.6, 0.8, 1], [0, -9, 9, -7, 5, 0])}deg` },
    ],
  }));
  return (
    <Animated.View style={[{ width: size, height: size }, waving]}>
      <DefaultCouponIcon size={size} />
    </Animated.View>
  );
};
