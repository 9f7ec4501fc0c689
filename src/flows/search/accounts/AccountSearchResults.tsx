import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { InfiniteListFooter } from '@/components/lists/InfiniteListFooter';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AccountCell } from './AccountCell';
import { AccountSearchResultsContentLoader } from './AccountSearchResultsContentLoader';
import { accountSearchResultItemKeyExtractor, useAccountSearchResults } from './useAccountSearchResults';
import { useAccountSearchResultsLayout } from './useAccountSearchResultsLayout';

export const AccountSearchResults = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx, safeAreaInsets } = useAppLayoutContext();
  const { width = 0 } = useParentLayout() ?? {};
  const layout = useAccountSearchResultsLayout(width);
  const { margin, containerPadding, avatarSize, cellHeight, cornerRadius } = layout;
  const [query] = useBehaviorSubject(useSearchContext().query$);
  const { data, status, fetchMore, fetchSinceLastError } = useAccountSearchResults();

  const rowHeight = cellHeight + margin;
  const emptyText = query
    ? `Your search "${query}" does not match any people. Please make sure the search words are spelled correctly or try different words. `
    : 'No people available right now. ';
  return (
    <FlatList
      data={data}
      keyExtractor={accountSearchResultItemKeyExtractor}
      renderItem={({ item }) => (
        <AccountCell
          profile={item}
          avatarSize={avatarSize}
          style={{ minHeight: cellHeight, borderRadius: cornerRadius, marginBottom: margin }}
        />
      )}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: index * rowHeight })}
      ListFooterComponent={
        status.isLoading && !data.length ? (
          <AccountSearchResultsContentLoader width={width} />
        ) : (
          <InfiniteListFooter
            status={status}
            noMoreText="No more people found. "
            emptyText={emptyText}
            textStyle={styles.endText}
            onRecoverFromError={fetchSinceLastError}
          />
        )
      }
      onEndReached={data.length ? fetchMore : undefined}
      onEndReachedThreshold={0.25}
      keyboardShouldPersistTaps="handled"
      style={style}
      contentContainerStyle={{
        padding: containerPadding,
        paddingBottom: safeAreaInsets.bottom + rpx(10),
      }}
    />
  );
};

const styles = StyleSheet.create({ endText: { marginTop: 0 } });
