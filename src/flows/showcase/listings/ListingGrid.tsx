import { StyleSheet } from 'react-native';
import { useProductNameHeight } from '@/components/listings/useProductNameHeight';
import {
  ColumnScrollPagination,
  type ColumnScrollPaginationProps,
} from '@/components/lists/ColumnScrollPagination';

type ListingGridProps<Item extends { id: string }> = Omit<
  ColumnScrollPaginationProps<Item, Item>,
  'numColumns' | 'getHeight' | 'contentContainerStyle'
>;

/** Products side by side, as everywhere in a show's sheet. */
export const ListingGrid = <Item extends { id: string }>(props: ListingGridProps<Item>) => {
  const nameHeight = useProductNameHeight();
  return (
    <ColumnScrollPagination
      numColumns={3}
      getHeight={(size) => size + nameHeight}
      contentContainerStyle={styles.content}
      {...props}
    />
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 15, paddingTop: 12 } });
