import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistFn } from '@/services/async/usePersistFn';

interface DraggableWindowOptions {
  enabled: boolean;
  /** How far the window may go to the left of its resting place, and above it. */
  room: { left: number; up: number };
  onTap: () => void;
}

const fade = { duration: 350, easing: Easing.inOut(Easing.linear) };

/** A window that stays where it is let go, and fades while it is touched. A finger that has moved it taps nothing. */
export const useDraggableWindow = ({ enabled, room, onTap }: DraggableWindowOptions) => {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ x: 0, y: 0 });
  const touched = useSharedValue(0);
  const tapped = usePersistFn(onTap);
  const { left, up } = room;

  const release = () => {
    'worklet';
    touched.value = withTiming(0, fade);
  };
  const drag = Gesture.Pan()
    .enabled(enabled)
    .onStart(() => {
      start.value = { x: x.value, y: y.value };
      touched.value = withTiming(1, fade);
    })
    .onUpdate(({ translationX, translationY }) => {
      x.value = Math.min(Math.max(start.value.x + translationX, -left), 0);
      y.value = Math.min(Math.max(start.value.y + translationY, -up), 0);
    })
    .onFinalize(release);
  const tap = Gesture.Tap()
    .enabled(enabled)
    .onStart(() => {
      touched.value = withTiming(1, fade);
    })
    .onEnd(() => scheduleOnRN(tapped))
    .onFinalize(release);

  return {
    gesture: Gesture.Exclusive(drag, tap),
    place: useAnimatedStyle(() => ({ transform: [{ translateX: x.value }, { translateY: y.value }] })),
    look: useAnimatedStyle(() => ({ opacity: 1 - touched.value / 2 })),
  };
};
