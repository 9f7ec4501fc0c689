import { type ReactNode, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreClickAfterDrag } from '@/components/sheets/ignoreClickAfterDrag';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Distance by which a finger moves sideways before a drag begins. From then on, it can't press the item's buttons. */
const START = 5;
const GLIDE = { duration: 160 };

/** The dragged item: its index, the index that it would be dropped at, and its left edge. */
type Drag = { from: number; to: number; x: number } | null;

interface SlotProps {
  index: number;
  count: number;
  width: number;
  drag: SharedValue<Drag>;
  onDrop: (from: number, to: number) => void;
  children: ReactNode;
}

/** Returns the position of an item while another one is dragged past it. */
const placeDuring = (drag: Drag, index: number) => {
  'worklet';
  if (!drag) return index;
  if (drag.from < index && index <= drag.to) return index - 1;
  return drag.to <= index && index < drag.from ? index + 1 : index;
};

const Slot = ({ index, count, width, drag, onDrop, children }: SlotProps) => {
  const pan = Gesture.Pan()
    .activeOffsetX([-START, START])
    .onUpdate(({ translationX }) => {
      const x = Math.min(Math.max(index * width + translationX, 0), (count - 1) * width);
      drag.value = { from: index, to: Math.round(x / width), x };
    })
    .onEnd((_, isDropped) => {
      scheduleOnRN(ignoreClickAfterDrag);
      const to = isDropped ? (drag.value?.to ?? index) : index;
      if (to === index) drag.value = null;
      else scheduleOnRN(onDrop, index, to);
    });
  const motion = useAnimatedStyle(() => {
    const held = drag.value?.from === index ? drag.value : null;
    return {
      zIndex: held ? 1 : 0,
      transform: [
        { translateX: held ? held.x : withTiming(placeDuring(drag.value, index) * width, GLIDE) },
        { scale: withTiming(held ? 1.08 : 1, GLIDE) },
      ],
    };
  });
  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={[{ position: 'absolute', width }, motion]}>{children}</Animated.View>
    </GestureDetector>
  );
};

interface ReorderRowProps<Item> {
  items: readonly Item[];
  itemWidth: number;
  height: number;
  renderItem: (item: Item) => ReactNode;
  onReorder: (items: Item[]) => void;
}

/** A row as wide as its items, which can be reordered by dragging. */
export const ReorderRow = <Item extends { id: string }>({
  items,
  itemWidth,
  height,
  renderItem,
  onReorder,
}: ReorderRowProps<Item>) => {
  const drag = useSharedValue<Drag>(null);
  const onDrop = usePersistFn((from: number, to: number) => {
    const reordered = [...items];
    reordered.splice(to, 0, ...reordered.splice(from, 1));
    onReorder(reordered);
  });
  // A dropped item stays where it is until the new order is rendered, or it would jump back for a moment.
  const order = items.map(({ id }) => id).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new order ends the drag
  useLayoutEffect(() => drag.set(null), [drag, order]);
  return (
    <View style={{ width: items.length * itemWidth, height }}>
      {items.map((item, index) => (
        <Slot key={item.id} index={index} count={items.length} width={itemWidth} drag={drag} onDrop={onDrop}>
          {renderItem(item)}
        </Slot>
      ))}
    </View>
  );
};
