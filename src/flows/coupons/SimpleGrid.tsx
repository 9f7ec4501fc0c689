import type { ReactNode } from 'react';
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeepScrollPosition } from '@/components/lists/useKeepScrollPosition';

interface SimpleGridProps<Item> {
  items: Item[];
  columnCount: number;
  containerWidth?: number;
  itemWidth: number;
  itemHeight: number;
  identifier: (item: Item) => string;
  render: (item: Item) => ReactNode;
  renderScrollComponent?: FlatListProps<Item | null>['renderScrollComponent'];
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
}

/** A grid of equal cells, spread evenly across each row. The caller gives all sizes: nothing is measured. */
export const SimpleGrid = <Item,>({
  items,
  columnCount,
  containerWidth,
  itemWidth,
  itemHeight,
  identifier,
  render,
  renderScrollComponent,
  style,
  containerStyle,
  rowStyle,
}: SimpleGridProps<Item>) => {
  const { bottom } = useSafeAreaInsets();
  const columns = Math.max(1, columnCount);
  // Empty cells fill up the last row, so that its items line up with the columns above.
  const missing = (columns - (items.length % columns)) % columns;
  const cells: (Item | null)[] = [...items, ...Array.from({ length: missing }, () => null)];
  return (
    <FlatList
      {...useKeepScrollPosition(columns, itemHeight)}
      // `FlatList` can't change its number of columns: a new key remounts it.
      key={columns}
      data={cells}
      numColumns={columns}
      keyExtractor={(item, index) => (item ? identifier(item) : `symbol${index}`)}
      renderItem={({ item }) => (
        <View style={columns === 1 && [styles.row, rowStyle]}>
          {item ? render(item) : <View style={{ width: itemWidth }} />}
        </View>
      )}
      columnWrapperStyle={columns > 1 ? [styles.spread, rowStyle] : undefined}
      ListFooterComponent={<View style={{ height: bottom }} />}
      renderScrollComponent={renderScrollComponent}
      style={style}
      contentContainerStyle={[styles.container, { width: containerWidth }, containerStyle]}
    />
  );
};

const styles = StyleSheet.create({
  container: { alignSelf: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center' },
  spread: { justifyContent: 'space-evenly' },
});
