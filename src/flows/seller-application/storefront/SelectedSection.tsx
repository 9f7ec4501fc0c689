import { FlatList, StyleSheet, View } from 'react-native';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { useProductNameHeight } from '@/components/listings/useProductNameHeight';
import { Colors } from '@/components/look/Colors';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import { clientNow, snapshotToDataWithId } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import type { ListingSnapshot } from '@/services/listings/ListingFirestoreHelper';

const TILE = 90;

const Entry = ({ entry }: { entry: ListingSnapshot }) => {
  const { rpx } = useResponsiveContext();
  const listing = snapshotToDataWithId(entry);
  const isKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller()(listing);
  // Entries are sorted by `createdAt`, newest first.
  const moveToTop = () => entry.ref.set({ createdAt: clientNow() }, { merge: true }).catch(onErrorAlert);
  const remove = () => entry.ref.delete().catch(onErrorAlert);
  return (
    <AppHoldItem
      presentOnPress
      menuSize={{ height: rpx(88) }}
      component={({ close }) => (
        <AppMenu>
          <AppMenu.Item isFirst title="Move to top" onPress={() => close(moveToTop)} />
          <AppMenu.Item title="Delete" onPress={() => close(remove)} />
        </AppMenu>
      )}
    >
      <ListingThumbnail
        listing={listing}
        size={rpx(TILE)}
        isKvrSourced={isKvrSourced}
        dropshipBadgeTitleStyle={{ fontSize: rpx(9) }}
        style={{ pointerEvents: 'none' }}
      />
    </AppHoldItem>
  );
};

/**
 * The storefront's products in a row, in the order that buyers see. An empty row keeps its height, so that the grid
 * below doesn't move.
 */
export const SelectedSection = ({ storeReels }: { storeReels: ListingSnapshot[] }) => {
  const { rpx } = useResponsiveContext();
  const height = rpx(TILE + 10) + useProductNameHeight();
  return (
    <FlatList
      horizontal
      aria-label="On your storefront"
      data={storeReels}
      ListEmptyComponent={<View style={[styles.freePlace, { width: rpx(TILE), height: rpx(TILE) }]} />}
      renderItem={({ item }) => <Entry entry={item} />}
      style={{ flexGrow: 0, flexShrink: 0, minHeight: height }}
      contentContainerStyle={{ paddingHorizontal: rpx(10), paddingTop: rpx(10), gap: rpx(10) }}
    />
  );
};

const styles = StyleSheet.create({
  freePlace: { borderWidth: 1.5, borderStyle: 'dashed', borderColor: Colors.Gray9, borderRadius: 16 },
});
