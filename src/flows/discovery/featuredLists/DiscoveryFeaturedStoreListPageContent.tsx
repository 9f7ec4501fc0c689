import { FlatList, View } from 'react-native';
import { EMPTY, type Observable } from 'rxjs';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useKeepScrollPosition } from '@/components/lists/useKeepScrollPosition';
import type { Store } from '@/domain/show/Store';
import { useDiscoveryShowListMetrics } from '@/flows/discovery/cards/useDiscoveryShowListMetrics';
import { FeaturedStoreCell } from '@/flows/discovery/rows/featuredStores/FeaturedStoreCell';
import { FeaturedStoresContentProvider } from '@/flows/discovery/rows/featuredStores/FeaturedStoresContentProvider';
import { useOpenFeaturedStore } from '@/flows/discovery/rows/featuredStores/useOpenFeaturedStore';
import { useAutoReFetchObservable } from '@/flows/discovery/rows/useAutoReFetchObservable';
import { useConfiguredDiscoveryContentProviders } from '@/flows/discovery/rows/useConfiguredDiscoveryContentProviders';

interface FeaturedStoreListProps {
  /** The stores of the row that opened the page. If this is missing, the page loads the stores itself. */
  featuredStoresFactory$?: () => Observable<Store[]>;
}

const DiscoveryFeaturedStoreListPageContent = ({ featuredStoresFactory$ }: FeaturedStoreListProps) => {
  const own = useConfiguredDiscoveryContentProviders().find(
    (provider) => provider instanceof FeaturedStoresContentProvider,
  );
  const factory$ = featuredStoresFactory$ ?? own?.featuredStores$ ?? EMPTY;
  const { safeAreaInsets } = useAppLayoutContext();
  const grid = useDiscoveryShowListMetrics({ fullListMode: true });
  const { containerWidth, numberOfColumns, margin, imageWidth, imageHeight, itemSize, borderRadius } = grid;
  const stores = useAutoReFetchObservable(factory$, [factory$], []);
  const open = useOpenFeaturedStore();
  return (
    <FlatList
      {...useKeepScrollPosition(numberOfColumns, itemSize.height)}
      key={numberOfColumns}
      data={stores}
      numColumns={numberOfColumns}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <View style={[{ alignItems: 'center' }, itemSize]}>
          <FeaturedStoreCell
            store={item}
            imageWidth={imageWidth}
            imageHeight={imageHeight}
            onPress={open}
            style={{ borderRadius }}
          />
        </View>
      )}
      contentContainerStyle={{
        width: containerWidth,
        alignSelf: 'center',
        padding: margin / 2,
        paddingTop: margin,
        paddingBottom: margin + safeAreaInsets.bottom,
      }}
    />
  );
};
export default DiscoveryFeaturedStoreListPageContent;
