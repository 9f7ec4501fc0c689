import { useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { usePersistFn } from '@/services/async/usePersistFn';

interface Scroller {
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
}

/** A scroll position in rows from the top, and the number of columns that it was measured with. */
interface GridPosition {
  row: number;
  columns: number;
}

/** The row that has the same entries with another number of columns. */
const rowIn = (columns: number, position: GridPosition) =>
  columns === position.columns
    ? position.row
    : Math.floor((Math.round(position.row) * position.columns) / columns);

/**
 * Keeps the scroll position of a grid with equal rows when its number of columns changes, as on a rotated phone, even
 * if another page covers the list at that moment. An emptied list, as for a new search, starts at its top.
 */
export const useKeepScrollPosition = (columns: number, rowHeight = 0, isEmpty = false) => {
  const list = useRef<Scroller>(null);
  const left = useRef<GridPosition>({ row: 0, columns });
  const isMissed = useRef(false);
  /**
   * The offset that `restore` scrolls to, and the offset where the list stopped because it was too short. Further
   * scrolling resets both.
   */
  const sentTo = useRef(0);
  const endedAt = useRef<number>(undefined);

  useLayoutEffect(() => {
    if (!isEmpty) return;
    left.current = { row: 0, columns };
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isEmpty, columns]);

  const restore = usePersistFn(() => {
    const offset = rowIn(columns, left.current) * rowHeight;
    sentTo.current = offset;
    if (offset > 0) list.current?.scrollToOffset({ offset, animated: false });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of either moves all entries
  useLayoutEffect(() => {
    isMissed.current = true;
    endedAt.current = undefined;
    restore();
  }, [restore, columns, rowHeight]);

  /** Scrolls again if the list was too short before: it may have grown by now. */
  const restoreFurtherDown = () => {
    if (endedAt.current !== undefined) restore();
  };
  return {
    // Without `getItemLayout`, a list knows only the rows that it has rendered, and can't scroll to a later one.
    getItemLayout: rowHeight
      ? (_entries: unknown, row: number) => ({ length: rowHeight, offset: rowHeight * row, index: row })
      : undefined,
    ref: usePersistFn((view: Scroller | null) => {
      list.current = view;
    }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      // A hidden or unmounted list reports 0 for everything.
      if (!layoutMeasurement.height || !rowHeight) return;
      const { y } = contentOffset;
      // After a rotation the list is laid out in steps, and may be too short for its position until the last one.
      const isEnd = y + layoutMeasurement.height > contentSize.height - 1;
      if (isEnd && y > 0 && y < sentTo.current) endedAt.current = y;
      if (y === endedAt.current) return;
      sentTo.current = 0;
      endedAt.current = undefined;
      // Browsers round the offset. Ignoring that keeps the position from drifting with each rotation.
      const isMoved = Math.abs(y - rowIn(columns, left.current) * rowHeight) >= 1;
      if (isMoved) left.current = { row: y / rowHeight, columns };
    },
    onLayout: restoreFurtherDown,
    onContentSizeChange: (_width: number, height: number) => {
      // In browsers, a list that is covered by another page has no height and can't scroll.
      if (!height) return;
      if (!isMissed.current) return restoreFurtherDown();
      isMissed.current = false;
      restore();
    },
  };
};
