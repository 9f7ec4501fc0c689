import { StyleSheet } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useProductNameHeight } from '@/components/listings/useProductNameHeight';
import { ColumnPrefixCell } from '@/components/lists/ColumnPrefixCell';
import {
  ColumnScrollPagination,
  type ColumnScrollPaginationProps,
} from '@/components/lists/ColumnScrollPagination';
import { PlaceholderShape } from '@/components/placeholders/PlaceholderShape';

type ListingGridProps<Item extends { id: string }> = Omit<
  ColumnScrollPaginationProps<Item, Item>,
  'numColumns' | 'getHeight' | 'contentContainerStyle'
>;

const COLUMNS = 3;
const WaitingTile = ({ size }: { size: number }) => (
  <PlaceholderShape
    color="#EDEDF0"
    highlight="#F7F7F9"
    style={{ width: size, height: size, borderRadius: 16 }}
  />
);
const waitingTiles = Array.from({ length: 2 * COLUMNS }, () => new ColumnPrefixCell(WaitingTile));

/** A grid of products, the same on all pages of a show's sheet. */
export const ListingGrid = <Item extends { id: string }>({
  pagination,
  prefixes = [],
  render,
  ...props
}: ListingGridProps<Item>) => {
  const nameHeight = useProductNameHeight();
  const isWaiting = pagination.isInitializing && !pagination.data.length;
  return (
    <ColumnScrollPagination
      numColumns={COLUMNS}
      getHeight={(size) => size + nameHeight}
      contentContainerStyle={styles.content}
      pagination={pagination}
      showsFirstLoad={false}
      prefixes={isWaiting ? [...prefixes, ...waitingTiles].slice(0, waitingTiles.length) : prefixes}
      render={(...tile) => (
        <>
          {render(...tile)}
          {/* The host can move products just as a viewer presses one. The list then remounts the changed rows. */}
          <SecondPressGuard duration={500} />
        </>
      )}
      {...props}
    />
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 15, paddingTop: 12 } });
