import { StyleSheet, View } from 'react-native';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { outOfSight } from '@/components/layout/outOfSight';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AccountSearchResults } from './AccountSearchResults';
import { FeaturedStoreList } from './FeaturedStoreList';

/** Featured stores or search results. Both stay mounted side by side, so that they keep their scroll positions. */
const AccountSearchPageContent = () => {
  const { width = 0 } = useParentLayout() ?? {};
  const [query] = useBehaviorSubject(useSearchContext().query$);
  const isSearching = query.trim().length > 0;
  usePageViewTracking((events) => events.searchPageAccountPageViewed());
  return (
    <View style={styles.window}>
      <View style={[styles.panes, { width: 2 * width, left: isSearching ? -width : 0 }]}>
        <LayoutMeasurer style={isSearching && outOfSight}>
          <FeaturedStoreList />
        </LayoutMeasurer>
        <LayoutMeasurer style={!isSearching && outOfSight}>
          <AccountSearchResults />
        </LayoutMeasurer>
      </View>
    </View>
  );
};
export default AccountSearchPageContent;

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  panes: { flex: 1, flexDirection: 'row' },
});
