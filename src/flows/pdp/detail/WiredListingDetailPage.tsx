import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Subject } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useSuppressLoginPresentation } from '@/appComponents/login/useSuppressLoginPresentation';
import { useIsApplePayAvailable } from '@/appComponents/payment/useIsApplePayAvailable';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { plainDescription } from '@/components/html/plainDescription';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { PageMeta } from '@/components/navigation/PageMeta';
import { SafeHaptics } from '@/components/switches/SafeHaptics';
import { showInfo } from '@/domain/show/showInfo';
import { GiftingButton } from '@/flows/pdp/content/GiftingButton';
import { ListingDetailPageContent } from '@/flows/pdp/content/ListingDetailPageContent';
import type { PageEvent } from '@/flows/pdp/content/usePdp';
import { useWiredGiftingButtonProps } from '@/flows/pdp/content/useWiredGiftingButtonProps';
import { useWiredShareFeature } from '@/flows/pdp/content/useWiredShareFeature';
import { QuantitySelector } from '@/flows/pdp/quantity/QuantitySelector';
import { quantityArea } from '@/flows/pdp/quantity/quantityArea';
import { useQuantityFeature } from '@/flows/pdp/quantity/useQuantityFeature';
import { useMultiVariantFeature } from '@/flows/pdp/variants/useMultiVariantFeature';
import { GuestSignInButton } from '@/flows/purchase/guest/GuestSignInButton';
import { guestCleared, useClearGuestUserOnUnmounted } from '@/flows/purchase/guest/useClearGuestUser';
import { useCreateGuestAccount } from '@/flows/purchase/guest/useCreateGuestAccount';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { WiredSharePlayWishListButton } from '@/flows/shareplay/entries/WiredSharePlayWishListButton';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { makeDebug } from '@/services/debug';
import { showAlert } from '@/services/errors/showAlert';
import { useStableRef } from '@/services/observables/useStableRef';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { ListingApplePayButton } from './ListingApplePayButton';
import { ListingDetailBackButton } from './ListingDetailBackButton';
import type { ListingDetailParams } from './ListingDetailParams';
import { listingSale } from './listingSale';
import { NotForSaleActions } from './NotForSaleActions';
import { useBuyAction } from './useBuyAction';
import { listingFacts, useGiftAction, useGiftingShow } from './useGiftAction';
import { useGoToCheckout } from './useGoToCheckout';
import { useLatestLiveStreamListing } from './useLatestLiveStreamListing';
import { useRefetchOrderInfo } from './useRefetchOrderInfo';
import { useWiredListingDetailCouponFeature } from './useWiredListingDetailCouponFeature';
import { useWiredMemoizedRefetchOrderInfo } from './useWiredMemoizedRefetchOrderInfo';

const debug = makeDebug('purchase');
const selectVariant = { variants: 'Select a variant' };

/** The page of a product in a show or a storefront, from which the buyer goes to the checkout. */
export const WiredListingDetailPage = ({
  listing: given,
  giftReceiver,
  source,
  showSellerInfo,
  onPageViewed,
}: ListingDetailParams) => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const { seller, store } = showInfo(show);
  const sellerId = seller?.id ?? store.id;
  const liveStreamId = show.type === 'liveShow' || show.type === 'replay' ? show.liveStream.id : undefined;
  const linkId = useCurrentShareLinkId();
  const uid = useCurrentUserId();
  const { pdp: settings } = usePublicConfig();
  const gifting = useGiftingShow();
  const giftedIn = giftReceiver && show.type === 'liveShow' ? gifting?.facts : undefined;

  const [isWithdrawn, setIsWithdrawn] = useState(false);
  const listing = useLatestLiveStreamListing(given, liveStreamId, (live) => setIsWithdrawn(!live));

  // What the buyer chooses.
  const [errors, setErrors] = useState<typeof selectVariant>();
  const hasTouchedVariants = useRef(false);
  const variantFeature = useMultiVariantFeature({
    listing,
    onVariantAttrSelected: () => {
      hasTouchedVariants.current = true;
    },
    onTrackVariantChange: (variant) => {
      setErrors(!variant && hasTouchedVariants.current ? selectVariant : undefined);
      if (variant && giftedIn)
        AnalyticEvents.default.giftingListingVariantChanged({
          ...giftedIn,
          ...listingFacts(listing),
          variantId: variant.id,
          variantName: variant.name,
        });
    },
  });
  const variantId = variantFeature?.selectedVariantId;
  const quantityFeature = useQuantityFeature({
    listing,
    selectedVariantId: variantId,
    onTrackQuantityChange: usePersistFn((qty: number) => {
      if (giftedIn)
        AnalyticEvents.default.giftingListingQtyChanged({ ...giftedIn, ...listingFacts(listing), qty });
    }),
  });
  const { quantity } = quantityFeature;
  const hasQuantity = quantityArea(listing, variantId).type !== 'nothingSelected';
  const events$ = useStableRef(() => new Subject<PageEvent>());
  const checkVariant = () => {
    const isChosen = !variantFeature || variantId !== undefined;
    setErrors(isChosen ? undefined : selectVariant);
    if (!isChosen) {
      SafeHaptics.notification();
      events$.next({ type: 'scroll-to-element', target: 'variants' });
    }
    return isChosen;
  };
  const checkChoice = () => {
    if (!checkVariant()) return false;
    const hasAny = quantity > 0;
    if (!hasAny) showAlert('Please select the quantity to continue!');
    return hasAny;
  };

  // A visitor buys as a guest.
  const [isCreatingGuest, setIsCreatingGuest] = useState(false);
  const createGuestAccount = useCreateGuestAccount(setIsCreatingGuest);
  const ensureGuestAccount = async (details?: { fromApplePay: boolean }) => {
    await guestCleared();
    if (currentUserId()) return;
    debug('pdp - creating guest account... ');
    await createGuestAccount();
    AnalyticEvents.default.guestCheckoutStarted(details);
  };
  useClearGuestUserOnUnmounted();

  // What the buttons do.
  const { isHost, isNotForSale, isUnavailable, isGiftAllowed, isShowOver } = listingSale({
    show,
    listing,
    isWithdrawn,
    selectedVariantId: variantId,
    uid,
  });
  const refetchOrderInfo = useWiredMemoizedRefetchOrderInfo({
    sellerId,
    storeName: store.name ?? '',
    quantity,
    selectedVariantId: variantId,
    listing,
    isForSale: !isNotForSale,
  });
  const latestOpenBox = useRefetchOrderInfo(refetchOrderInfo, ({ openBoxInfo }) => openBoxInfo);
  const hasOpenBox =
    !isNotForSale && listing.shippingFee !== 0 && (!variantFeature || variantId !== undefined);
  const coupons = useWiredListingDetailCouponFeature(refetchOrderInfo);
  const { goToCheckout, createContext } = useGoToCheckout({
    listing,
    quantity,
    variantId,
    source,
    coupons,
  });
  const buy = useOnPromise(
    useBuyAction({
      listing,
      source,
      isHost,
      checkChoice,
      ensureGuestAccount,
      goToCheckout: () => goToCheckout(),
    }),
  );
  const onGift = useGiftAction({
    listing,
    quantity,
    variantId,
    isAllowed: isGiftAllowed,
    receiver: giftReceiver,
    checkVariant,
    createGuestAccount,
    goToCheckout,
  });
  const gift = useOnPromise(onGift);
  const giftingButton = useWiredGiftingButtonProps(onGift);
  const canSendGifts = usePurchaseNavigation().getState().routeNames.includes('_sendGiftSuccess');

  useSuppressLoginPresentation('listing detail page');
  usePageViewTracking((events) => {
    onPageViewed?.(events);
    if (given.isEventTicket) events.eventTicketDetailPageViewed();
  });
  const shareFeature = useWiredShareFeature({ sellerId, listing });
  const purchase = { linkId, showType: show.type };
  const onSwipe = usePersistFn(() => AnalyticEvents.default.catalogPurchaseFlowImageSwipe(purchase));
  const onFullScreen = usePersistFn(() =>
    AnalyticEvents.default.catalogPurchaseFlowFullSizeImagePressed(purchase),
  );

  const isEvent = show.type === 'event';
  const mainTitle = isHost ? 'Auction' : isShowOver ? 'Show is Over' : isEvent ? 'Enter' : 'Buy Now';
  const [isInApplePay, setIsInApplePay] = useState(false);
  const isBuyingDisabled = buy.loading || isInApplePay || isCreatingGuest || isShowOver || isUnavailable;
  const hasApplePay = useIsApplePayAvailable() && !isHost;
  return (
    <View style={styles.page}>
      <PageMeta
        title={[listing.name, 'Zezozoredaz'].filter(Boolean).join(' - ')}
        description={plainDescription(listing.description)}
      />
      <ListingDetailPageContent
        listing={listing}
        listingId={listing.id}
        isTicket={isEvent}
        settings={settings}
        showSellerInfo={showSellerInfo}
        sellerProfile={seller}
        variantFeature={variantFeature}
        shareFeature={isNotForSale ? undefined : shareFeature}
        reportFeature={isNotForSale || !sellerId ? undefined : { sellerId }}
        openBoxInfo={hasOpenBox ? latestOpenBox : undefined}
        errors={errors}
        events$={events$}
        secondaryActions={
          hasQuantity && (
            <QuantitySelector
              {...quantityFeature}
              title="Quantity"
              listing={listing}
              selectedVariantId={variantId}
            />
          )
        }
        floatingActions={
          <>
            {!giftReceiver && isGiftAllowed && canSendGifts && <GiftingButton {...giftingButton} />}
            {!isNotForSale && <WiredSharePlayWishListButton listing={given} />}
          </>
        }
        primaryActions={
          listing.nonPurchasable ? (
            <NotForSaleActions seller={seller} />
          ) : (
            <StackLayout spacing={rpx(10)} alignItems="stretch">
              {giftReceiver ? (
                <Button
                  title="Next"
                  backgroundColor={Colors.Black}
                  disabled={isShowOver || isUnavailable}
                  loading={gift.loading}
                  onPress={gift.onPromise}
                />
              ) : (
                <StackLayout direction="row" spacing={rpx(10)}>
                  <Button
                    title={mainTitle}
                    backgroundColor={Colors.Black}
                    disabled={isBuyingDisabled}
                    loading={buy.loading}
                    onPress={buy.onPromise}
                    style={styles.button}
                  />
                  {hasApplePay && (
                    <ListingApplePayButton
                      listing={listing}
                      source={source}
                      disabled={isBuyingDisabled}
                      canProceed={checkChoice}
                      ensureGuestAccount={ensureGuestAccount}
                      createContext={() => createContext()}
                      onRunning={setIsInApplePay}
                    />
                  )}
                </StackLayout>
              )}
              <GuestSignInButton />
            </StackLayout>
          )
        }
        onTrackImageBeenSwipe={onSwipe}
        onTrackImageBeenFullScreen={onFullScreen}
      />
      <ListingDetailBackButton />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  button: { flex: 1 },
});
