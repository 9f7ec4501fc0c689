import { StyleSheet } from 'react-native';
import type { Page } from '@/api/models/records';
import type { GiveawayRow } from '@/api/models/search';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { FlatListCompatibleDateSectionList } from '@/components/lists/FlatListCompatibleDateSectionList';
import { PageLoading } from '@/components/navigation/PageLoading';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { withPaginatedResponseMapper } from '@/services/paging/withPaginatedResponseMapper';
import { GiveawayActivity } from './GiveawayActivity';
import { GiveawayActivityItem } from './GiveawayActivityItem';

export interface GiveawayTabProps {
  search: (page: { pageNo: number; pageSize: number }) => Promise<Page<GiveawayRow>>;
  onPressGiveaway: (giveaway: GiveawayActivityItem) => void;
}

/** Lists the giveaways that `search` finds, grouped by day. */
export const WiredGiveawayTabScreen = ({ search, onPressGiveaway }: GiveawayTabProps) => {
  const giveaways = useAsyncPagination(
    withPaginatedResponseMapper(
      { pageSize: 30 },
      ({ pageNumber, pageSize }) => search({ pageNo: pageNumber, pageSize }),
      ({ data }) => data.rows.map(GiveawayActivityItem.fromSearchSellerGiveawaysItem),
    ),
  );
  useOnPageReturn(giveaways.catchUp);
  if (giveaways.isInitializing) return <PageLoading />;
  return (
    <ColumnScrollPagination
      pagination={giveaways}
      cellStyle={styles.cell}
      renderFlatList={(list) => (
        <FlatListCompatibleDateSectionList {...list} getDate={({ createdAt }) => createdAt} />
      )}
      render={(giveaway) => (
        <GiveawayActivity giveaway={giveaway} onPress={() => onPressGiveaway(giveaway)} />
      )}
    />
  );
};

const styles = StyleSheet.create({
  cell: { marginBottom: StyleSheet.hairlineWidth },
});
