import { FlatList, StyleSheet } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { outOfSight } from '@/components/layout/outOfSight';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { InfiniteListFooter } from '@/components/lists/InfiniteListFooter';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { type FoundShow, ShowCell } from './ShowCell';
import { ShowListContentLoader } from './ShowListContentLoader';
import { ShowSearchListHeader } from './ShowSearchListHeader';
import { showSearchResultItemKeyExtractor, useShowSearchResults } from './useShowSearchResults';
import { useShowSearchResultsLayout } from './useShowSearchResultsLayout';

const ShowSearchPageContent = () => {
  const { rpx, safeAreaInsets } = useAppLayoutContext();
  const { width = 0 } = useParentLayout() ?? {};
  const { margin, containerPadding, cellHeight, cornerRadius } = useShowSearchResultsLayout(width);
  const [query] = useBehaviorSubject(useSearchContext().query$);
  const { data, status, fetchMore, fetchSinceLastError } = useShowSearchResults();
  const openShow = useCommonAPI().useOpenShow();
  const open = usePersistFn((show: FoundShow) => openShow(show, data));
  usePageViewTracking((events) => events.searchPageShowsPageViewed());

  const rowHeight = cellHeight + margin;
  const emptyText = query
    ? `Your search "${query}" does not match any shows. Please make sure the search words are spelled correctly or try different words. `
    : 'No shows available right now. ';
  return (
    <FlatList
      data={data}
      keyExtractor={showSearchResultItemKeyExtractor}
      renderItem={({ item }) => (
        <ShowCell
          item={item}
          onPress={open}
          style={{ marginBottom: margin, height: cellHeight, borderRadius: cornerRadius }}
        />
      )}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: index * rowHeight })}
      // During a search the watchlist is hidden, not unmounted, so that it keeps its state.
      ListHeaderComponent={
        <ShowSearchListHeader style={query.trim() ? [styles.away, outOfSight] : undefined} />
      }
      ListFooterComponent={
        status.isLoading && !data.length ? (
          <ShowListContentLoader width={width} />
        ) : (
          <InfiniteListFooter
            status={status}
            noMoreText="No more shows found. "
            emptyText={emptyText}
            textStyle={styles.endText}
            onRecoverFromError={fetchSinceLastError}
          />
        )
      }
      onEndReached={data.length ? fetchMore : undefined}
      onEndReachedThreshold={0.25}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{
        paddingHorizontal: containerPadding,
        paddingBottom: safeAreaInsets.bottom + rpx(10),
      }}
    />
  );
};
export default ShowSearchPageContent;

const styles = StyleSheet.create({
  away: { position: 'absolute', top: -999999 },
  endText: { marginTop: 0 },
});
