import { type ReactNode, useCallback, useLayoutEffect, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { BehaviorSubject } from 'rxjs';
import { ShowCaseRowContext } from '@/flows/showcase/context/ShowCaseRowContext';
import { ShowCaseSwipeContext } from '@/flows/showcase/context/ShowCaseSwipeContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';
import { RowPlaceContext } from './RowPlaceContext';
import { pulledPlace, restingIndex } from './rowPhysics';

const SPRING = { mass: 1, stiffness: 260, damping: 32, overshootClamping: true };
/** A swipe leaves the page if it is longer (in widths) or faster (in widths per second) than these. */
const FAR_ENOUGH_TO_LEAVE = 0.35;
const FAST_ENOUGH_TO_LEAVE = 1.5;

interface ShowCaseRowGestureContainerProps {
  initialIndex: number;
  currentIndex: number;
  totalCount: number;
  onSwitch: (index: number) => void;
  onDismiss: () => void;
  children: ReactNode;
}

/** Vertical swipes switch between shows. A swipe to the right leaves the page. */
export const ShowCaseRowGestureContainer = ({
  initialIndex,
  currentIndex,
  totalCount,
  children,
  ...handlers
}: ShowCaseRowGestureContainerProps) => {
  const { width, height } = useWindowDimensions();
  const onSwitch = usePersistFn(handlers.onSwitch);
  const onDismiss = usePersistFn(handlers.onDismiss);
  const enabled$ = useStableRef(() => new BehaviorSubject(true));
  const place = useSharedValue(currentIndex);
  const heading = useSharedValue(currentIndex);
  const heldAt = useSharedValue(0);
  const aside = useSharedValue(0);
  const last = totalCount - 1;

  const go = useCallback(
    (index: number, velocity = 0) => {
      'worklet';
      place.value = withSpring(index, { ...SPRING, velocity });
      if (index === heading.value) return;
      heading.value = index;
      scheduleOnRN(onSwitch, index);
    },
    [place, heading, onSwitch],
  );

  // If the row itself has changed, keep the current show in view, without an animation.
  useLayoutEffect(() => {
    if (heading.value === currentIndex) return;
    heading.value = currentIndex;
    place.value = currentIndex;
  }, [heading, place, currentIndex]);

  const makeGesture = useCallback(
    (enabled: boolean) =>
      Gesture.Race(
        Gesture.Pan()
          .enabled(enabled && last > 0)
          .activeOffsetY([-16, 16])
          .failOffsetX([-24, 24])
          .onStart(() => {
            cancelAnimation(place);
            heldAt.value = place.value;
          })
          .onUpdate(({ translationY }) => {
            place.value = pulledPlace(heldAt.value - translationY / height, last);
          })
          .onEnd(({ velocityY }) => {
            const velocity = -velocityY / height;
            go(restingIndex(heading.value, place.value, velocity, last), velocity);
          }),
        Gesture.Pan()
          .enabled(enabled)
          .activeOffsetX(24)
          .failOffsetY([-16, 16])
          .onUpdate(({ translationX }) => {
            aside.value = Math.max(translationX / width, 0);
          })
          .onEnd(({ velocityX }) => {
            const leaves = aside.value > FAR_ENOUGH_TO_LEAVE || velocityX / width > FAST_ENOUGH_TO_LEAVE;
            aside.value = withTiming(leaves ? 1 : 0, { duration: 200 }, (finished) => {
              if (finished && leaves) scheduleOnRN(onDismiss);
            });
          }),
      ),
    [width, height, last, place, heading, heldAt, aside, go, onDismiss],
  );

  const step = usePersistFn((by: 1 | -1) => {
    const index = Math.min(Math.max(heading.value + by, 0), last);
    if (index !== heading.value) go(index);
  });
  const swipe = useMemo(() => ({ makeGesture, step }), [makeGesture, step]);
  const page = useAnimatedStyle(() => ({ transform: [{ translateX: `${aside.value * 100}%` }] }));
  const row = useMemo(
    () => ({ currentIndex, initialIndex, enabled$ }),
    [currentIndex, initialIndex, enabled$],
  );
  return (
    <Animated.View style={[styles.page, page]}>
      <View style={styles.row}>
        <ShowCaseRowContext value={row}>
          <ShowCaseSwipeContext value={swipe}>
            <RowPlaceContext value={place}>{children}</RowPlaceContext>
          </ShowCaseSwipeContext>
        </ShowCaseRowContext>
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flex: 1, backgroundColor: 'black', overflow: 'hidden' },
});
