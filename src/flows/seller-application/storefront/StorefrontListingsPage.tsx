import { useLayoutEffect, useMemo } from 'react';
import { useInventoryListingCount } from '@/appComponents/sellerOnboarding/listingCounts';
import { useSellerOnboardingContext } from '@/appComponents/sellerOnboarding/SellerOnboardingContext';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { kDefaultMaxStoreFavoriteListingLimit } from '@/domain/constants';
import type { Profile } from '@/domain/profile/Profile';
import { listingMinimums } from '@/domain/sellerOnboarding/synthesizeCheckListConfig';
import { InventoryGrid } from '@/flows/seller-application/notices/InventoryGrid';
import { useStoreSetUpNavigation } from '@/flows/seller-application/StoreSetUpParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { snapshotToDataWithId } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { usePagination } from '@/services/paging/usePagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';
import { SelectedInventoryListing } from './SelectedInventoryListing';
import { SelectedSection } from './SelectedSection';

interface StorefrontListingsParams {
  /** Set if the page is a step of the checklist: the title then also shows the minimum for that step. */
  isSellerOnboardingMode?: boolean;
}

const useCountInHeader = (count: number, isSellerOnboardingMode: boolean) => {
  const navigation = useStoreSetUpNavigation();
  const minimum = listingMinimums(useSellerOnboardingContext().synthesizedCheckListConfig).storefront;
  useLayoutEffect(() => {
    if (!isSellerOnboardingMode) return navigation.setOptions({ title: `Storefront (${count})` });
    const isEnough = count >= minimum;
    navigation.setOptions({
      title: count > minimum ? `Storefront (${minimum}+)` : `Storefront (${count} of ${minimum})`,
      headerRight: () => (
        <HeaderButton
          title="Done"
          disabled={!isEnough}
          tintColor={isEnough ? Colors.Black : '#ccc'}
          onPress={navigation.goBack}
        />
      ),
    });
  }, [navigation, count, minimum, isSellerOnboardingMode]);
};

const Hint = () => {
  const { rpx } = useResponsiveContext();
  const isUnlimited = useCurrentUserReadonlyProfile()?.features?.unlimitedStoreFavorites === true;
  const limit = isUnlimited ? '' : `up to ${kDefaultMaxStoreFavoriteListingLimit} `;
  return (
    <Typography.Text
      medium
      size={rpx(10)}
      align="center"
      color={Colors.Gray2}
      marginHorizontal={rpx(20)}
      marginVertical={rpx(8)}
    >
      {`Upload ${limit}listings to your "Storefront" that customers can shop anytime. Swap them out as frequently as you like.`}
    </Typography.Text>
  );
};

const Storefront = ({
  profile,
  isSellerOnboardingMode = false,
}: StorefrontListingsParams & { profile: Profile }) => {
  const { listingFirestoreHelper: listings } = useServiceFactory();
  const storeReels =
    useObservable(listings.currentAccountStoreReelQuery, 'current-account-storefront', null) ?? [];
  const [query, updatesQuery] = useMemo(
    () => [listings.getStoreListings(profile.id), listings.getStoreListingsUpdateQuery(profile.id)] as const,
    [listings, profile.id],
  );
  const pagination = usePagination(query, { updatesQuery });
  const hasNoListings = useInventoryListingCount(profile, 3) === 0;
  useCountInHeader(storeReels.length, isSellerOnboardingMode);
  usePageViewTracking((events) => events.sellerInventoryStoreFavoritePageViewed());
  return (
    <>
      <SelectedSection storeReels={storeReels} />
      <Hint />
      <InventoryGrid
        pagination={pagination}
        padding={10}
        hasEmptyNotice={hasNoListings}
        render={(listing, size) => (
          <SelectedInventoryListing
            listing={snapshotToDataWithId(listing)}
            size={size}
            isSelected={storeReels.some(({ id }) => id === listing.id)}
          />
        )}
      />
    </>
  );
};

/** The page on which a seller chooses products for the storefront, where buyers can shop them at any time. */
const StorefrontListingsPage = (params: StorefrontListingsParams) => {
  const profile = useCurrentUserProfile();
  return profile && <Storefront {...params} profile={profile} />;
};
export default StorefrontListingsPage;
