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
  /** How far the window can be dragged to the left and up from its default position. */
  room: Shift;
  /** The initial distance from the default position. */
  start?: Shift;
  onTap: () => void;
}

const restingPlace: Shift = { left: 0, up: 0 };
const fade = { duration: 350, easing: Easing.inOut(Easing.linear) };

const inRoom = (offset: number, room: number) => {
  'worklet';
  return Math.min(Math.max(offset, -room), 0);
};

/**
 * Gestures and styles for a draggable window, which stays where it is dropped and fades while it is touched. A drag
 * doesn't end with a tap.
 */
export const useDraggableWindow = ({
  enabled,
  room,
  start = restingPlace,
  onTap,
}: DraggableWindowOptions) => {
  const { left, up } = room;
  const { left: startLeft, up: startUp } = start;
  /** The position after a drag; null before the first one, so that `start` applies. `start` can change on rotation. */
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
