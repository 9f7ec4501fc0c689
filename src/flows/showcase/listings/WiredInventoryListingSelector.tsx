import { StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { Button } from '@/components/buttons/Button';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import type { Listing } from '@/domain/listing/Listing';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { InventoryGrid } from './InventoryGrid';

export type InventoryListingSelectorParams = {
  excludeKvrSourcedProducts?: boolean;
  onPageViewed?: (events: AnalyticEvents) => void;
} & (
  | { type: 'single'; onSelectListing: (listing: Listing) => void }
  | { type: 'multiple'; onSelectListings: (listings: Listing[]) => void }
);

/** The selected listings by id, in the order in which they were first selected. A deselected one is undefined. */
type Selection = ReadonlyMap<string, Listing | undefined>;

const isListing = (listing: Listing | undefined): listing is Listing => listing !== undefined;

/** Lets a seller choose one or several listings from the store's inventory. */
const WiredInventoryListingSelector = (params: InventoryListingSelectorParams) => {
  const selected$ = useStableRef(() => new BehaviorSubject<Selection>(new Map()));
  const [selected, setSelected] = useBehaviorSubject(selected$);
  const chosen = [...selected.values()].filter(isListing);
  usePageViewTracking((events) => params.onPageViewed?.(events));

  const press = (listing: Listing) =>
    params.type === 'single'
      ? params.onSelectListing(listing)
      : setSelected((all) => new Map(all).set(listing.id, all.get(listing.id) ? undefined : listing));
  return (
    <View style={styles.page}>
      <InventoryGrid
        excludeKvrSourcedProducts={params.excludeKvrSourcedProducts}
        isSelected={({ id }) => isListing(selected.get(id))}
        onPress={press}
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
  bar: { backgroundColor: 'white' },
});
