import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { SupportedCountries } from '@/appComponents/addresses/AddressParamList';
import { useStore } from '@/appComponents/currentShow/useStore';
import { kDefaultKeyboardDistanceFromTextField } from '@/components/navigation/keyboardRequests';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import type { Address } from '@/domain/address/Address';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { CouponType } from '@/domain/enums/orders';
import { ShippingMode } from '@/domain/enums/shows';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import { useConfirmPurchase } from '@/flows/purchase/confirm/useConfirmPurchase';
import { ShippingAddressConfirmation } from '@/flows/purchase/summary/ShippingAddressConfirmation';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useIsCurrentUserGuest } from '@/services/session/useIsCurrentUserGuest';
import { PurchasePreview } from './PurchasePreview';
import type { PurchasePreviewParams } from './PurchasePreviewParams';
import { usePreventDoubleClick } from './usePreventDoubleClick';
import { usePreviewCoupons } from './usePreviewCoupons';
import { usePurchasePreview } from './usePurchasePreview';

export const kGuestCheckoutUSOnlyCountries: SupportedCountries = ({ code }) => code === 'US';
export const kGuestCheckoutSupportedInternationalCountries: SupportedCountries = ({ code }) =>
  code === 'US' || code === 'CA';

/** Counts a guest who leaves without an order, once. */
const useReportAbortedGuest = (isGuest: boolean) => {
  const hasOrder = useRef(false);
  useEffect(() => {
    if (!isGuest) return;
    return () => {
      if (!hasOrder.current) AnalyticEvents.default.guestCheckoutAborted();
    };
  }, [isGuest]);
  return () => {
    hasOrder.current = true;
  };
};

const PurchasePreviewPageContent = ({ onPageViewed, ...checkout }: PurchasePreviewParams) => {
  const { key } = useRoute();
  const navigation = usePurchaseNavigation();
  const rootNavigation = useRootNavigation();
  const isGuestCheckout = useIsCurrentUserGuest();
  const preview = usePurchasePreview(checkout, { defaultSelectFirstCoupon: true, refreshOnFocused: true });
  const { show, sellerId, context, updateContext, guestPhoneNumber, guestEmail } = preview;
  const { setGuestPhoneNumber, setGuestEmail, guestSignUpChecked } = preview;
  const store = useStore(sellerId, null);
  const confirmPurchase = useConfirmPurchase();
  const preventDoubleClick = usePreventDoubleClick();
  const onOrderCreated = useReportAbortedGuest(isGuestCheckout);
  const events = AnalyticEvents.default;
  const purchase = { linkId: useCurrentShareLinkId(), showType: show.type };

  useSetIQKeyboardManager(true, 2 * kDefaultKeyboardDistanceFromTextField);
  usePageViewTracking((views) => {
    views.purchasePageViewed();
    onPageViewed?.(views);
  });

  /** From whatever page the choice was made on. */
  const returnHere = () =>
    navigation.dispatch((state) => {
      const above = state.routes.length - 1 - state.routes.findIndex((route) => route.key === key);
      return { type: 'POP', payload: { count: above } };
    });

  const onAddressUpdate = usePersistFn((shippingAddress?: Address) => {
    if (shippingAddress && !navigation.isFocused()) returnHere();
    if (shippingAddress && isGuestCheckout) {
      if (!guestPhoneNumber?.trim()) setGuestPhoneNumber(shippingAddress.primaryPhone);
      if (!guestEmail?.trim()) setGuestEmail(shippingAddress.email);
    }
    updateContext((current) => ({ ...current, shippingAddress, fees: undefined, error: undefined }));
  });

  const order = () =>
    confirmPurchase(context, {
      show,
      isGuestCheckout,
      guestPhoneNumber,
      guestEmail,
      guestSignUpChecked,
      onOrderCreated,
    });
  /** Whoever sends a gift looks at its address once more. */
  const orderGift = (address: Address) =>
    new Promise<void>((resolve, reject) => {
      rootNavigation.push('_confirmation', {
        title: 'Confirm Address',
        content: <ShippingAddressConfirmation address={address} />,
        onConfirm: () => order().then(resolve, reject),
        onDismiss: resolve,
        extraButtons: [
          {
            title: 'Change Address',
            onPress: () => {
              resolve();
              navigation.push('_selectAddress', { selected: address, onSelect: onAddressUpdate });
            },
          },
        ],
      });
    });
  const onConfirm = usePersistFn(async () => {
    const { sendAsGiftMsg, activeShippingMode, shippingAddress, paymentMethod } = context;
    const isGift = sendAsGiftMsg !== undefined && activeShippingMode === ShippingMode.Shipping;
    // Without an address or a card the order says what is missing.
    if (isGift && shippingAddress && paymentMethod) await orderGift(shippingAddress);
    else await order();
  });

  const coupons = usePreviewCoupons(context, updateContext);
  const selectCoupon = (held: UniversalRedeemedCoupon) => {
    const { coupon } = held;
    events.catalogPurchaseFlowBuyPromoSelect({
      ...purchase,
      discountAmount: coupon.type === CouponType.DiscountAmount ? coupon.discountAmount : undefined,
      discountPercent: coupon.type === CouponType.DiscountPercent ? coupon.discountPercent : undefined,
    });
    coupons.onSelectedCoupon(held);
  };
  const couponFeature = {
    ...coupons,
    disabled: preview.isRefreshing,
    onSelectedCoupon: selectCoupon,
    onCouponRedeemed: selectCoupon,
    onUnselectedCoupon: (held: UniversalRedeemedCoupon) => {
      events.catalogPurchaseFlowBuyPromoUnselect(purchase);
      coupons.onUnselectedCoupon(held);
    },
  };
  const hasCoupons = !!useCurrentUserId() && !isGuestCheckout && show.type !== 'event';

  const countriesOfGuests = isGuestCheckout ? kGuestCheckoutSupportedInternationalCountries : undefined;
  return (
    <PurchasePreview
      context={context}
      store={store}
      isGuestCheckout={isGuestCheckout}
      couponFeature={hasCoupons ? couponFeature : undefined}
      supportedCountries={
        isKvrSourcedListing(context.listing) ? kGuestCheckoutUSOnlyCountries : countriesOfGuests
      }
      defaultAddressValues={
        isGuestCheckout ? { email: guestEmail?.trim(), primaryPhone: guestPhoneNumber?.trim() } : undefined
      }
      onAddressUpdate={onAddressUpdate}
      onAddressPressed={() => events.catalogPurchaseFlowBuyShippingAddressPressed(purchase)}
      onPaymentMethodUpdate={(paymentMethod) => {
        if (paymentMethod && !navigation.isFocused()) returnHere();
        updateContext((current) => ({ ...current, paymentMethod }));
      }}
      onPaymentPressed={() => events.catalogPurchaseFlowBuyPaymentPressed(purchase)}
      onConfirm={preventDoubleClick(onConfirm)}
    />
  );
};
export default PurchasePreviewPageContent;
