import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { SupportedCountries } from '@/appComponents/addresses/AddressParamList';
import { useStore } from '@/appComponents/currentShow/useStore';
import { useAuthCaptchaId } from '@/appComponents/login/useAuthCaptchaId';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import { kDefaultKeyboardDistanceFromTextField } from '@/components/navigation/keyboardRequests';
import { PageLoading } from '@/components/navigation/PageLoading';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import type { Address } from '@/domain/address/Address';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { CouponType } from '@/domain/enums/orders';
import { ShippingMode } from '@/domain/enums/shows';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { PurchaseStage } from '@/flows/purchase/confirm/PurchaseStage';
import { useConfirmPurchase } from '@/flows/purchase/confirm/useConfirmPurchase';
import { ShippingType } from '@/flows/purchase/delivery/ShippingType';
import { useContactFromAddress } from '@/flows/purchase/guest/useContactFromAddress';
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
import { useLeavePaidCheckout } from './useLeavePaidCheckout';
import { usePreventDoubleClick } from './usePreventDoubleClick';
import { usePreviewApplePay } from './usePreviewApplePay';
import { usePreviewCoupons } from './usePreviewCoupons';
import { usePurchasePreview } from './usePurchasePreview';

export const kGuestCheckoutUSOnlyCountries: SupportedCountries = ({ code }) => code === 'US';
export const kGuestCheckoutSupportedInternationalCountries: SupportedCountries = ({ code }) =>
  code === 'US' || code === 'CA';

/** Logs an event if a guest leaves without an order. Returns a function to call once there is an order. */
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

const isShippingFeeSet = (owner: { shippingFee?: number | null } | null | undefined) =>
  typeof owner?.shippingFee === 'number';

const PurchasePreviewPageContent = ({ onPageViewed, hasOrder, ...checkout }: PurchasePreviewParams) => {
  const { key } = useRoute();
  const navigation = usePurchaseNavigation();
  const rootNavigation = useRootNavigation();
  const isGuestCheckout = useIsCurrentUserGuest();
  const preview = usePurchasePreview(checkout, { defaultSelectFirstCoupon: true });
  const { show, sellerId, context, updateContext, guestPhoneNumber, guestEmail } = preview;
  const { setGuestPhoneNumber, setGuestEmail, guestSignUpChecked, setGuestSignUpChecked } = preview;
  const store = useStore(sellerId, null);
  const confirmPurchase = useConfirmPurchase();
  const preventDoubleClick = usePreventDoubleClick();
  const markPaid = useLeavePaidCheckout(hasOrder);
  const endGuestVisit = useReportAbortedGuest(isGuestCheckout);
  const [captchaId] = useAuthCaptchaId();
  const [isPlacing, setIsPlacing] = useState(false);
  const contact = useContactFromAddress(guestPhoneNumber, guestEmail);
  const events = AnalyticEvents.default;
  const purchase = { linkId: useCurrentShareLinkId(), showType: show.type };

  useSetIQKeyboardManager(true, 2 * kDefaultKeyboardDistanceFromTextField);
  usePageViewTracking((views) => {
    views.purchasePageViewed();
    onPageViewed?.(views);
  });

  /** Closes the pages that were opened here for a choice, unless the buyer has already left them. */
  const returnFrom = (...choosers: (keyof ShowCaseActionParamList)[]) => {
    const { routes } = navigation.getState();
    const here = routes.findIndex((route) => route.key === key);
    const opened = routes[here + 1]?.name;
    if (here >= 0 && opened && choosers.includes(opened)) navigation.pop(routes.length - 1 - here);
  };

  const onAddressUpdate = usePersistFn((shippingAddress?: Address) => {
    if (shippingAddress) returnFrom('_selectAddress', '_address_create', '_address_update');
    if (shippingAddress && context.sendAsGiftMsg === undefined) contact.fillIn(shippingAddress);
    updateContext((current) => ({ ...current, shippingAddress, fees: undefined, error: undefined }));
  });
  const onSendAsGiftMsgChange = (sendAsGiftMsg?: string) => {
    // The phone number and the email address in a gift's address are those of its receiver.
    if (sendAsGiftMsg !== undefined) contact.takeBack();
    else if (context.shippingAddress) contact.fillIn(context.shippingAddress);
    updateContext((current) => ({ ...current, sendAsGiftMsg }));
  };

  const params = {
    show,
    isGuestCheckout,
    captchaId,
    guestPhoneNumber,
    guestEmail,
    guestSignUpChecked,
    onTotalChanged: preview.onTotalChanged,
    onOrderCreated: () => {
      endGuestVisit();
      markPaid();
    },
  };
  const applePay = usePreviewApplePay(context, params);
  const reportStage = (stage?: PurchaseStage) => setIsPlacing(stage === 'place-order');
  const order = () => confirmPurchase(context, params, reportStage).finally(() => reportStage());
  /** Lets the buyer confirm the address of a gift before it is ordered. */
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
              // If the question closed and the list opened at once, the browser's Back would skip the checkout.
              setTimeout(() =>
                navigation.push('_selectAddress', { selected: address, onSelect: onAddressUpdate }),
              );
            },
          },
        ],
      });
    });
  const onConfirm = usePersistFn(async () => {
    // Clearing the error makes the checkout fetch its fees again.
    if (context.error) updateContext((current) => ({ ...current, error: undefined }));
    const { sendAsGiftMsg, activeShippingMode, shippingAddress, paymentMethod } = context;
    const isGift = sendAsGiftMsg !== undefined && activeShippingMode === ShippingMode.Shipping;
    // If the address or the card is missing, `order` throws an error that says so.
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

  const onShippingInfoPress = () => {
    const { listing, openBoxInfo } = context;
    const isSellersOwn = isShippingFeeSet(store) || isShippingFeeSet(listing);
    navigation.push(
      '_shippingFeeInfo',
      isSellersOwn
        ? { shippingType: ShippingType.SingleItemShipping }
        : {
            shippingType: ShippingType.KvrFlatRateShipping,
            kvrFlatRateShippingFee: openBoxInfo?.status === 'available' ? openBoxInfo.shippingFee : 0,
          },
    );
  };
  const onShippingModeChange = (mode: ShippingMode) => {
    if (mode === ShippingMode.Pickup) events.catalogPurchaseFlowBuySelectedPickupTab(purchase);
    else events.catalogPurchaseFlowBuySelectedDeliveryTab(purchase);
    preview.onShippingModeChange(mode);
  };

  // Don't ask for an address and a card that are still being loaded. But never unmount the page during a payment.
  if (preview.isBeginningAnew && !isPlacing) return <PageLoading />;
  const countriesOfGuests = isGuestCheckout ? kGuestCheckoutSupportedInternationalCountries : undefined;
  return (
    <PurchasePreview
      context={context}
      store={store}
      isGuestCheckout={isGuestCheckout}
      isApplePayPlacing={isPlacing && context.paymentMethod?.type === 'applePay'}
      couponFeature={hasCoupons ? couponFeature : undefined}
      liveStreamId={show.type === 'liveShow' ? show.liveStream.id : undefined}
      captchaId={captchaId}
      supportedCountries={
        isKvrSourcedListing(context.listing) ? kGuestCheckoutUSOnlyCountries : countriesOfGuests
      }
      defaultAddressValues={
        isGuestCheckout ? { email: guestEmail?.trim(), primaryPhone: guestPhoneNumber?.trim() } : undefined
      }
      guestPhoneNumbers$={contact.phoneNumbers$}
      guestEmails$={contact.emails$}
      guestSignUpChecked={guestSignUpChecked}
      onGuestPhoneNumberChange={setGuestPhoneNumber}
      onGuestEmailChange={setGuestEmail}
      onGuestSignUpCheckChange={setGuestSignUpChecked}
      onGiftReceiverChange={(giftReceiver) => updateContext((current) => ({ ...current, giftReceiver }))}
      onSendAsGiftMsgChange={onSendAsGiftMsgChange}
      onShippingInfoPress={onShippingInfoPress}
      onShippingModeChange={onShippingModeChange}
      onAddressUpdate={onAddressUpdate}
      onAddressPressed={() => events.catalogPurchaseFlowBuyShippingAddressPressed(purchase)}
      onPaymentMethodUpdate={(paymentMethod) => {
        if (paymentMethod) returnFrom('_selectPayment', '_newPayment');
        updateContext((current) => ({ ...current, paymentMethod }));
      }}
      onPaymentPressed={() => events.catalogPurchaseFlowBuyPaymentPressed(purchase)}
      onConfirm={preventDoubleClick(onConfirm)}
      onApplePlay={preventDoubleClick(applePay.onPromise)}
    />
  );
};
export default PurchasePreviewPageContent;
