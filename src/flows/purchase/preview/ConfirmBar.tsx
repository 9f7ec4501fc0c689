import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsApplePayAvailable } from '@/appComponents/payment/useIsApplePayAvailable';
import { Button } from '@/components/buttons/Button';
import Tooltip from '@/components/forms/Tooltip';
import { useIfFormsSaved } from '@/components/forms/unsavedForms';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { kAppleLogo } from '@/flows/purchase/applePay/kAppleLogo';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { GuestSignInButton } from '@/flows/purchase/guest/GuestSignInButton';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { FeesFailure } from './FeesFailure';
import { NewPriceGuard } from './NewPriceGuard';
import { PurchasePreviewAgreement } from './PurchasePreviewAgreement';

export interface ConfirmBarProps {
  context: PurchaseContext;
  isGuestCheckout: boolean;
  /** An Apple Pay order is being placed: the Apple Pay sheet shows the progress, so the button has no spinner. */
  isApplePayPlacing: boolean;
  onConfirm: () => Promise<unknown>;
  onApplePlay: () => Promise<unknown>;
}

/** In ms. After this time, a tooltip asks the buyer to wait. */
const TOOLTIP_DELAY = 8000;

const confirmLabel = ({ giftReceiver }: PurchaseContext, isGuestCheckout: boolean, hasApplePay: boolean) => {
  if (giftReceiver) return 'Next';
  if (hasApplePay) return 'Pay with Card';
  return isGuestCheckout ? 'Complete Purchase' : 'Confirm';
};

/** The bar at the bottom of the checkout, with the terms and the buttons that confirm the purchase. */
export const ConfirmBar = ({
  context,
  isGuestCheckout,
  isApplePayPlacing,
  onConfirm,
  onApplePlay,
}: ConfirmBarProps) => {
  const { rpx } = useResponsiveContext();
  const [isProcessing, setIsProcessing] = useState(false);
  const hasApplePay =
    useIsApplePayAvailable() && featureFlags.standaloneApplePayCheckout && !context.giftReceiver;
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
  const confirmIfSaved = useIfFormsSaved(confirm);
  return (
    <PanelBottomView style={[styles.bar, { paddingHorizontal: rpx(15), gap: rpx(10) }]}>
      {context.error !== undefined && <FeesFailure error={context.error} />}
      <PurchasePreviewAgreement showGuaranteedByKvr />
      <Tooltip
        visible={isProcessing}
        delay={TOOLTIP_DELAY}
        backgroundColor={Colors.Black}
        title="We are currently processing your order. Do not leave this screen."
      >
        <View style={[styles.buttons, { gap: rpx(10) }]}>
          <Button
            title={confirmLabel(context, isGuestCheckout, hasApplePay)}
            backgroundColor={Colors.Black}
            disabled={isApplePayPlacing}
            loading={isProcessing && !isApplePayPlacing}
            onPress={confirmIfSaved}
            style={styles.button}
          />
          {hasApplePay && (
            <Button
              title={`${kAppleLogo}Pay`}
              aria-label="Apple Pay"
              backgroundColor={Colors.Black}
              onPress={onApplePlay}
              style={styles.button}
            />
          )}
          {/* Must be inside the tooltip, which draws its child above all siblings. */}
          <NewPriceGuard fees={context.fees} />
        </View>
      </Tooltip>
      {isGuestCheckout && <GuestSignInButton />}
    </PanelBottomView>
  );
};

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.White, boxShadow: '0px -2px 8px rgba(0, 0, 0, 0.05)' },
  buttons: { flexDirection: 'row' },
  button: { flex: 1 },
});
