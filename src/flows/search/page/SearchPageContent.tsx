/*
 * Lays out the whole search page: a search bar above swipeable or clickable tabs, in a centred
 * column on a black background. The outer component sets up the dark style and the search context,
 * and the inner one reads the query subject from that context and hands it to the search bar. On
 * larger layouts the column is narrower than the window and a header is added on top.
 */
import { StyleSheet, View } from 'react-native';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { SearchTabParamList } from '@/components/navigation/routes';
import { spreadTabs } from '@/components/navigation/spreadScreens';
import { createTopTabNavigator } from '@/components/navigation/topTabs/createTopTabNavigator';
import type { TopTabBarProps } from '@/components/navigation/topTabs/TopTabBarProps';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { WiredMobileSearchBar } from '@/components/search/WiredMobileSearchBar';
import { WiredSearchCloseButton } from '@/components/search/WiredSearchCloseButton';
import { DiscoveryHeader } from '@/flows/discovery/header/DiscoveryHeader';
import { SearchContextProvider } from '@/flows/search/SearchContext';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { MobileSearchTab } from './MobileSearchTab';
import { SearchScreens } from './SearchScreens';

interface SearchPageContentProps {
  type?: keyof SearchTabParamList;
}

const Tab = createTopTabNavigator<SearchTabParamList>();
/**
 * Returns an element instead of calling the component, so the hooks of the tab bar belong to
 * itself. Being defined at module level, the function stays the same across renders.
 */
const drawTabs = (bar: TopTabBarProps) => <MobileSearchTab {...bar} />;

const NARROW_WINDOW = 768;
/** The column's share of a wide window: 750 points in the design, whose window has 1024. */
const COLUMN_SHARE = 750 / 1024;

/**
 * Must be rendered inside SearchContextProvider, which is why it is separate from the exported
 * component. Without a type the accounts tab opens first.
 */
const SearchColumn = ({ type = 'accounts' }: SearchPageContentProps) => {
  // On mobile the close button sits in the search bar; otherwise the header holds it.
  const { isMobile, rpx } = useResponsiveContext();
  // The bar's top padding is the larger of the safe area inset and rpx(10), not their sum, so it
  // clears the inset and still has some space where the inset is 0.
  const { vw, safeAreaInsets } = useAppLayoutContext();
  const { query$ } = useSearchContext();
  useSetIQKeyboardManager(false);
  // Up to 768 the column leaves 40 in total at the sides, so 700 gives 660; above that it takes
  // its share, so 1024 gives 750. Mobile ignores this and uses the full width.
  const wideWidth = vw <= NARROW_WINDOW ? vw - 40 : vw * COLUMN_SHARE;
  return (
    <View style={styles.page}>
      {!isMobile && <DiscoveryHeader rightItems={<WiredSearchCloseButton />} />}
      <LayoutMeasurer style={[styles.column, { width: isMobile ? vw : wideWidth }]}>
        <WiredMobileSearchBar
          query$={query$}
          autoFocus
          closeButton={isMobile}
          style={{ paddingTop: Math.max(safeAreaInsets.top, rpx(10)) }}
        />
        <Tab.Navigator initialRouteName={type} tabBar={drawTabs}>
          {spreadTabs(Tab.Screen, SearchScreens)}
        </Tab.Navigator>
      </LayoutMeasurer>
    </View>
  );
};

const SearchPageContent = (props: SearchPageContentProps) => (
  <UserInterfaceIdiomProvider name="search" userInterfaceStyle="dark">
    <SearchContextProvider>
      <SearchColumn {...props} />
    </SearchContextProvider>
  </UserInterfaceIdiomProvider>
);
export default SearchPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  column: { alignSelf: 'center' },
});
