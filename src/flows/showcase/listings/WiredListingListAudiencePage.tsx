/*
 * Shows the current show's products to a viewer and puts a search button in the navigation header.
 * Pressing the button sets the state that is handed to the content component, which then draws the
 * search bar, and the button leaves the header. A selected product is pushed onto the show sheet's
 * navigator as a detail screen. The page view goes first to the opener's own callback, if there is
 * one, and then to a default event chosen by show type.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { SearchAltIcon } from '@/components/icons/SearchAltIcon';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { WiredListingListPageContent } from './WiredListingListPageContent';

export interface ListingListParams {
  /** Lets the opener log its own page-view event. Return true to suppress the default one. */
  onPageViewed?: (events: AnalyticEvents) => unknown;
}

/**
 * Show types without a branch here, such as a replay, log no default page view.
 */
const reportPageView = ({ type }: CurrentShow, events: AnalyticEvents) => {
  if (type === 'event') events.eventShowAllTicketsPageViewed();
  if (type === 'liveShow') events.liveShowAllProductsPageViewed();
  if (type === 'upcomingShow') events.upcomingShowStoreFavoritePageViewed();
};

/** The show's products, for its viewers. */
const WiredListingListAudiencePage = ({ onPageViewed }: ListingListParams) => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const navigation = useShowCaseActionScreensNavigation();
  const [showSearchBar, setShowSearchBar] = useState(false);
  usePageViewTracking((events) => {
    // The comparison is with true itself, so a missing callback and one that returns nothing both
    // still lead to the default event.
    if (onPageViewed?.(events) !== true) reportPageView(show, events);
  });

  // Without a seller there is no button. Nothing on this page sets showSearchBar back to false, so
  // the button stays away once it has been pressed.
  const canSearch = Boolean(showInfo(show).seller) && !showSearchBar;
  // A layout effect runs before the screen is painted, so the header does not flash without its
  // button. headerRight closes over canSearch and must be set again when that changes.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: ({ tintColor = '#777' }) =>
        canSearch && (
          <Center.Touchable
            accessibilityRole="button"
            aria-label="Search"
            onPress={() => setShowSearchBar(true)}
            style={styles.search}
          >
            <SearchAltIcon size={rpx(17)} fill={tintColor} />
          </Center.Touchable>
        ),
    });
  }, [navigation, canSearch, rpx]);
  return (
    <WiredListingListPageContent
      showSearchBar={showSearchBar}
      onSelect={(listing) => navigation.push('_listingDetail', { listing })}
    />
  );
};
export default WiredListingListAudiencePage;

const styles = StyleSheet.create({ search: { minWidth: 44, minHeight: 44 } });
