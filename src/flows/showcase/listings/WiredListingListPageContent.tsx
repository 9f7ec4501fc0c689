/*
 * Draws a grid of the show's products, with an optional search bar above it and tiles for tips and
 * giveaways in front. Two paginated lists exist side by side: the live list of products on sale
 * and the results of a search. The search bar writes into a subject, whose text feeds the search
 * list, and one flag decides which of the two lists the grid gets. A press on a product is
 * announced and logged before it reaches the caller's onSelect.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { EmptyProductSearchResults } from '@/appComponents/listings/EmptyProductSearchResults';
import { useClientListingQuery } from '@/appComponents/listings/useClientListingQuery';
import { useListingSearchPagination } from '@/appComponents/listings/useListingSearchPagination';
import { useOnSearchText } from '@/appComponents/listings/useOnSearchText';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { ColumnPrefixCell } from '@/components/lists/ColumnPrefixCell';
import { SearchBar } from '@/components/search/SearchBar';
import type { Listing } from '@/domain/listing/Listing';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { useCurrentTipJar } from '@/flows/showcase/tipJar/useCurrentTipJar';
import { WiredTippingButton } from '@/flows/showcase/tipJar/WiredTippingButton';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useOnBackInTouch } from '@/services/async/useOnBackInTouch';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { useLiveList } from '@/services/paging/useLiveList';
import { ListingGrid } from './ListingGrid';
import { useGiveawayTiles } from './useGiveawayTiles';

const kPageSize = 18;
/**
 * Built once for the module, so the tile keeps its identity over renders.
 */
const tipJarTile = new ColumnPrefixCell(WiredTippingButton);

/**
 * The Record type makes the compiler demand a title for each show type, including one that is
 * added later.
 */
const titles: Record<CurrentShow['type'], string> = {
  liveShow: 'Products',
  replay: 'Products',
  event: 'Tickets',
  upcomingShow: 'Storefront',
  seller: 'Storefront',
  promotion: '',
};

interface WiredListingListPageContentProps {
  showSearchBar: boolean;
  onSelect: (listing: Listing) => void;
  pageSize?: number;
}

/** The show's products, updated in real time, or the results of a search among them. */
export const WiredListingListPageContent = ({
  showSearchBar,
  onSelect,
  pageSize = kPageSize,
}: WiredListingListPageContentProps) => {
  const show = useCurrentShow();
  const navigation = useNavigation();
  // Depends on the show's type, so the title follows a show that changes while the page is open,
  // for example from "Storefront" before it starts to "Products" once it is live.
  useEffect(() => navigation.setOptions({ title: titles[show.type] }), [navigation, show.type]);

  // The subject is kept for the life of the component and shared: SearchBar writes to it,
  // useBehaviorSubject makes its text render, and useOnSearchText reacts to it.
  const text$ = useStableRef(() => new BehaviorSubject(''));
  const [text] = useBehaviorSubject(text$);
  // Holds the latest answer to a search, and undefined means that the present text has none yet.
  // An answer without products is still an object, so it counts as an answer below.
  const [lastResponse, setLastResponse] = useState<object>();
  const onSale = useLiveList(useClientListingQuery(show).query, pageSize);
  // For show types other than a live show liveStreamId is undefined, and the search gets just the
  // seller's id, if there is a seller.
  const found = useListingSearchPagination({
    text,
    sellerId: showInfo(show).seller?.id,
    liveStreamId: show.type === 'liveShow' ? show.liveStream.id : undefined,
    pageSize,
    callback: setLastResponse,
  });
  // The old answer is dropped before the refresh starts. Otherwise the answer to the previous text
  // would pass for an answer to the new one.
  useOnSearchText(text$, () => {
    setLastResponse(undefined);
    void found.refresh();
  });
  // Text of spaces alone trims to nothing, so "  " counts as no search and the full list stays.
  const isSearching = Boolean(text.trim());
  useOnBackInTouch(() => isSearching && found.catchUp());
  // All products stay visible until the first results of a search arrive, but not once that search has failed.
  const showsFound =
    isSearching && Boolean(lastResponse || found.data.length || found.error || found.isInitializing);

  // Both hooks run on every render, whatever the tip jar's state, as React's rules of hooks
  // require. The tip tile precedes the giveaway tile.
  const prefixes = [...(useCurrentTipJar() ? [tipJarTile] : []), ...useGiveawayTiles()];

  const announceUserInteracted = useAnnounceUserInteracted();
  const linkId = useCurrentShareLinkId();
  const select = (listing: Listing) => {
    announceUserInteracted();
    // Presses in other kinds of show still reach onSelect, but log no event here.
    if (show.type === 'liveShow' || show.type === 'upcomingShow')
      AnalyticEvents.default.catalogPurchaseFlowProductPressed({ showType: show.type, linkId });
    onSelect(listing);
  };
  const isHost = useIsHost();
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  // The list and its empty component switch on the same flag, so the message about an empty search
  // cannot appear over the list of products on sale.
  return (
    <View style={styles.page}>
      {showSearchBar && (
        <SearchBar
          allowClear
          text={text$}
          loading={isSearching && (found.isInitializing || found.isRefreshing || found.isLoadingMore)}
          style={styles.search}
        />
      )}
      <ListingGrid
        listKey="listing-list"
        autoGrow={false}
        prefixes={prefixes}
        pagination={showsFound ? found : onSale}
        emptyComponent={showsFound ? EmptyProductSearchResults : undefined}
        render={(listing, size) => (
          <ListingThumbnail
            listing={listing}
            size={size}
            isEventTicket={listing.isEventTicket}
            isKvrSourced={isHost && shouldDisplayKvrSourced(listing)}
            onPress={() => select(listing)}
          />
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { marginHorizontal: 15, marginTop: 8 },
});
