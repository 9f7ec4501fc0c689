import { memo } from 'react';
import { DiscoveryRowLoadingMore } from '@/flows/discovery/rows/loaders/DiscoveryRowLoadingMore';
import { DiscoveryContentSection } from '@/flows/discovery/rows/section/DiscoveryContentSection';
import { DiscoveryFeaturedProductsContentLoader } from './DiscoveryFeaturedProductsContentLoader';
import type { FeaturedProductsFilter } from './fetchFeaturedProducts';
import { ProductView } from './ProductView';
import { useDiscoveryFeaturedProductsMetrics } from './useDiscoveryFeaturedProductsMetrics';
import { useFeaturedProducts } from './useFeaturedProducts';
import { useOpenFeaturedProduct } from './useOpenFeaturedProduct';

const LoadingMore = () => {
  const { imageSize, borderRadius } = useDiscoveryFeaturedProductsMetrics();
  return <DiscoveryRowLoadingMore style={{ width: imageSize, height: imageSize, borderRadius }} />;
};

interface FeaturedProductsDiscoveryContentProps extends FeaturedProductsFilter {
  onLoaded: (hasProducts: boolean) => void;
}

export const FeaturedProductsDiscoveryContent = memo(
  ({ onLoaded, ...shown }: FeaturedProductsDiscoveryContentProps) => {
    const { containerPadding, itemSize } = useDiscoveryFeaturedProductsMetrics();
    const { products, isLoadingMore, loadMore } = useFeaturedProducts(shown, onLoaded);
    const open = useOpenFeaturedProduct();
    return (
      <DiscoveryContentSection
        title="Featured Products"
        items={products}
        itemSize={itemSize}
        renderItem={(product) => <ProductView product={product} onPress={open} />}
        emptyMessage={null}
        onLoadMore={loadMore}
        renderFooter={() => (isLoadingMore ? <LoadingMore /> : null)}
        ContentLoader={DiscoveryFeaturedProductsContentLoader}
        contentContainerStyle={{ paddingHorizontal: containerPadding }}
      />
    );
  },
);
