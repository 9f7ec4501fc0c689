import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import type { Listing } from '@/domain/listing/Listing';
import type { OrderSource } from '@/domain/order/OrderSource';
import type { Profile } from '@/domain/profile/Profile';
import { showInfo } from '@/domain/show/showInfo';
import { useWiredCreatePurchaseContext } from '@/flows/purchase/context/useWiredCreatePurchaseContext';
import { useGetStorefrontShippingTypeInfo } from '@/flows/purchase/delivery/useGetStorefrontShippingTypeInfo';
import { useShowPurchaseFailure } from '@/flows/purchase/result/useShowPurchaseFailure';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isCurrentUserGuest } from '@/services/session/isCurrentUserGuest';
import { useIsCurrentUserAnonymous } from '@/services/session/useIsCurrentUserAnonymous';

interface Purchase {
  listing: Listing;
  quantity: number;
  variantId: string | undefined;
  source: OrderSource | undefined;
  coupons: Record<'selectableCoupons' | 'selectedCoupons', UniversalRedeemedCoupon[]>;
}

/** Opens the checkout for what was chosen, or the page that says why it can't be bought. */
export const useGoToCheckout = ({ listing, quantity, variantId, source, coupons }: Purchase) => {
  const show = useCurrentShow();
  const { seller, store } = showInfo(show);
  const storeId = seller?.id ?? store.id;
  const isGuestCheckout = useIsCurrentUserAnonymous();
  const navigation = usePurchaseNavigation();
  const showFailure = useShowPurchaseFailure();
  const createPurchaseContext = useWiredCreatePurchaseContext();
  const getStorefrontShipping = useGetStorefrontShippingTypeInfo(storeId, show);

  const createContext = usePersistFn(async (giftReceiver?: Profile, isGuest: boolean = isGuestCheckout) => {
    if (giftReceiver && isGuest) throw new Error('gifting is not supported for guest users');
    const shipping = giftReceiver ? undefined : await getStorefrontShipping();
    return createPurchaseContext({
      isGuestCheckout: isGuest,
      storeId,
      storeName: store.name ?? '',
      listing,
      quantity,
      variant: variantId,
      source,
      giftReceiver,
      coupons: { usable: coupons.selectableCoupons, selected: coupons.selectedCoupons },
      pickupAddress: shipping?.defaultPickupAddress,
      preferredShippingModes: shipping?.shippingMode,
    });
  });
  const pageInFront = () => {
    const { routes, index } = navigation.getState();
    return routes[index];
  };
  const goToCheckout = usePersistFn(async (giftReceiver?: Profile) => {
    const start = pageInFront();
    // While the checkout slides in, a second press still hits "Buy Now".
    if (start?.name === '_purchase') return;
    // After a slow response, the checkout must not open over a page to which the buyer has gone meanwhile.
    const isStillHere = () => pageInFront()?.key === start?.key;
    try {
      const context = await createContext(giftReceiver);
      // Called when a guest signs in at the checkout, since the account may have a saved address and card.
      const newPurchaseContext = async () => createContext(giftReceiver, await isCurrentUserGuest());
      if (isStillHere()) navigation.push('_purchase', { context, newPurchaseContext });
    } catch (error) {
      if (isStillHere()) showFailure(error);
    }
  });
  return { goToCheckout, createContext };
};
