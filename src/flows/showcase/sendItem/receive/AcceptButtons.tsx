import { StyleSheet, View } from 'react-native';
import { useIsApplePayAvailable } from '@/appComponents/payment/useIsApplePayAvailable';
import { Button } from '@/components/buttons/Button';
import { useIfFormsSaved } from '@/components/forms/unsavedForms';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { kAppleLogo } from '@/flows/purchase/applePay/kAppleLogo';
import type { OrderFees } from '@/flows/purchase/context/PurchaseContext';
import { featureFlags } from '@/services/publicConfig/featureFlags';

interface AcceptButtonsProps {
  fees: OrderFees | undefined;
  /** Set if the fees could not be fetched: any press then fetches them again. */
  onRetry?: () => void;
  isPaying: boolean;
  onPay: () => void;
  onApplePay: () => void;
}

/** The buttons that accept a sent item and pay for it. Disabled until the fees are known. */
export const AcceptButtons = ({ fees, onRetry, isPaying, onPay, onApplePay }: AcceptButtonsProps) => {
  const { rpx } = useResponsiveContext();
  const hasApplePay = useIsApplePayAvailable() && featureFlags.standaloneApplePayCheckout;
  const payIfSaved = useIfFormsSaved(onPay);
  const state = { disabled: !fees && !onRetry, loading: isPaying };
  if (!hasApplePay)
    return (
      <Button
        {...state}
        title={`Accept and purchase for ${priceFormatter.format(fees?.total)}`}
        onPress={onRetry ?? payIfSaved}
      />
    );
  return (
    <View style={[styles.row, { gap: rpx(10) }]}>
      <Button
        {...state}
        title="Accept & Pay with Card"
        textStyle={styles.longTitle}
        onPress={onRetry ?? payIfSaved}
        style={styles.card}
      />
      <Button
        {...state}
        title={`${kAppleLogo}Pay`}
        aria-label="Apple Pay"
        backgroundColor={Colors.Black}
        onPress={onRetry ?? onApplePay}
        style={styles.applePay}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  card: { flex: 3 },
  applePay: { flex: 2 },
  longTitle: { fontSize: 12 },
});
