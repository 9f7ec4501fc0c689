import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { Listing } from '@/domain/listing/Listing';
import type { OrderSource } from '@/domain/order/OrderSource';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';

interface Buying {
  listing: Listing;
  source: OrderSource | undefined;
  isHost: boolean;
  /** Returns false if the buyer has to choose something first. */
  checkChoice: () => boolean;
  ensureGuestAccount: () => Promise<void>;
  goToCheckout: () => Promise<void>;
}

const countedShows = new Set(['liveShow', 'upcomingShow', 'replay']);

/** The main button: buyers go to the checkout, the show's host to an auction of the listing. */
export const useBuyAction = ({
  listing,
  source,
  isHost,
  checkChoice,
  ensureGuestAccount,
  goToCheckout,
}: Buying) => {
  const { type: showType } = useCurrentShow();
  const navigation = usePurchaseNavigation();
  return usePersistFn(async () => {
    if (!checkChoice()) return;
    await ensureGuestAccount();
    if (isHost) return navigation.push('_startAuctionPreview', { listing });
    const events = AnalyticEvents.default;
    if (countedShows.has(showType)) events.catalogPurchaseFlowBuyButtonPressed({ showType });
    if (source?.type === 'store') events.sellerProfileStoreProductPurchase();
    await goToCheckout();
  });
};
