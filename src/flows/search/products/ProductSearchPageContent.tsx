import { StyleSheet, View } from 'react-native';
import { outOfSight } from '@/components/layout/outOfSight';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { FeaturedProductsList } from './featured/FeaturedProductsList';
import { ProductSearchResults } from './ProductSearchResults';

/** Featured stores or search results. Both stay mounted side by side, so that they keep their scroll positions. */
const ProductSearchPageContent = () => {
  const { width = 0 } = useParentLayout() ?? {};
  const [query] = useBehaviorSubject(useSearchContext().query$);
  const isSearching = query.trim().length > 0;
  usePageViewTracking((events) => events.searchPageProductsPageViewed());
  return (
    <View style={styles.window}>
      <View style={[styles.panes, { width: 2 * width, left: isSearching ? -width : 0 }]}>
        <FeaturedProductsList style={[{ width }, isSearching && outOfSight]} />
        <ProductSearchResults style={[{ width }, !isSearching && outOfSight]} />
      </View>
    </View>
  );
};
export default ProductSearchPageContent;

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  panes: { flex: 1, flexDirection: 'row' },
});
