import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { ignoreClickAfterDrag } from '@/components/sheets/ignoreClickAfterDrag';
import { useHasPassed } from '@/services/async/useHasPassed';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { SnackbarActions } from './Snackbar';
import { SnackbarExitContext } from './SnackbarExitContext';
import { snackbarDebug } from './snackbarDebug';
import type { SnackbarStyles } from './useSnackbarStylePresets';
import { whenIdle } from './whenIdle';

export interface SnackbarBaseProps extends SnackbarActions {
  styles?: SnackbarStyles;
  /** How many milliseconds the card waits before it slides in, and again before it slides out. */
  delay?: number;
  children?: ReactNode;
}

const HIDDEN = -50;
/** If the card is swiped up by less than this, it returns to its place. */
const SWIPE = 10;
const PRESS_DELAY = 100;
/** In ms. A press soon after the card has appeared was meant for the page beneath, and passes through the card. */
const PASSES_PRESSES = 1000;

/** The snackbar's card: slides in from above, and out again when its time is up or when it is swiped up. */
export const SnackbarBase = ({ styles, delay = 0, onPress, onDismiss, children }: SnackbarBaseProps) => {
  const isMobile = useIsMobileLayout();
  const insets = useSafeAreaInsets();
  const exit = useContext(SnackbarExitContext);
  const takesPresses = useHasPassed(delay + PASSES_PRESSES);
  const [isLeaving, setIsLeaving] = useState(false);
  /** True once the card slides out. Swipes are ignored then: they would stop the animation, and the card would stay. */
  const slidesOut = useSharedValue(false);
  const offset = useSharedValue(HIDDEN);
  const start = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the card slides in only once
  useEffect(() => {
    const slide = (to: number, then: () => void) => {
      const end = (finished?: boolean) => {
        'worklet';
        if (finished) scheduleOnRN(then);
      };
      offset.value = withDelay(delay, withTiming(to, { duration: 300 }, end));
    };
    slide(0, () => {});
    if (exit)
      exit.current = (whenGone) => {
        setIsLeaving(true);
        slidesOut.value = true;
        slide(HIDDEN, whenGone);
      };
  }, []);

  const onSwipedAway = usePersistFn(() => {
    snackbarDebug('dismissed by swipe gesture');
    onDismiss?.();
  });
  const swipe = Gesture.Pan()
    .minDistance(4)
    .onBegin(({ absoluteY }) => {
      start.value = absoluteY;
    })
    .onUpdate(({ absoluteY }) => {
      if (!slidesOut.value) offset.value = Math.min(absoluteY - start.value, 0);
    })
    .onEnd(({ absoluteY }) => {
      scheduleOnRN(ignoreClickAfterDrag);
      if (slidesOut.value) return;
      const gone = (finished?: boolean) => {
        'worklet';
        if (finished) scheduleOnRN(onSwipedAway);
      };
      offset.value =
        start.value - absoluteY < SWIPE
          ? 0
          : withTiming(HIDDEN, { duration: 350, easing: Easing.linear }, gone);
    });

  const press = () => {
    onDismiss?.();
    snackbarDebug('user pressed snack bar');
    whenIdle(() => setTimeout(() => onPress?.(), PRESS_DELAY));
  };
  const motion = useAnimatedStyle(() => ({
    opacity: interpolate(offset.value, [HIDDEN, 0], [0, 1], 'clamp'),
    transform: [{ translateY: offset.value }],
  }));
  const place = isMobile
    ? { right: insets.right + 15, top: insets.top + 5, left: insets.left + 15 }
    : { right: insets.right + 100, top: insets.top + 50 };
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        style={[looks.bar, place, styles?.bar, motion]}
        pointerEvents={isLeaving || !takesPresses ? 'none' : 'box-none'}
        role="alert"
      >
        <TouchableOpacity
          style={[Shadow1Style, looks.card, styles?.contentContainer]}
          activeOpacity={onPress ? 0.6 : 1}
          onPress={onPress && press}
        >
          {children}
        </TouchableOpacity>
      </Animated.View>
    </GestureDetector>
  );
};

const looks = StyleSheet.create({
  bar: {
    position: 'absolute',
    flexDirection: 'row',
    justifyContent: 'flex-end',
    maxWidth: 400,
    backgroundColor: '#fff',
    borderRadius: 10,
  },
  card: { flex: 1, maxWidth: 400, borderRadius: 10, overflow: 'hidden' },
});
