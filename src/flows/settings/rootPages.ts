import { useEffect } from 'react';
import type { RootNavigation } from '@/components/navigation/routes';
import { useNavBack } from '@/components/navigation/useNavBack';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { ListingDetailParams } from '@/flows/pdp/detail/ListingDetailParams';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** Closes the calling page right away, and opens a page of the root stack over the settings instead. */
const useReplaceWithRootPage = (open: (rootStack: RootNavigation) => void) => {
  const rootStack = useRootNavigation();
  const leave = useNavBack();
  const replacePage = usePersistFn(() => {
    leave();
    open(rootStack);
  });
  useEffect(replacePage, [replacePage]);
  return null;
};

const StoreFront = () => useReplaceWithRootPage((rootStack) => rootStack.push('storefront'));

const ListingDetail = ({ listing, source, showSellerInfo }: ListingDetailParams) => {
  const uid = useCurrentUserId();
  const storeId = listing.sellerId ?? uid ?? '';
  return useReplaceWithRootPage((rootStack) =>
    rootStack.push('storeListingDetail', { storeId, listingId: listing.id, listing, source, showSellerInfo }),
  );
};

/**
 * Both open in the root stack: the storefront has the whole window there, and the product page can lead to its
 * checkout.
 */
export const StoreFrontPage = wrapNavigatorScreen(StoreFront, { headerShown: false, animation: 'none' });
export const ListingDetailPage = wrapNavigatorScreen(ListingDetail, {
  headerShown: false,
  animation: 'none',
});
