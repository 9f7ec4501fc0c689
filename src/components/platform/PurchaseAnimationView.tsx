import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { Avatar } from '@/components/avatars/Avatar';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export interface Purchase {
  buyerAvatarURL?: string;
  buyerName: string;
  sellerAvatarURL?: string;
  sellerName: string;
  count: number;
}
export interface PurchaseAnimationHandle {
  animate(purchase: Purchase): void;
}

const SIZE = 72;
/** The distance from which the two avatars slide in. */
const WAY = 160;

/** The avatars of buyer and seller slide together in the middle of the view, and fade out again. */
export const PurchaseAnimationView = ({ ref }: { ref?: Ref<PurchaseAnimationHandle> }) => {
  const [purchase, setPurchase] = useState<Purchase>();
  // 0: away, 1: together, 2: gone
  const meeting = useSharedValue(0);

  useImperativeHandle(ref, () => ({
    animate: (next) => {
      setPurchase(next);
      meeting.value = 0;
      meeting.value = withSequence(
        withSpring(1, { mass: 1, damping: 14, stiffness: 140 }),
        withDelay(1400, withTiming(2, { duration: 350, easing: Easing.in(Easing.quad) })),
      );
    },
  }));

  const whole = useAnimatedStyle(() => ({
    // The spring overshoots 1 before it settles, so the exit animation begins only at 1.2.
    opacity: interpolate(meeting.value, [0, 0.3, 1.2, 2], [0, 1, 1, 0], 'clamp'),
    transform: [{ translateY: interpolate(meeting.value, [1.2, 2], [0, -60], 'clamp') }],
  }));
  const buyer = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(meeting.value, [0, 1], [-WAY, 8], 'extend') }],
  }));
  const seller = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(meeting.value, [0, 1], [WAY, -8], 'extend') }],
  }));
  const caption = useAnimatedStyle(() => ({
    opacity: interpolate(meeting.value, [0.8, 1], [0, 1], 'clamp'),
  }));

  if (!purchase) return null;
  return (
    <View style={styles.place} pointerEvents="none">
      <Animated.View testID="purchase" style={[styles.scene, whole]}>
        <View style={styles.row}>
          <Animated.View style={buyer}>
            <Avatar avatar={purchase.buyerAvatarURL} size={SIZE} style={styles.buyer} />
          </Animated.View>
          <Animated.View style={seller}>
            <Avatar avatar={purchase.sellerAvatarURL} size={SIZE} style={styles.seller} />
          </Animated.View>
        </View>
        <Animated.View style={[styles.caption, caption]}>
          <Typography.Title level={4} color={Colors.Black}>
            {purchase.buyerName}
          </Typography.Title>
          <Typography.Label color={Colors.Black}>
            {`bought ${purchase.count} from ${purchase.sellerName}`}
          </Typography.Label>
        </Animated.View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  scene: { alignItems: 'center' },
  row: { flexDirection: 'row' },
  buyer: { borderWidth: 3, borderColor: Colors.Lime, backgroundColor: Colors.Gray2 },
  seller: { borderWidth: 3, borderColor: Colors.Purple, backgroundColor: Colors.Gray2 },
  caption: {
    marginTop: -10,
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 18,
    borderRadius: 20,
    backgroundColor: Colors.Lime,
  },
});
