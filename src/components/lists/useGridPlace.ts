import { useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { usePersistFn } from '@/services/async/usePersistFn';

interface Scroller {
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
}

/** Rows from the top, and how many columns they had. */
interface Place {
  row: number;
  columns: number;
}

/** Where the same entries stand among another number of columns. */
const rowIn = (columns: number, place: Place) =>
  columns === place.columns ? place.row : Math.floor((Math.round(place.row) * place.columns) / columns);

/**
 * For a grid of equal rows whose list is made anew for another number of columns, as on a turned phone: what was first
 * in view still is, also when the phone was turned on a page above. A list that was emptied, as for another search,
 * begins at its top.
 */
export const useGridPlace = (columns: number, rowHeight = 0, isEmpty = false) => {
  const list = useRef<Scroller>(null);
  const left = useRef<Place>({ row: 0, columns });
  const isMissed = useRef(false);
  /** The offset at which the list should stand, and where it came to its end before, until it moves on. */
  const sentTo = useRef(0);
  const endedAt = useRef<number>(undefined);

  useLayoutEffect(() => {
    if (!isEmpty) return;
    left.current = { row: 0, columns };
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isEmpty, columns]);

  const find = usePersistFn(() => {
    const offset = rowIn(columns, left.current) * rowHeight;
    sentTo.current = offset;
    if (offset > 0) list.current?.scrollToOffset({ offset, animated: false });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: either puts all entries elsewhere
  useLayoutEffect(() => {
    isMissed.current = true;
    endedAt.current = undefined;
    find();
  }, [find, columns, rowHeight]);

  /** For a list that has ended above its place, and may have more room or more rows by now. */
  const findFurtherDown = () => {
    if (endedAt.current !== undefined) find();
  };
  return {
    // A list that measures its rows as it draws them can't be sent to one further down.
    getItemLayout: rowHeight
      ? (_entries: unknown, row: number) => ({ length: rowHeight, offset: rowHeight * row, index: row })
      : undefined,
    ref: usePersistFn((view: Scroller | null) => {
      list.current = view;
    }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      // What is hidden or gone says 0 for everything.
      if (!layoutMeasurement.height || !rowHeight) return;
      const { y } = contentOffset;
      // A turned phone lays the list out in steps: until the last one it may end above its place.
      const isEnd = y + layoutMeasurement.height > contentSize.height - 1;
      if (isEnd && y > 0 && y < sentTo.current) endedAt.current = y;
      if (y === endedAt.current) return;
      sentTo.current = 0;
      endedAt.current = undefined;
      const row = y / rowHeight;
      // Browsers scroll to whole points: the place must not wander with each turn.
      const isMoved =
        columns === left.current.columns
          ? Math.round(y - left.current.row * rowHeight) !== 0
          : Math.round(row) !== rowIn(columns, left.current);
      if (isMoved) left.current = { row, columns };
    },
    onLayout: findFurtherDown,
    onContentSizeChange: (_width: number, height: number) => {
      // Beneath another page browsers give the list no height, and it can't scroll.
      if (!height) return;
      if (!isMissed.current) return findFurtherDown();
      isMissed.current = false;
      find();
    },
  };
};
