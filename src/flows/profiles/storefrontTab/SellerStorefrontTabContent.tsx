import { memo, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { EmptyProductSearchResults } from '@/appComponents/listings/EmptyProductSearchResults';
import { useClientListingQuery } from '@/appComponents/listings/useClientListingQuery';
import { useListingSearchPagination } from '@/appComponents/listings/useListingSearchPagination';
import { useOnSearchText } from '@/appComponents/listings/useOnSearchText';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { useSelectColor } from '@/appComponents/storeStats/useSelectColor';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useProductNameHeight } from '@/components/listings/useProductNameHeight';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { Colors } from '@/components/look/Colors';
import { SearchBar } from '@/components/search/SearchBar';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useProfileShowGridMetrics } from '@/flows/profiles/showGrid/useProfileShowGridMetrics';
import {
  useProfileHomeTabFocused,
  useProfileHomeTabPressed,
} from '@/flows/profiles/tabs/useProfileHomeTabEvent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { usePageSize } from '@/services/paging/usePageSize';
import { usePagination } from '@/services/paging/usePagination';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { StorefrontCell } from './StorefrontCell';
import { usePresentListing } from './usePresentListing';
import { WiredStoreOpenBoxInfo } from './WiredStoreOpenBoxInfo';

const ROWS_PER_PAGE = 6;

/** A store's products, newest first, or those that match the search. */
const SellerStorefrontTabContent = memo(() => {
  const { rpx } = useResponsiveContext();
  const { userId, profile, store = { id: userId } as Store, preview } = useProfileContext();
  const { numberOfColumns } = useProfileShowGridMetrics();
  const pageSize = usePageSize(numberOfColumns * ROWS_PER_PAGE);
  const nameHeight = useProductNameHeight();
  useProfileHomeTabFocused(() => AnalyticEvents.default.sellerProfileStoreTabViewed());
  useProfileHomeTabPressed(() => AnalyticEvents.default.sellerProfileStoreTabPressed());
  usePresentListing();

  const { query, updateQuery } = useClientListingQuery(CurrentShow.Seller.create(profile, store));
  const onSale = usePagination(query, { pageSize, updatesQuery: updateQuery });
  const [newest] = onSale.data;

  const text$ = useStableRef(() => new BehaviorSubject(''));
  const [text] = useBehaviorSubject(text$);
  const [lastResponse, setLastResponse] = useState<object>();
  const found = useListingSearchPagination({ text, sellerId: userId, pageSize, callback: setLastResponse });
  useOnSearchText(text$, () => {
    setLastResponse(undefined);
    void found.reset();
  });
  const isSearching = text.trim() !== '';
  const shown = isSearching ? found : onSale;

  const isMine = useCurrentUserId() === userId;
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  const field = useSelectColor({
    dark: { background: Colors.Gray1, text: 'white' },
    light: { background: 'white', text: 'black' },
  });
  return (
    <View style={styles.page}>
      <SearchBar
        allowClear
        text={text$}
        placeholder="Search storefront products..."
        loading={isSearching && (found.isInitializing || found.isRefreshing || found.isLoadingMore)}
        iconColor={isSearching ? Colors.Lime : Colors.ThroughLime}
        inputStyle={{ color: field.text }}
        style={{ margin: rpx(10), backgroundColor: field.background }}
      />
      <ColumnScrollPagination
        numColumns={numberOfColumns}
        autoGrow={false}
        pagination={shown}
        getHeight={(size) => size + nameHeight}
        contentContainerStyle={{ paddingHorizontal: rpx(10), paddingBottom: rpx(10) }}
        renderScrollComponent={null}
        showsVerticalScrollIndicator={Platform.OS === 'web'}
        HeaderComponent={
          !preview && shown.data.length > 0 && newest ? (
            <WiredStoreOpenBoxInfo storeId={userId} listing={newest} style={{ marginBottom: rpx(10) }} />
          ) : undefined
        }
        noDataComponent={lastResponse ? EmptyProductSearchResults : undefined}
        render={(listing, size) => (
          <StorefrontCell
            listing={listing}
            size={size}
            isKvrSourced={isMine && shouldDisplayKvrSourced(listing)}
          />
        )}
      />
    </View>
  );
});
export default SellerStorefrontTabContent;

const styles = StyleSheet.create({ page: { flex: 1 } });
