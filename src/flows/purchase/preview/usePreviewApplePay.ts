import { ShippingMode } from '@/domain/enums/shows';
import { useCheckTicketOrder } from '@/flows/purchase/applePay/useCheckTicketOrder';
import { useStandaloneApplePayCheckout } from '@/flows/purchase/applePay/useStandaloneApplePayCheckout';
import type { ConfirmPurchaseParams } from '@/flows/purchase/confirm/useConfirmPurchase';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { useWiredCreatePurchaseContext } from '@/flows/purchase/context/useWiredCreatePurchaseContext';
import { useGetStorefrontShippingTypeInfo } from '@/flows/purchase/delivery/useGetStorefrontShippingTypeInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';

/** For the Apple Pay button of a checkout: starts a new checkout in the sheet, with the buyer's choices so far. */
export const usePreviewApplePay = (
  context: PurchaseContext,
  { show, captchaId = '', ...guest }: ConfirmPurchaseParams,
) => {
  const checkTicketOrder = useCheckTicketOrder(show);
  const createPurchaseContext = useWiredCreatePurchaseContext();
  const getStorefrontShipping = useGetStorefrontShippingTypeInfo(context.storeId, show);

  const initializePurchaseContext = usePersistFn(async () => {
    const { giftReceiver, sendAsGiftMsg, listing, variantId, coupons, usableCoupons } = context;
    await checkTicketOrder(listing.id);
    if (giftReceiver && guest.isGuestCheckout) throw new Error('gifting is not supported for guest users');
    const shipping = giftReceiver ? undefined : await getStorefrontShipping();
    const begun = await createPurchaseContext({
      isGuestCheckout: guest.isGuestCheckout,
      storeId: context.storeId,
      storeName: context.storeName,
      listing,
      quantity: context.quantity,
      variant: variantId,
      source: context.source,
      activeShippingMode: context.activeShippingMode,
      giftReceiver,
      pickupAddress: shipping?.defaultPickupAddress,
      preferredShippingModes: shipping?.shippingMode,
      coupons: { usable: usableCoupons, selected: coupons },
    });
    return { ...begun, sendAsGiftMsg };
  });
  return useStandaloneApplePayCheckout({
    ...guest,
    captchaId,
    linkId: useCurrentShareLinkId(),
    listing: context.listing,
    source: context.source,
    shippingType: context.activeShippingMode === ShippingMode.Shipping ? 'shipping' : 'storePickup',
    initializePurchaseContext,
  });
};
