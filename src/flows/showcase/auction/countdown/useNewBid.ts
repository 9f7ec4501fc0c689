import { useEffect, useState } from 'react';
import {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { roundTo } from '@/domain/basics/roundTo';
import { useVolatileSharedValue } from '@/flows/showcase/auction/useVolatileSharedValue';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';

const DROP = 200;
/** Time for the views of an animation to render before it starts, in ms. */
const READY = 30;
const LANDED = DROP + 50;

interface NewBidOptions {
  avatarUrl: string;
  bidPrice: number;
  size: number;
  /** The scale of the avatar within the ring. */
  avatarScale: Readonly<SharedValue<number>>;
  /** The second that flashes now, or 0. Its own pulse replaces the ripple. */
  flashing: Readonly<SharedValue<number>>;
}

/** Returns a function that sets a named timeout. All of them are cleared on unmount. */
const useTimers = () => {
  const timers = useStableRef(() => new Map<string, ReturnType<typeof setTimeout>>());
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return usePersistFn((name: string, delay: number, run: () => void) => {
    clearTimeout(timers.get(name));
    timers.set(name, setTimeout(run, delay));
  });
};

/** Animates a new bid: the bidder's avatar drops into the ring with a ripple, and the price increase floats up. */
export const useNewBid = ({ avatarUrl, bidPrice, size, avatarScale, flashing }: NewBidOptions) => {
  const later = useTimers();
  const [underneath, setUnderneath] = useState(avatarUrl);
  const [onTop, setOnTop] = useState(avatarUrl);
  const high = -1.2 * size;
  const drop = useSharedValue(0);
  const ripple = useSharedValue(0);
  useVolatileSharedValue(
    avatarUrl,
    usePersistFn((url: string, before: string | null) => {
      if (before === null) return;
      drop.value = high;
      later('drop', READY, () => {
        setOnTop(url);
        ripple.value = 0;
        ripple.value = withTiming(1, { duration: 500, easing: Easing.linear });
        drop.value = withTiming(0, { duration: DROP, easing: Easing.linear });
      });
      later('land', LANDED, () => setUnderneath(url));
    }),
  );

  const [rise, setRise] = useState('');
  const peak = -0.65 * size;
  const float = useSharedValue(0);
  useVolatileSharedValue(
    bidPrice,
    usePersistFn((price: number, before: number | null) => {
      if (before === null || price <= before) return;
      float.value = 0;
      setRise(`+$${roundTo(price - before).toFixed(2)}`);
      later('float', READY, () => {
        float.value = withTiming(peak, { duration: 750, easing: Easing.out(Easing.quad) }, (finished) => {
          if (finished) float.value = 0;
        });
      });
    }),
  );

  const dropping = useAnimatedStyle(() => ({
    opacity: interpolate(drop.value, [high, 0], [0, 1]),
    transform: [
      { translateY: drop.value },
      { scale: interpolate(drop.value, [high, 0], [0.5, avatarScale.value]) },
    ],
  }));
  const rippling = useAnimatedStyle(() => {
    const isPlaying = ripple.value > 0 && ripple.value < 1 && !flashing.value;
    return { opacity: isPlaying ? 0.75 * (1 - ripple.value) : 0, transform: [{ scale: 1 + ripple.value }] };
  });
  const floating = useAnimatedStyle(() => ({
    opacity: interpolate(float.value, [peak, 0.85 * peak, 0], [0, 1, 1]),
    transform: [
      { translateY: float.value },
      { scale: interpolate(float.value, [peak, 0.1 * peak, 0], [1, 1, 0]) },
    ],
  }));
  return { underneath, onTop, rise, dropping, rippling, floating };
};
