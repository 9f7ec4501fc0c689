import { useLayoutEffect, useRef } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Half a cell counts as seen, so that a row that has just gone is not taken for the first. */
const viewability = { itemVisiblePercentThreshold: 50 };

/**
 * A list in columns. When their number changes, as on a turned phone, the reader keeps the place: only a list that
 * knows the heights of its rows can find it again.
 */
export const GridList = <Item,>({ numColumns = 1, ...props }: FlatListProps<Item>) => {
  const list = useRef<FlatList<Item>>(null);
  const firstSeen = useRef(0);
  const onViewableItemsChanged: FlatListProps<Item>['onViewableItemsChanged'] = usePersistFn(
    ({ viewableItems: [first] }) => {
      firstSeen.current = first?.index ?? firstSeen.current;
    },
  );
  const findPlace = usePersistFn(() => {
    const row = Math.floor(firstSeen.current / numColumns);
    const place = row > 0 && props.getItemLayout?.(props.data, row);
    if (place) list.current?.scrollToOffset({ offset: place.offset, animated: false });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another number of columns makes another list
  useLayoutEffect(() => findPlace(), [findPlace, numColumns]);
  return (
    <FlatList
      {...props}
      ref={list}
      // A list can't change the number of its columns.
      key={numColumns}
      numColumns={numColumns}
      viewabilityConfig={viewability}
      onViewableItemsChanged={onViewableItemsChanged}
    />
  );
};
