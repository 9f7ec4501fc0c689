import { StyleSheet, View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import type { Listing } from '@/domain/listing/Listing';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import type { Profile } from '@/domain/profile/Profile';
import { kAppleLogo } from '@/flows/purchase/applePay/kAppleLogo';
import { type BreakDown, SendItemComponents } from '@/flows/showcase/sendItem/confirm/SendItemComponents';

interface SendGiftConfirmationProps {
  listing: Listing;
  /** The receiver of the gift. */
  target: Profile;
  paymentMethod: PaymentMethod;
  breakDowns: BreakDown[];
  disabled: boolean;
  onConfirm: () => Promise<unknown>;
}

export const SendGiftConfirmation = ({
  listing,
  target,
  paymentMethod,
  breakDowns,
  disabled,
  onConfirm,
}: SendGiftConfirmationProps) => {
  const { rpx } = useResponsiveContext();
  const { loading, onPromise: confirm } = useOnPromise(onConfirm);
  const { Avatars, Description, PriceBreakDown } = SendItemComponents;
  const isApplePay = paymentMethod.type === 'applePay';
  return (
    <View style={styles.page}>
      <PanelScrollView contentContainerStyle={{ padding: rpx(20), paddingTop: rpx(30), gap: rpx(24) }}>
        <Avatars listing={listing} target={target} showGiftIcon />
        <Description
          label="send"
          sendAsGift={false}
          variantId={undefined}
          listing={listing}
          target={target}
        />
      </PanelScrollView>
      <PanelBottomView style={{ gap: rpx(16) }}>
        <PriceBreakDown breakDowns={breakDowns} />
        <Button
          title={isApplePay ? `${kAppleLogo} Confirm & Pay with Apple Pay` : 'Confirm & Pay with Card'}
          backgroundColor={isApplePay ? Colors.Black : undefined}
          disabled={disabled}
          loading={loading}
          onPress={confirm}
        />
        <SecondPressGuard />
      </PanelBottomView>
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
