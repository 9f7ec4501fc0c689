import { type Ref, useContext, useMemo } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scrollTo, useAnimatedReaction, useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useCombinedRef } from '@/components/layout/useCombinedRef';
import { SheetDragContext } from './SheetDragContext';

export interface ScrollViewInSheetProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** No bouncing: pulling further moves the sheet. */
const endsFirmly = { bounces: false, overScrollMode: 'never' } as const;

/** Dragging down scrolls the list back to its start first, and then pulls the sheet down. */
export const ScrollViewInSheet = ({ ref, ...props }: ScrollViewInSheetProps) => {
  const sheet = useContext(SheetDragContext);
  if (!sheet) throw new Error('There is no sheet around this list.');
  const { isSheet, drag, listOffset, isPulled } = sheet;
  const own = useAnimatedRef<ScrollView>();
  const offset = useScrollOffset(own);
  const scroll = useMemo(
    () =>
      Gesture.Native()
        .simultaneousWithExternalGesture(drag)
        .onBegin(() => {
          // Only the end of a drag resets `listOffset`. Outside a sheet there are no drags: an old value would disturb
          // the first drag after a rotation.
          if (isSheet) listOffset.value = offset.value;
        }),
    [isSheet, drag, listOffset, offset],
  );
  useAnimatedReaction(
    () => offset.value,
    (scrolled) => {
      if (listOffset.value === null) return;
      if (isPulled.value) scrollTo(own, 0, 0, false);
      else listOffset.value = scrolled;
    },
  );
  return (
    <GestureDetector gesture={scroll}>
      <ScrollView {...(isSheet && endsFirmly)} {...props} ref={useCombinedRef(own, ref)} />
    </GestureDetector>
  );
};
