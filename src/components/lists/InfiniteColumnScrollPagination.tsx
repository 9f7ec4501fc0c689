import { ActivityIndicator, Platform, RefreshControl, StyleSheet } from 'react-native';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { Colors } from '@/components/look/Colors';
import type { PaginationState } from '@/services/paging/PaginationState';
import {
  type ColumnListProps,
  ColumnScrollPagination,
  type ColumnScrollPaginationProps,
  defaultRenderFlatList,
} from './ColumnScrollPagination';

interface InfiniteColumnScrollPaginationProps<Item, Cell> extends ColumnScrollPaginationProps<Item, Cell> {
  pagination: PaginationState<Item>;
  /** The method of `pagination` that pull-to-refresh calls. */
  refreshWith?: 'refresh' | 'reset';
}

/**
 * A `ColumnScrollPagination` with pull-to-refresh in the phone app, and a spinner at its top while it loads or
 * refreshes.
 */
export const InfiniteColumnScrollPagination = <
  Item extends { id: string },
  Cell extends { id: string } = Item,
>({
  refreshWith = 'reset',
  renderFlatList = defaultRenderFlatList,
  ...props
}: InfiniteColumnScrollPaginationProps<Item, Cell>) => {
  const { pagination } = props;
  const color = useIsDarkMode() ? Colors.White : Colors.Gray3;
  const isWeb = Platform.OS === 'web';
  const refreshing = pagination.isInitializing || pagination.isRefreshing;
  const withStates = (list: ColumnListProps<Cell>): ColumnListProps<Cell> => ({
    ...list,
    refreshControl: isWeb ? undefined : (
      <RefreshControl refreshing={refreshing} onRefresh={pagination[refreshWith]} tintColor={color} />
    ),
    ListHeaderComponent:
      isWeb && refreshing ? (
        <ActivityIndicator aria-label="Loading" color={color} style={styles.spinner} />
      ) : null,
  });
  return (
    <ColumnScrollPagination
      {...props}
      showsFirstLoad={false}
      renderFlatList={(list) => renderFlatList(withStates(list))}
    />
  );
};

const styles = StyleSheet.create({ spinner: { margin: 10 } });
