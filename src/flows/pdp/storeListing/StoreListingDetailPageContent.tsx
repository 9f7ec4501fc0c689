import { Suspense } from 'react';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { Aside } from '@/components/modals/Aside';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { ListingDetailContextProvider } from '@/flows/purchase/ListingDetailContext';
import { ShowCaseNavigatorProvider } from '@/flows/showcase/context/ShowCaseNavigatorProvider';
import { LoadingIndicator } from './LoadingIndicator';
import { readStoreListingParams, type StoreListingParams } from './StoreListingParams';
import { StoreListingStack } from './StoreListingStack';
import { useSellerShow } from './useSellerShow';
import { useStoreListing } from './useStoreListing';

const StoreListing = (params: StoreListingParams) => {
  const {
    storeId,
    listingId,
    listing: passed,
    nonMobileLayout,
    screenParams,
  } = readStoreListingParams(params);
  const isMobile = useIsMobileLayout();
  const dismiss = useSafeNavBack({ fallbackToHome: true });
  const show = useSellerShow(storeId);
  const listing = useStoreListing(storeId, listingId, passed);
  if (!listing) return null;

  const content = (
    <Suspense fallback={<LoadingIndicator />}>
      <ListingDetailContextProvider onDismiss={dismiss}>
        <CurrentShowProvider show={show}>
          <ShowCaseNavigatorProvider>
            <StoreListingStack listing={listing} screenParams={screenParams} />
          </ShowCaseNavigatorProvider>
        </CurrentShowProvider>
      </ListingDetailContextProvider>
    </Suspense>
  );
  if (isMobile) return content;
  if (nonMobileLayout === 'modal') return <ModalWrapper dismissible>{content}</ModalWrapper>;
  return <Aside dismissible>{content}</Aside>;
};

/** A product of a storefront, outside any show. Another product in the same place begins anew. */
const StoreListingDetailPageContent = (params: StoreListingParams) => (
  <UserInterfaceIdiomProvider name="store-listing" userInterfaceStyle="light">
    <StoreListing key={`${params.storeId}/${params.listingId}`} {...params} />
  </UserInterfaceIdiomProvider>
);
export default StoreListingDetailPageContent;
