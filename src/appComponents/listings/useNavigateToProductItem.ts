import { ProductItemSourceEnum } from '@/api/enums/listings';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useLoading } from '@/components/actions/useLoading';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { maxAvailableQuantity } from '@/domain/listing/listingStock';
import type { ProductItem } from '@/domain/listing/ProductItem';
import type { OrderSource } from '@/domain/order/OrderSource';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { readDocDataOrNull, snapshotToDataWithId } from '@/services/cloud';
import { rawListingToClientListing } from '@/services/converters/listings';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { storePublicListingQuery } from '@/services/listings/storePublicListingQuery';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { liveStreamDoc } from '@/services/shows/showDocuments';

interface ProductItemOptions {
  /** Where the tap happened, for analytics. */
  scene: string;
  /** The search text that found the product, for analytics. */
  query?: string;
  /** The product's type in analytics, unless a live show sells it. */
  type?: string;
  source?: OrderSource;
  showSellerInfo?: boolean;
  reel?: boolean;
  /** Opens the seller's profile in place of a listing that is gone. */
  redirectToStorefrontWhenPossible?: boolean;
  redirectToStorefrontWhenSoldOut?: boolean;
}

/** Returns a function that opens a product from any list: in the live show that sells it, or else on its own page. */
export const useNavigateToProductItem = () => {
  const navigation = useRootNavigation();
  const { useOpenShow } = useCommonAPI();
  const openShow = useOpenShow();
  const openUserProfile = useOpenUserProfile();
  const loading = useLoading();

  const openInShow = async (liveStreamId: string, listingId: string) => {
    const liveStream = await readDocDataOrNull(liveStreamDoc(liveStreamId));
    if (!liveStream) void showAlert('Show does not exist or has ended');
    else openShow(CurrentShow.LiveShow.create(liveStream), [], { present: `listing_${listingId}` });
  };

  const openInStore = async (item: ProductItem, options: ProductItemOptions) => {
    const { sellerId, listingId } = item;
    const snapshot = await storePublicListingQuery(sellerId, listingId).get({ source: 'server' });
    const found = snapshot.exists ? snapshotToDataWithId(snapshot) : undefined;
    const isSoldOut = found && (maxAvailableQuantity(found) ?? 1) <= 0;
    const isGone = !found || (options.redirectToStorefrontWhenSoldOut && isSoldOut);
    if (options.redirectToStorefrontWhenPossible && isGone) {
      const profile = await readDocDataOrNull(userProfileDoc(sellerId));
      if (profile) return openUserProfile({ profile });
    }
    navigation.navigate('storeListingDetail', {
      storeId: sellerId,
      listingId: found?.id ?? item.id,
      listing: found ? rawListingToClientListing(found) : { ...item, nonPurchasable: true },
      source: options.source,
      showSellerInfo: options.showSellerInfo,
      reel: options.reel,
    });
  };

  return usePersistFn(async (item: ProductItem, options: ProductItemOptions) => {
    const { scene, query = '', type = 'storeFav' } = options;
    const { source, liveStreamId, listingId } = item;
    const events = AnalyticEvents.default;
    const shownIn = source === ProductItemSourceEnum.LiveStream ? liveStreamId : undefined;
    if (scene === 'product_search_results') events.searchResultPressed({ type: 'products', query });
    if (shownIn) events.productPressed({ scene, type: 'liveShow', relatedShowType: 'liveShow' });
    else events.productPressed({ scene, type });
    loading.show();
    try {
      await (shownIn ? openInShow(shownIn, listingId) : openInStore(item, options));
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  });
};
