import { StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { useOnSearchText } from '@/appComponents/listings/useOnSearchText';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { Button } from '@/components/buttons/Button';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { SearchBar } from '@/components/search/SearchBar';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import type { Listing } from '@/domain/listing/Listing';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { rawListingToClientListing } from '@/services/converters/listings';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { ListingGrid } from './ListingGrid';
import { searchOutcome } from './searchOutcome';
import { useInventorySearch } from './useInventorySearch';

export type InventoryListingSelectorParams = {
  excludeKvrSourcedProducts?: boolean;
  onPageViewed?: (events: AnalyticEvents) => void;
} & (
  | { type: 'single'; onSelectListing: (listing: Listing) => void }
  | { type: 'multiple'; onSelectListings: (listings: Listing[]) => void }
);

/** By id, in the order of the first choice; a listing that was put back is undefined. */
type Selection = ReadonlyMap<string, Listing | undefined>;

const isListing = (listing: Listing | undefined): listing is Listing => listing !== undefined;

/** Lets a seller choose from all that the store has. */
const WiredInventoryListingSelector = (params: InventoryListingSelectorParams) => {
  const text$ = useStableRef(() => new BehaviorSubject(''));
  const [text] = useBehaviorSubject(text$);
  const inventory = useInventorySearch(text, params.excludeKvrSourcedProducts);
  useOnSearchText(text$, inventory.refresh);
  const selected$ = useStableRef(() => new BehaviorSubject<Selection>(new Map()));
  const [selected, setSelected] = useBehaviorSubject(selected$);
  const chosen = [...selected.values()].filter(isListing);
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  usePageViewTracking((events) => params.onPageViewed?.(events));

  const press = (listing: Listing) =>
    params.type === 'single'
      ? params.onSelectListing(listing)
      : setSelected((all) => new Map(all).set(listing.id, all.get(listing.id) ? undefined : listing));
  return (
    <View style={styles.page}>
      <SearchBar
        allowClear
        text={text$}
        loading={inventory.isInitializing || inventory.isRefreshing}
        style={styles.search}
      />
      <ListingGrid
        pagination={inventory}
        emptyComponent={searchOutcome(inventory)}
        render={(listing, size) => (
          <ListingThumbnail
            listing={rawListingToClientListing(listing)}
            size={size}
            mode={selected.get(listing.id) ? 'selected' : 'normal'}
            isKvrSourced={shouldDisplayKvrSourced(listing)}
            onPress={() => press(listing)}
          />
        )}
      />
      {params.type === 'multiple' && (
        <PanelBottomView style={styles.bar}>
          <Button title={`Add Listings (${chosen.length})`} onPress={() => params.onSelectListings(chosen)} />
        </PanelBottomView>
      )}
    </View>
  );
};
export default WiredInventoryListingSelector;

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { marginHorizontal: 15, marginTop: 8 },
  bar: { backgroundColor: 'white' },
});
