import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { GiveawayEntrant } from '@/domain/giveaway/GiveawayEntrant';
import type { Listing } from '@/domain/listing/Listing';
import { ListingDetailTopViewContent } from '@/flows/pdp/content/ListingDetailTopView';
import { ListingDetailGiveawayTypeBadge } from '@/flows/showcase/giveaway/GiveawayBadge';
import type { LiveQuery } from '@/services/paging/LiveQuery';
import { useLiveList } from '@/services/paging/useLiveList';
import { EntryItem } from './EntryItem';

interface GiveawayEntriesListPageContentProps {
  listing: Listing;
  counterText: string;
  entriesQuery: LiveQuery<GiveawayEntrant>;
  /** True if the page has no header: its back button then lies over the first row. */
  isUnderBackButton?: boolean;
  onPressEntry?: (entry: GiveawayEntrant) => void;
  aboveList?: ReactNode;
}

export const GiveawayEntriesListPageContent = ({
  listing,
  counterText,
  entriesQuery,
  isUnderBackButton,
  onPressEntry,
  aboveList,
}: GiveawayEntriesListPageContentProps) => {
  const { rpx } = useResponsiveContext();
  const entries = useLiveList(entriesQuery);
  return (
    <View style={[styles.page, { gap: rpx(5) }]}>
      <ListingDetailTopViewContent
        listing={listing}
        aboveName={<ListingDetailGiveawayTypeBadge />}
        belowName={<Typography.Label color={Colors.Gray7}>{counterText}</Typography.Label>}
        style={isUnderBackButton && { paddingLeft: rpx(52) }}
      />
      {aboveList}
      <ColumnScrollPagination
        pagination={entries}
        cellStyle={styles.cell}
        render={(entry) => <EntryItem entry={entry} onPress={onPressEntry} />}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.LayoutBG },
  cell: { marginBottom: StyleSheet.hairlineWidth },
});
