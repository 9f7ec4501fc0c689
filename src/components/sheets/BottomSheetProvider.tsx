import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DraftsProvider, discard, useDrafts } from '@/components/modals/drafts';
import { usePersistFn } from '@/services/async/usePersistFn';
import { BottomSheetContext } from './BottomSheetContext';
import { ignoreClickAfterDrag } from './ignoreClickAfterDrag';
import { SheetDragContext } from './SheetDragContext';
import { pulledHeight, restingIndex } from './sheetPhysics';

const SPRING = { mass: 1, stiffness: 280, damping: 31 };
/** Clamped: the sheet stops as soon as it is closed, instead of settling slowly. */
const CLOSE = { mass: 1, stiffness: 280, damping: 24, overshootClamping: true };

interface BottomSheetProviderProps {
  /** The heights at which the sheet can stop, ascending. The first is 0: closed. */
  snapPoints: readonly number[];
  isSheet?: boolean;
  children?: ReactNode;
}

/** Holds the state of one sheet, and moves it. */
export const BottomSheetProvider = ({ snapPoints, isSheet = true, children }: BottomSheetProviderProps) => {
  const pos = useSharedValue(0);
  const heights = useSharedValue(snapPoints);
  const lowest = useSharedValue(0);
  const heldAt = useSharedValue(0);
  const listOffset = useSharedValue<number | null>(null);
  const isPulled = useSharedValue(false);
  /**
   * True while `snapTo(0)` closes the sheet. Drags are ignored then: they would stop the animation, and the page would
   * never be left.
   */
  const isClosing = useSharedValue(false);
  const [index, setIndex] = useState(0);
  /** Snap point that the content is laid out for. Changes before the sheet moves up, but after it has moved down. */
  const [roomIndex, setRoomIndex] = useState(1);
  const [closings, setClosings] = useState(0);
  const [preventions, setPreventions] = useState(0);
  const canDismiss = preventions === 0;
  const drafts = useDrafts(isSheet);

  const move = useCallback(
    (to: number, velocity: number, whenThere: (index: number) => void) => {
      'worklet';
      const height = heights.value[to] ?? 0;
      if (pos.value === height) {
        pos.value = height; // stops an animation that has only just begun
        scheduleOnRN(whenThere, to);
      } else
        pos.value = withSpring(height, { ...(to ? SPRING : CLOSE), velocity }, (finished) => {
          if (finished) scheduleOnRN(whenThere, to);
        });
    },
    [pos, heights],
  );
  const head = useCallback((to: number) => {
    setIndex(to);
    setRoomIndex((room) => Math.max(room, to));
  }, []);
  const rest = useCallback((at: number) => {
    setRoomIndex(Math.max(at, 1));
    if (at === 0) setClosings((count) => count + 1);
  }, []);
  const snapTo = useCallback(
    (to: number, whenThere?: () => void) => {
      isClosing.value = to === 0;
      head(to);
      move(to, 0, (at) => {
        rest(at);
        whenThere?.();
      });
    },
    [isClosing, head, move, rest],
  );

  const dismiss = usePersistFn(() => discard(drafts, () => snapTo(0)));
  const letGo = usePersistFn((to: number) => {
    if (to > 0 || !drafts.size) return head(to);
    // The sheet is already closing. Open it again: the user must first agree to discard the changes.
    snapTo(index);
    dismiss();
  });

  const preventDismiss = useCallback(() => {
    setPreventions((count) => count + 1);
    return () => setPreventions((count) => count - 1);
  }, []);

  const drag = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isSheet)
        .activeOffsetY([-8, 8])
        .failOffsetX([-24, 24])
        .onStart(() => {
          if (isClosing.value) return;
          cancelAnimation(pos);
          heldAt.value = pos.value;
          scheduleOnRN(setRoomIndex, heights.value.length - 1);
        })
        .onUpdate(({ translationY }) => {
          if (isClosing.value) return;
          if (listOffset.value === null)
            pos.value = pulledHeight(heldAt.value - translationY, heights.value, lowest.value);
          else if (listOffset.value > 0 && !isPulled.value) heldAt.value = pos.value + translationY;
          else {
            // On a list at its start, the finger pulls the sheet down and back up. Further on, it scrolls the list.
            const height = Math.min(heldAt.value - translationY, heldAt.value);
            isPulled.value = height < heldAt.value;
            pos.value = pulledHeight(height, heights.value, lowest.value);
          }
        })
        .onEnd(({ velocityY }) => {
          scheduleOnRN(ignoreClickAfterDrag);
          if (isClosing.value) return;
          const to = restingIndex(pos.value, -velocityY, heights.value, lowest.value);
          scheduleOnRN(letGo, to);
          move(to, -velocityY, rest);
        })
        .onFinalize(() => {
          listOffset.value = null;
          isPulled.value = false;
        }),
    [isSheet, pos, heights, lowest, heldAt, listOffset, isPulled, isClosing, move, letGo, rest],
  );

  useEffect(() => {
    lowest.value = canDismiss ? 0 : 1;
  }, [lowest, canDismiss]);

  // After the window was rotated or resized, the sheet moves to the new height of its snap point.
  const measure = snapPoints.join();
  const lastMeasure = useRef(measure);
  useEffect(() => {
    if (measure === lastMeasure.current) return;
    lastMeasure.current = measure;
    heights.value = measure.split(',').map(Number);
    if (index > 0) move(index, 0, rest);
  }, [measure, heights, index, move, rest]);

  const scope = useMemo(() => ({ pos, snapPoints: heights, snapTo }), [pos, heights, snapTo]);
  const highest = snapPoints.at(-1) ?? 0;
  const hiddenHeight = isSheet ? highest - (snapPoints[roomIndex] ?? highest) : 0;
  const dragScope = useMemo(
    () => ({
      isSheet,
      drag,
      listOffset,
      isPulled,
      isOpen: index > 0,
      closings,
      dismiss: canDismiss ? dismiss : undefined,
      preventDismiss,
      hiddenHeight,
    }),
    [isSheet, drag, listOffset, isPulled, index, closings, canDismiss, dismiss, preventDismiss, hiddenHeight],
  );
  return (
    <BottomSheetContext.Provider value={scope}>
      <SheetDragContext.Provider value={dragScope}>
        <DraftsProvider value={drafts}>{children}</DraftsProvider>
      </SheetDragContext.Provider>
    </BottomSheetContext.Provider>
  );
};
