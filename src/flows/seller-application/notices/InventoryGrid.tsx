import type { ReactNode } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { AnyPrefixCell } from '@/components/lists/ColumnPrefixCell';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import type { PaginationState } from '@/services/paging/PaginationState';
import { EmptyInventoryNoticeView } from './EmptyInventoryNoticeView';

const NAME_ROOM = 35;

interface InventoryGridProps<Item> {
  pagination: PaginationState<Item>;
  render: (item: Item, size: number) => ReactNode;
  /** Padding around the grid, before scaling with `rpx`. */
  padding: number;
  prefixes?: AnyPrefixCell[];
  /** Whether to show that the inventory is empty if the grid has no cells. */
  hasEmptyNotice?: boolean;
}

/** The seller's products in three columns. */
export const InventoryGrid = <Item extends { id: string }>({
  padding,
  hasEmptyNotice = true,
  ...grid
}: InventoryGridProps<Item>) => {
  const { rpx } = useResponsiveContext();
  return (
    <ColumnScrollPagination
      {...grid}
      numColumns={3}
      getHeight={(size) => size + rpx(NAME_ROOM)}
      contentContainerStyle={{ flexGrow: 1, padding: rpx(padding) }}
      emptyComponent={hasEmptyNotice ? EmptyInventoryNoticeView : undefined}
    />
  );
};
