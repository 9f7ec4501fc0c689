import { StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { EmptyProductSearchResults } from '@/appComponents/listings/EmptyProductSearchResults';
import { type InventorySearchOptions, useInventorySearch } from '@/appComponents/listings/useInventorySearch';
import { useOnSearchText } from '@/appComponents/listings/useOnSearchText';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { SearchBar } from '@/components/search/SearchBar';
import type { Listing } from '@/domain/listing/Listing';
import { rawListingToClientListing } from '@/services/converters/listings';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { ListingGrid } from './ListingGrid';

interface InventoryGridProps extends InventorySearchOptions {
  isSelected?: (listing: Listing) => boolean;
  onPress: (listing: Listing) => void;
}

/** The signed-in seller's whole inventory, under a search field. */
export const InventoryGrid = ({ isSelected, onPress, ...options }: InventoryGridProps) => {
  const text$ = useStableRef(() => new BehaviorSubject(''));
  const [text] = useBehaviorSubject(text$);
  const inventory = useInventorySearch(text, options);
  useOnSearchText(text$, inventory.refresh);
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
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
        emptyComponent={EmptyProductSearchResults}
        render={(listing, size) => (
          <ListingThumbnail
            listing={rawListingToClientListing(listing)}
            size={size}
            mode={isSelected?.(listing) ? 'selected' : 'normal'}
            isKvrSourced={shouldDisplayKvrSourced(listing)}
            onPress={() => onPress(listing)}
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
