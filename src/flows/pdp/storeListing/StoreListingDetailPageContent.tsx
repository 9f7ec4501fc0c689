import { useIsFocused } from '@react-navigation/native';
import { Suspense, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { LatePageLoading } from '@/components/navigation/LatePageLoading';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { ListingDetailBackButton } from '@/flows/pdp/detail/ListingDetailBackButton';
import { ListingDetailContextProvider } from '@/flows/purchase/ListingDetailContext';
import { getInitialPath } from '@/services/linking/initialUrlState';
import { useStableRef } from '@/services/observables/useStableRef';
import { LoadingIndicator } from './LoadingIndicator';
import { StoreListingFrame } from './StoreListingFrame';
import { readStoreListingParams, type StoreListingParams } from './StoreListingParams';
import { StoreListingStack } from './StoreListingStack';
import { StoreReelPreview } from './StoreReelPreview';
import { startStep } from './startStep';
import { useSellerShow } from './useSellerShow';
import { useStoreListing } from './useStoreListing';

/** Whether to show the store's reel: if a link asks for it, or if the app was opened with this product's URL. */
const useIsReelWanted = ({ storeId, listingId, reel, nonMobileLayout }: StoreListingParams) => {
  const isFocused = useIsFocused();
  const isMobile = useIsMobileLayout();
  const isFirstPage = getInitialPath()?.startsWith(`/products/${storeId}/${listingId}`) ?? false;
  return isFocused && (isMobile || nonMobileLayout !== 'modal') && (reel !== undefined || isFirstPage);
};

const StoreListing = (params: StoreListingParams) => {
  const {
    storeId,
    listingId,
    listing: passed,
    nonMobileLayout,
    screenParams,
  } = readStoreListingParams(params);
  const onMounted = useStableRef(() => startStep('store listing page render'));
  useEffect(onMounted, [onMounted]);
  const dismiss = useSafeNavBack({ fallbackToHome: true });
  const show = useSellerShow(storeId);
  const isReelWanted = useIsReelWanted(params);
  const [listing, readAgain] = useStoreListing(storeId, listingId, passed);
  if (!listing)
    return (
      <StoreListingFrame nonMobileLayout={nonMobileLayout}>
        {() => (
          <View style={styles.loading}>
            <LatePageLoading />
            <ListingDetailBackButton />
          </View>
        )}
      </StoreListingFrame>
    );
  return (
    <StoreListingFrame nonMobileLayout={nonMobileLayout}>
      {(stepsWidth) => (
        <Suspense fallback={<LoadingIndicator />}>
          <ListingDetailContextProvider onDismiss={dismiss}>
            <CurrentShowProvider show={show}>
              <ShowCaseNavigatorProvider>
                <StoreListingStack
                  listing={listing}
                  screenParams={screenParams}
                  stepsWidth={stepsWidth}
                  onReturn={readAgain}
                  overProduct={
                    isReelWanted && (
                      <Suspense>
                        <StoreReelPreview show={show} choicesWidth={stepsWidth} />
                      </Suspense>
                    )
                  }
                />
              </ShowCaseNavigatorProvider>
            </CurrentShowProvider>
          </ListingDetailContextProvider>
        </Suspense>
      )}
    </StoreListingFrame>
  );
};

/** The page of a storefront's product, outside any show. The key resets the page if it gets another product. */
const StoreListingDetailPageContent = (params: StoreListingParams) => (
  <UserInterfaceIdiomProvider name="store-listing" userInterfaceStyle="light">
    <StoreListing key={`${params.storeId}/${params.listingId}`} {...params} />
  </UserInterfaceIdiomProvider>
);
export default StoreListingDetailPageContent;

const styles = StyleSheet.create({ loading: { flex: 1, backgroundColor: 'white' } });
