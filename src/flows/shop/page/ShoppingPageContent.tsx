import { Portal } from '@gorhom/portal';
import { StyleSheet, View } from 'react-native';
import { SEARCH_BAR_COMPLEMENT } from '@/appComponents/search/GlobalSearchContext';
import { useGlobalSearchClient } from '@/appComponents/search/useGlobalSearchClient';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { Colors } from '@/components/look/Colors';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { useProductListLayout } from '@/flows/shop/grid/useProductListLayout';
import { useSearchProducts } from '@/flows/shop/grid/useSearchProducts';
import { ShopHeader } from '@/flows/shop/header/ShopHeader';
import { WiredSearchSortButton } from '@/flows/shop/header/WiredSearchSortButton';
import { useGlobalShoppingContext } from '@/flows/shop/useGlobalShoppingContext';
import { ShopGrid } from './ShopGrid';
import { ShopTopNavBar } from './ShopTopNavBar';
import { useIsMainTabItemFocused } from './useIsMainTabItemFocused';

const PHONE_PAGE_SIZE = 18;
const ROWS_OF_WIDE_PAGE = 8;

/** The shop: a grid of the products in all storefronts, with search, categories and sorting. */
export const ShoppingPageContent = () => {
  useStatusBarStyle('light');
  const { rpx, isMobileLayout } = useAppLayoutContext();
  const isDark = useIsDarkMode();
  const { numColumns } = useProductListLayout();
  const products = useSearchProducts({
    limit: isMobileLayout ? PHONE_PAGE_SIZE : numColumns * ROWS_OF_WIDE_PAGE,
  });
  const { query, updateQuery, sortInfo, setSortInfo } = useGlobalShoppingContext();
  const { navigate } = useAppModalNavigation();
  const isFocused = useIsMainTabItemFocused('shop');
  useGlobalSearchClient(products.reset, isFocused);

  const lightBackground = isMobileLayout ? '#fff' : Colors.LayoutBG;
  return (
    <View style={[styles.page, { backgroundColor: isDark ? '#000' : lightBackground }]}>
      {isMobileLayout && (
        <ShopHeader
          sortInfo={sortInfo}
          onSortInfoChange={setSortInfo}
          onSearchPress={() => navigate('_shopSearch', { query, onSearch: updateQuery })}
        />
      )}
      <ShopTopNavBar />
      <View style={[styles.grid, { marginTop: rpx(isMobileLayout ? 5 : 15) }]}>
        <ShopGrid products={products} query={query} />
      </View>
      {isFocused && (
        <Portal hostName={SEARCH_BAR_COMPLEMENT}>
          <WiredSearchSortButton
            sortInfo={sortInfo}
            onSortInfoChange={setSortInfo}
            style={{ marginLeft: rpx(14) }}
          />
        </Portal>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, grid: { flex: 1 } });
