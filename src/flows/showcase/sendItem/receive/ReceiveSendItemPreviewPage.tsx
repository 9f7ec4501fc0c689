import { StyleSheet } from 'react-native';
import { PurchasePreviewCouponCell } from '@/appComponents/coupons/PurchasePreviewCouponCell';
import { PurchasePreviewPaymentsCell } from '@/appComponents/payment/PurchasePreviewPaymentsCell';
import { useHoldForAnswer } from '@/appComponents/showSheet/useHoldForAnswer';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import type { Address } from '@/domain/address/Address';
import { SendItemStatus } from '@/domain/enums/giveaways';
import { ShippingMode } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useStandaloneApplePayCheckout } from '@/flows/purchase/applePay/useStandaloneApplePayCheckout';
import { useConfirmPurchase } from '@/flows/purchase/confirm/useConfirmPurchase';
import { PreviewShippingAddressWithPickup } from '@/flows/purchase/delivery/PreviewShippingAddressWithPickup';
import { FeesFailure } from '@/flows/purchase/preview/FeesFailure';
import { NewPriceGuard } from '@/flows/purchase/preview/NewPriceGuard';
import { PurchasePreviewSendAsGiftCell } from '@/flows/purchase/preview/PurchasePreviewSendAsGiftCell';
import { usePreviewCoupons } from '@/flows/purchase/preview/usePreviewCoupons';
import { usePurchasePreview } from '@/flows/purchase/preview/usePurchasePreview';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import type { ReceiveSendItemParams } from '@/flows/showcase/sendItem/SendItemParams';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { AcceptButtons } from './AcceptButtons';
import { PriceRowList } from './PriceRowList';
import { SentItemSummary } from './SentItemSummary';
import { useDropQuestion } from './useDropQuestion';
import { useSentItem } from './useSentItem';

/** The checkout in which the receiver of a sent item pays for it. */
const ReceiveSendItemPreviewPage = ({ context: given, show, sendItemId }: ReceiveSendItemParams) => {
  const { rpx } = useResponsiveContext();
  const sendItem = useSentItem(CurrentShow.toShowRef(show), sendItemId);
  const { context, updateContext, onShippingModeChange, onTotalChanged } = usePurchasePreview(
    { context: given },
    { defaultSelectFirstCoupon: true },
  );
  const coupons = usePreviewCoupons(context, updateContext);
  const finish = useFinishPurchaseFlow();
  const confirmPurchase = useConfirmPurchase();
  const { loading, onPromise: pay } = useOnPromise(() =>
    confirmPurchase(context, { show, isGuestCheckout: false, onTotalChanged }),
  );
  const {
    fees,
    error,
    listing,
    variantId,
    paymentMethod,
    shippingAddress,
    activeShippingMode,
    sendAsGiftMsg,
  } = context;
  const isShipped = activeShippingMode === ShippingMode.Shipping;
  const applePay = useStandaloneApplePayCheckout({
    // Reuses this page's context: a new one would lack the sent item and its price.
    initializePurchaseContext: async () => ({ ...context }),
    captchaId: '',
    linkId: useCurrentShareLinkId(),
    listing,
    source: context.source,
    isGuestCheckout: false,
    shippingType: isShipped ? 'shipping' : 'storePickup',
  });
  const isOpen = sendItem?.status === SendItemStatus.PROCESSING;
  useDropQuestion(Boolean(sendItem) && !isOpen);
  useHoldForAnswer(error !== undefined);
  useSetIQKeyboardManager(true);

  if (!sendItem) return null;
  const changeGiftMessage = (message?: string) =>
    updateContext((current) => ({ ...current, sendAsGiftMsg: message }));
  const changeAddress = (address?: Address) =>
    updateContext((current) => ({
      ...current,
      shippingAddress: address,
      fees: undefined,
      error: undefined,
    }));
  const refetchFees = () => updateContext((current) => ({ ...current, error: undefined }));
  return (
    <PanelScrollViewProvider>
      <PanelScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={{ padding: rpx(15), gap: rpx(10) }}
      >
        <SentItemSummary
          sendItem={sendItem}
          listingVariant={listing.variants?.find(({ id }) => id === variantId)}
        />
        <PreviewShippingAddressWithPickup
          showErrorStateIfNoShippingAddress
          shippingMode={context.shippingModes}
          activeShippingMode={activeShippingMode}
          shippingAddress={shippingAddress}
          pickupAddress={context.pickupAddress}
          storeName={context.storeName}
          onShippingModeChange={onShippingModeChange}
          onShippingAddressChange={changeAddress}
        />
        {isShipped && (
          <PurchasePreviewSendAsGiftCell
            sendAsGiftMessage={sendAsGiftMsg}
            onToggle={() => changeGiftMessage(sendAsGiftMsg === undefined ? '' : undefined)}
            onMessageChange={changeGiftMessage}
          />
        )}
        <PurchasePreviewPaymentsCell
          payment={paymentMethod}
          setPayment={(method) => updateContext((current) => ({ ...current, paymentMethod: method }))}
          isError={!paymentMethod}
          includeApplePay={!featureFlags.standaloneApplePayCheckout}
          shippingAddress={shippingAddress}
          shouldShowSelectFromExistingCardsButton
        />
        <PurchasePreviewCouponCell
          {...coupons}
          style={{ padding: rpx(14), borderRadius: rpx(10), backgroundColor: Colors.White }}
        />
        <PriceRowList fees={fees} />
      </PanelScrollView>
      <PanelBottomView style={[styles.bar, { gap: rpx(10) }]}>
        {isOpen ? (
          <>
            {error !== undefined && <FeesFailure error={error} />}
            <AcceptButtons
              fees={fees}
              onRetry={error === undefined ? undefined : refetchFees}
              isPaying={loading || applePay.loading}
              onPay={pay}
              onApplePay={applePay.onPromise}
            />
          </>
        ) : (
          <Button title={sendItem.status} backgroundColor={Colors.Gray4} onPress={finish} />
        )}
        <NewPriceGuard fees={fees} />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};
export default ReceiveSendItemPreviewPage;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.LayoutBG },
  bar: { backgroundColor: Colors.White },
});
