import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  PurchasePreviewCouponCell,
  type PurchasePreviewCouponCellProps,
} from '@/appComponents/coupons/PurchasePreviewCouponCell';
import { CaptchaPlace } from '@/appComponents/login/CaptchaPlace';
import { PurchasePreviewPaymentsCell } from '@/appComponents/payment/PurchasePreviewPaymentsCell';
import { useRequireVerification } from '@/appComponents/payment/useRequireVerification';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { ShippingMode } from '@/domain/enums/shows';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import type { Profile } from '@/domain/profile/Profile';
import type { Store } from '@/domain/show/Store';
import { PreviewShippingAddressWithPickup } from '@/flows/purchase/delivery/PreviewShippingAddressWithPickup';
import { GuestCheckoutEmailCell } from '@/flows/purchase/guest/GuestCheckoutEmailCell';
import { GuestCheckoutPhoneNumberCell } from '@/flows/purchase/guest/GuestCheckoutPhoneNumberCell';
import { GuestCheckoutSignUpCheckCell } from '@/flows/purchase/guest/GuestCheckoutSignUpCheckCell';
import { KvrSourcedProductOpenBoxInfo } from '@/flows/purchase/product/KvrSourcedProductOpenBoxInfo';
import { ProductInfo } from '@/flows/purchase/product/ProductInfo';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { ConfirmBar, type ConfirmBarProps } from './ConfirmBar';
import { PreviewSectionTitle } from './PreviewSectionTitle';
import { PurchaseGiftReceiverCell } from './PurchaseGiftReceiverCell';
import { PurchasePreviewSendAsGiftCell } from './PurchasePreviewSendAsGiftCell';

type Delivery = ComponentProps<typeof PreviewShippingAddressWithPickup>;

export interface PurchasePreviewProps
  extends ConfirmBarProps,
    Pick<Delivery, 'supportedCountries' | 'defaultAddressValues' | 'onShippingModeChange'> {
  store: Store | null;
  /** Undefined if the buyer can't use coupons. */
  couponFeature?: PurchasePreviewCouponCellProps;
  /** The show whose viewers can get gifts. */
  liveStreamId?: string;
  captchaId: string;
  guestPhoneNumbers$: ComponentProps<typeof GuestCheckoutPhoneNumberCell>['updates$'];
  guestEmails$: ComponentProps<typeof GuestCheckoutEmailCell>['updates$'];
  guestSignUpChecked: boolean;
  onGuestPhoneNumberChange: (phoneNumber: string) => void;
  onGuestEmailChange: (email: string) => void;
  onGuestSignUpCheckChange: (checked: boolean) => void;
  onGiftReceiverChange: (receiver: Profile) => void;
  onSendAsGiftMsgChange: (message?: string) => void;
  onShippingInfoPress: () => void;
  onAddressUpdate: Delivery['onShippingAddressChange'];
  onAddressPressed: () => void;
  onPaymentMethodUpdate: (method?: PaymentMethod) => void;
  onPaymentPressed: () => void;
}

const sendGiftTo = 'Send gift to: ';

/** The checkout form, with the buttons to place the order below it. */
export const PurchasePreview = ({
  store,
  couponFeature,
  liveStreamId,
  captchaId,
  supportedCountries,
  defaultAddressValues,
  guestPhoneNumbers$,
  guestEmails$,
  guestSignUpChecked,
  onGuestPhoneNumberChange,
  onGuestEmailChange,
  onGuestSignUpCheckChange,
  onGiftReceiverChange,
  onSendAsGiftMsgChange,
  onShippingInfoPress,
  onShippingModeChange,
  onAddressUpdate,
  onAddressPressed,
  onPaymentMethodUpdate,
  onPaymentPressed,
  ...checkout
}: PurchasePreviewProps) => {
  const { rpx } = useResponsiveContext();
  const requireVerification = useRequireVerification();
  const { context, isGuestCheckout } = checkout;
  const { listing, giftReceiver, shippingAddress, paymentMethod, activeShippingMode, sendAsGiftMsg } =
    context;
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
          sellerId={context.storeId}
          storeName={store?.name}
          storeIcon={store?.profile?.avatar}
          onShippingInfoPress={onShippingInfoPress}
        >
          {couponFeature && (
            <PurchasePreviewCouponCell
              {...couponFeature}
              style={[styles.coupons, { marginTop: rpx(10), paddingTop: rpx(12) }]}
            />
          )}
        </ProductInfo>
        {isGuestCheckout && (
          <>
            <GuestCheckoutPhoneNumberCell
              isTitleHidden
              captchaId={captchaId}
              updates$={guestPhoneNumbers$}
              onChange={onGuestPhoneNumberChange}
            />
            <GuestCheckoutEmailCell isTitleHidden updates$={guestEmails$} onChange={onGuestEmailChange} />
          </>
        )}
        {giftReceiver && (
          <View>
            <PreviewSectionTitle mt={0}>{sendGiftTo}</PreviewSectionTitle>
            <PurchaseGiftReceiverCell
              liveStreamId={liveStreamId}
              receiver={giftReceiver}
              onReceiverChange={onGiftReceiverChange}
            />
          </View>
        )}
        {!giftReceiver && (listing.requireShipping || isPickup) && (
          <PreviewShippingAddressWithPickup
            shippingMode={context.shippingModes}
            activeShippingMode={activeShippingMode}
            shippingAddress={shippingAddress}
            pickupAddress={context.pickupAddress}
            storeName={store?.name}
            supportedCountries={supportedCountries}
            defaultAddressValues={defaultAddressValues}
            isGuestCheckout={isGuestCheckout}
            onShippingModeChange={onShippingModeChange}
            onShippingAddressChange={onAddressUpdate}
            onAddressPressed={onAddressPressed}
          />
        )}
        <PurchasePreviewPaymentsCell
          payment={paymentMethod}
          setPayment={onPaymentMethodUpdate}
          needVerification={paymentMethod && requireVerification(paymentMethod) !== undefined}
          includeApplePay={giftReceiver !== undefined || !featureFlags.standaloneApplePayCheckout}
          supportedCountries={supportedCountries}
          shippingAddress={shippingAddress}
          shouldShowSelectFromExistingCardsButton={!isGuestCheckout}
          onPaymentCellPress={onPaymentPressed}
        />
        {!giftReceiver && !isPickup && (
          <PurchasePreviewSendAsGiftCell
            sendAsGiftMessage={sendAsGiftMsg}
            onToggle={() => onSendAsGiftMsgChange(sendAsGiftMsg === undefined ? '' : undefined)}
            onMessageChange={onSendAsGiftMsgChange}
          />
        )}
        <KvrSourcedProductOpenBoxInfo openBoxInfo={context.openBoxInfo} />
        {isGuestCheckout && (
          <GuestCheckoutSignUpCheckCell checked={guestSignUpChecked} onChange={onGuestSignUpCheckChange} />
        )}
        <CaptchaPlace id={captchaId} />
      </PanelScrollView>
      <ConfirmBar {...checkout} />
    </PanelScrollViewProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f5f5f7' },
  coupons: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#e3e3e3' },
});
