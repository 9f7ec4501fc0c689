import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistFn } from '@/services/async/usePersistFn';

export interface Shift {
  left: number;
  up: number;
}
interface DraggableWindowOptions {
  enabled: boolean;
  /** How far the window may go to the left of its resting place, and above it. */
  room: Shift;
  /** Where it begins, in the same measure. */
  start?: Shift;
  onTap: () => void;
}

const restingPlace: Shift = { left: 0, up: 0 };
const fade = { duration: 350, easing: Easing.inOut(Easing.linear) };

const inRoom = (offset: number, room: number) => {
  'worklet';
  return Math.min(Math.max(offset, -room), 0);
};

/** A window that stays where it is let go, and fades while it is touched. A finger that has moved it taps nothing. */
export const useDraggableWindow = ({
  enabled,
  room,
  start = restingPlace,
  onTap,
}: DraggableWindowOptions) => {
  const { left, up } = room;
  const { left: startLeft, up: startUp } = start;
  /** Where it was let go; nothing until a finger has moved it. A turned window may have less room, and another start. */
  const x = useSharedValue<number | null>(null);
  const y = useSharedValue<number | null>(null);
  const grabbed = useSharedValue({ x: 0, y: 0 });
  const touched = useSharedValue(0);
  const tapped = usePersistFn(onTap);

  const release = () => {
    'worklet';
    touched.value = withTiming(0, fade);
  };
  const drag = Gesture.Pan()
    .enabled(enabled)
    .onStart(() => {
      grabbed.value = { x: inRoom(x.value ?? -startLeft, left), y: inRoom(y.value ?? -startUp, up) };
      touched.value = withTiming(1, fade);
    })
    .onUpdate(({ translationX, translationY }) => {
      x.value = inRoom(grabbed.value.x + translationX, left);
      y.value = inRoom(grabbed.value.y + translationY, up);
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
    place: useAnimatedStyle(() => ({
      transform: [
        { translateX: inRoom(x.value ?? -startLeft, left) },
        { translateY: inRoom(y.value ?? -startUp, up) },
      ],
    })),
    look: useAnimatedStyle(() => ({ opacity: 1 - touched.value / 2 })),
  };
};
