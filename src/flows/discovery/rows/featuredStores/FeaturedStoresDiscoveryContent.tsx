import type { Observable } from 'rxjs';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { Store } from '@/domain/show/Store';
import { DiscoveryShowListContentLoader } from '@/flows/discovery/cards/DiscoveryShowListContentLoader';
import { useDiscoveryShowListMetrics } from '@/flows/discovery/cards/useDiscoveryShowListMetrics';
import { DiscoveryContentSection } from '@/flows/discovery/rows/section/DiscoveryContentSection';
import { useAutoReFetchObservable } from '@/flows/discovery/rows/useAutoReFetchObservable';
import { FeaturedStoreCell } from './FeaturedStoreCell';
import { useOpenFeaturedStore } from './useOpenFeaturedStore';

const isSame = (a: Store, b: Store) => a.id === b.id && a.liveStreamId === b.liveStreamId;

export const FeaturedStoresDiscoveryContent = ({
  featuredStores$,
}: {
  featuredStores$: Observable<Store[]>;
}) => {
  const navigation = useAppModalNavigation();
  const stores = useAutoReFetchObservable(featuredStores$, [featuredStores$]);
  const { containerPadding, itemSize, imageWidth, imageHeight, borderRadius } = useDiscoveryShowListMetrics();
  const open = useOpenFeaturedStore();
  return (
    <DiscoveryContentSection
      title="Featured Stores"
      onHeaderPress={() =>
        navigation.navigate('featuredStores', { featuredStoresFactory$: () => featuredStores$ })
      }
      items={stores}
      itemSize={itemSize}
      itemsEqual={isSame}
      renderItem={(store) => (
        <FeaturedStoreCell
          store={store}
          imageWidth={imageWidth}
          imageHeight={imageHeight}
          onPress={open}
          style={{ borderRadius }}
        />
      )}
      ContentLoader={DiscoveryShowListContentLoader}
      contentContainerStyle={{ paddingHorizontal: containerPadding }}
    />
  );
};
