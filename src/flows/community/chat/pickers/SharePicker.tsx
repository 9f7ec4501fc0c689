import type { ComponentType } from 'react';
import { FlatList, Platform, RefreshControl, TouchableOpacity } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { GridEmptyView } from '@/components/lists/GridEmptyView';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useLeaveThen } from '@/components/navigation/useLeaveThen';
import { plural } from '@/domain/basics/plural';
import { SheetPageContent } from '@/flows/community/chat/sheets/SheetPageContent';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import type { PaginationState } from '@/services/paging/PaginationState';
import { useChatGridListLayout } from './useChatGridListLayout';
import { useListItemSelection } from './useListItemSelection';

const isWeb = Platform.OS === 'web';

export interface ShareCardProps<Item> {
  item: Item;
  selected: boolean;
}

interface GridProps<Item> {
  pagination: PaginationState<Item>;
  /** Renders one item, and fills its grid cell. */
  Card: ComponentType<ShareCardProps<Item>>;
  /** A card's width divided by its height. */
  aspectRatio: number;
  emptyText?: string;
}

const Grid = <Item extends { id: string }>({
  pagination,
  Card,
  aspectRatio,
  emptyText,
  selection,
  onItemPress,
}: GridProps<Item> & { selection: string[]; onItemPress: (item: Item) => void }) => {
  const { rpx } = useResponsiveContext();
  const layout = useChatGridListLayout(aspectRatio);
  const { cellHeight, cellMargin, containerPadding, cornerRadius, numColumns } = layout;
  const { data, error, isInitializing, isRefreshing, refresh } = pagination;
  const isLoading = isInitializing || isRefreshing;
  if (!layout.width) return null;
  if (!error && !data.length && (isLoading || !pagination.hasMore))
    return (
      <GridEmptyView {...layout} isLoading={isLoading}>
        <Typography.Text semiBold size={rpx(12)} color={Colors.Gray9}>
          {emptyText}
        </Typography.Text>
      </GridEmptyView>
    );

  const renderCard = (item: Item) => {
    const selected = selection.includes(item.id);
    return (
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={selected}
        activeOpacity={0.8}
        onPress={() => onItemPress(item)}
        style={{
          height: cellHeight,
          marginVertical: cellMargin,
          borderRadius: cornerRadius,
          overflow: 'hidden',
        }}
      >
        <Card item={item} selected={selected} />
      </TouchableOpacity>
    );
  };
  const pull = isWeb ? undefined : (
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={() => refresh().catch(onErrorAlert)}
      tintColor={Colors.Gray5}
    />
  );
  return (
    <ColumnScrollPagination
      pagination={pagination}
      render={renderCard}
      numColumns={numColumns}
      columnsGap={2 * cellMargin}
      getHeight={() => cellHeight + 2 * cellMargin}
      contentContainerStyle={{ paddingHorizontal: containerPadding + cellMargin }}
      showsVerticalScrollIndicator={isWeb}
      renderFlatList={(list) => <FlatList {...list} refreshControl={pull} />}
    />
  );
};

interface SharePickerProps<Item> extends GridProps<Item> {
  title: string;
  /** What an item is called in the button's title, in the singular. */
  noun: string;
  /** Called with the chosen items, in list order, once the sheet has closed. */
  onShare: (items: Item[]) => void;
}

/** A sheet in which the user chooses any number of cards to share. */
export const SharePicker = <Item extends { id: string }>({
  title,
  noun,
  onShare,
  ...grid
}: SharePickerProps<Item>) => {
  const [selection, toggle] = useListItemSelection((item: Item) => item.id);
  const leaveThen = useLeaveThen();
  const chosen = grid.pagination.data.filter(({ id }) => selection.includes(id));
  const count = chosen.length;
  const share = {
    title: count ? `Share ${count} ${plural(count, { one: noun, other: `${noun}s` })}` : 'Share',
    disabled: !count,
    onPress: () => leaveThen(() => onShare(chosen)),
  };
  return (
    <SheetPageContent title={title} actions={[share]}>
      <Grid {...grid} selection={selection} onItemPress={toggle} />
    </SheetPageContent>
  );
};
