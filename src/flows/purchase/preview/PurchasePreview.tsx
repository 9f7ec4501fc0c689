import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SupportedCountries } from '@/appComponents/addresses/AddressParamList';
import {
  PurchasePreviewCouponCell,
  type PurchasePreviewCouponCellProps,
} from '@/appComponents/coupons/PurchasePreviewCouponCell';
import { PurchasePreviewPaymentsCell } from '@/appComponents/payment/PurchasePreviewPaymentsCell';
import { useRequireVerification } from '@/appComponents/payment/useRequireVerification';
import { Button } from '@/components/buttons/Button';
import Tooltip from '@/components/forms/Tooltip';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import type { Address } from '@/domain/address/Address';
import { ShippingMode } from '@/domain/enums/shows';
import type { Store } from '@/domain/show/Store';
import { GuestSignInButton } from '@/flows/pdp/detail/GuestSignInButton';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { KvrSourcedProductOpenBoxInfo } from '@/flows/purchase/product/KvrSourcedProductOpenBoxInfo';
import { ProductInfo } from '@/flows/purchase/product/ProductInfo';
import { errorMessage } from '@/services/errors/errorMessage';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import type { PaymentMethod } from '@/services/payment/PaymentMethod';
import { PreviewPickupAddress } from './PreviewPickupAddress';
import { PreviewShippingAddress } from './PreviewShippingAddress';

export interface PurchasePreviewProps {
  context: PurchaseContext;
  store: Store | null;
  isGuestCheckout: boolean;
  /** Missing where no coupon can be used. */
  couponFeature?: PurchasePreviewCouponCellProps;
  supportedCountries?: SupportedCountries;
  defaultAddressValues?: Partial<Address>;
  onAddressUpdate: (address?: Address) => void;
  onAddressPressed: () => void;
  onPaymentMethodUpdate: (method?: PaymentMethod) => void;
  onPaymentPressed: () => void;
  onConfirm: () => Promise<unknown>;
}

/** After so long a buyer wonders whether anything happens. */
const PATIENCE = 8000;

const confirmLabel = ({ giftReceiver }: PurchaseContext, isGuestCheckout: boolean) => {
  if (giftReceiver) return 'Next';
  return isGuestCheckout ? 'Complete Purchase' : 'Confirm';
};

const ConfirmBar = ({
  context,
  isGuestCheckout,
  onConfirm,
}: Pick<PurchasePreviewProps, 'context' | 'isGuestCheckout' | 'onConfirm'>) => {
  const { rpx } = useResponsiveContext();
  const [isProcessing, setIsProcessing] = useState(false);
  const confirm = async () => {
    setIsProcessing(!context.giftReceiver);
    try {
      await onConfirm();
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      setIsProcessing(false);
    }
  };
  return (
    <PanelBottomView style={[styles.bar, { paddingHorizontal: rpx(15), gap: rpx(10) }]}>
      {context.error !== undefined && (
        <Typography.Text size={rpx(12)} lineHeight={rpx(17)} align="center" color={Colors.Red}>
          {`Sorry, an error occurred while fetching order fees: ${errorMessage(context.error)}. Please try again later.`}
        </Typography.Text>
      )}
      <Tooltip
        visible={isProcessing}
        delay={PATIENCE}
        backgroundColor={Colors.Black}
        title="We are currently processing your order. Do not leave this screen."
      >
        <Button
          title={confirmLabel(context, isGuestCheckout)}
          backgroundColor={Colors.Black}
          loading={isProcessing}
          onPress={confirm}
        />
      </Tooltip>
      {isGuestCheckout && <GuestSignInButton />}
    </PanelBottomView>
  );
};

/** The checkout in sections, and the button that ends it. */
export const PurchasePreview = ({
  store,
  couponFeature,
  supportedCountries,
  defaultAddressValues,
  onAddressUpdate,
  onAddressPressed,
  onPaymentMethodUpdate,
  onPaymentPressed,
  ...checkout
}: PurchasePreviewProps) => {
  const { rpx } = useResponsiveContext();
  const requireVerification = useRequireVerification();
  const { context, isGuestCheckout } = checkout;
  const { listing, giftReceiver, shippingAddress, paymentMethod, activeShippingMode } = context;
  const isPickup = activeShippingMode === ShippingMode.Pickup;
  return (
    <PanelScrollViewProvider>
      <PanelScrollView
        style={styles.page}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: rpx(15), gap: rpx(10) }}
      >
        <ProductInfo
          {...context}
          showHeader={store !== null}
          showSoldByInfo={store !== null}
          storeName={store?.name}
          storeIcon={store?.profile?.avatar}
        >
          {couponFeature && (
            <PurchasePreviewCouponCell
              {...couponFeature}
              style={[styles.coupons, { marginTop: rpx(10), paddingTop: rpx(12) }]}
            />
          )}
        </ProductInfo>
        {!giftReceiver && isPickup && <PreviewPickupAddress address={context.pickupAddress} />}
        {!giftReceiver && !isPickup && listing.requireShipping && (
          <PreviewShippingAddress
            address={shippingAddress}
            supportedCountries={supportedCountries}
            defaultAddressValues={defaultAddressValues}
            onChange={onAddressUpdate}
            onPress={onAddressPressed}
          />
        )}
        <PurchasePreviewPaymentsCell
          payment={paymentMethod}
          setPayment={onPaymentMethodUpdate}
          needVerification={paymentMethod && requireVerification(paymentMethod) !== undefined}
          includeApplePay={giftReceiver !== undefined}
          supportedCountries={supportedCountries}
          shippingAddress={shippingAddress}
          shouldShowSelectFromExistingCardsButton={!isGuestCheckout}
          onPaymentCellPress={onPaymentPressed}
        />
        <KvrSourcedProductOpenBoxInfo openBoxInfo={context.openBoxInfo} />
      </PanelScrollView>
      <ConfirmBar {...checkout} />
    </PanelScrollViewProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f5f5f7' },
  coupons: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#e3e3e3' },
  bar: { backgroundColor: Colors.White, boxShadow: '0px -2px 8px rgba(0, 0, 0, 0.05)' },
});
