import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { PickupAddress } from '@/api/models/records';
import { CaptchaPlace } from '@/appComponents/login/CaptchaPlace';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { kPanelBottomViewHorizontalDefaultPadding } from '@/components/sheets/kPanelBottomViewHorizontalDefaultPadding';
import { ShippingMode } from '@/domain/enums/shows';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';
import { PurchasePreviewAgreement } from '@/flows/purchase/preview/PurchasePreviewAgreement';
import { PickupPurchaseSuccessResult } from '@/flows/purchase/result/PickupPurchaseSuccessResult';
import { PurchaseResult } from '@/flows/purchase/result/PurchaseResult';
import type { GuestBuyer } from '@/flows/purchase/result/PurchaseSuccessParams';
import { AccountCreatedFooter } from './AccountCreatedFooter';
import { JoinKvrInfo } from './JoinKvrInfo';
import { QuietButton } from './QuietButton';
import type { GuestCheckoutSuccessActions } from './useGuestCheckoutSuccessActions';

export interface GuestCheckoutSuccessProps extends GuestBuyer {
  shippingMode: ShippingMode;
  pickupAddress?: PickupAddress;
  order?: CreatedOrder;
  isFromEarlierTry?: boolean;
  footer?: ReactNode;
}

const JoinFooter = ({
  perks,
  isSendingVerifyCode,
  captchaId,
  onCreateAccount,
  onDone,
}: Pick<GuestCheckoutSuccessActions, 'isSendingVerifyCode' | 'captchaId' | 'onCreateAccount' | 'onDone'> & {
  perks: ReactNode;
}) => {
  const { rpx } = useResponsiveContext();
  const margin = { paddingHorizontal: kPanelBottomViewHorizontalDefaultPadding };
  return (
    <>
      {perks}
      <PurchasePreviewAgreement style={margin} />
      <View style={[margin, { gap: rpx(6) }]}>
        <Button
          title="Create My Account"
          backgroundColor={Colors.Black}
          loading={isSendingVerifyCode}
          onPress={onCreateAccount}
        />
        <QuietButton title="No Thanks" onPress={onDone} />
        <CaptchaPlace id={captchaId} />
      </View>
    </>
  );
};

/** Thanks a guest for a purchase, and offers an account to those who have none yet. */
export const GuestCheckoutSuccessResult = ({
  phoneNumber,
  accountCreated,
  shippingMode,
  pickupAddress,
  order,
  isFromEarlierTry,
  footer,
  ...actions
}: GuestCheckoutSuccessProps & GuestCheckoutSuccessActions) => {
  const window = useWindowDimensions();
  const [perksHeight, setPerksHeight] = useState(0);
  /** True in a low window or with large letters: the perks then scroll with the receipt instead of hiding it. */
  const arePerksHigh = perksHeight > 0.4 * window.height;
  const perks = <JoinKvrInfo onLayout={({ nativeEvent }) => setPerksHeight(nativeEvent.layout.height)} />;
  const shell = {
    order,
    isFromEarlierTry,
    extra: arePerksHigh && perks,
    footerStyle: !accountCreated && styles.edgeToEdge,
    footer:
      footer ??
      (accountCreated ? (
        <>
          <PurchaseResult.WiredAllowNotifications />
          <AccountCreatedFooter {...actions} />
        </>
      ) : (
        <JoinFooter perks={!arePerksHigh && perks} {...actions} />
      )),
  };
  if (shippingMode === ShippingMode.Pickup)
    return <PickupPurchaseSuccessResult {...shell} pickupAddress={pickupAddress} footerShadow={false} />;
  return (
    <PurchaseResult type="purchased" {...shell}>
      <PurchaseResult.TextContent bold color={Colors.Black}>
        {accountCreated
          ? `Your order has been placed and account\ncreated using the number\n${phoneNumber}`
          : "Thank you for your purchase. You're all set!"}
      </PurchaseResult.TextContent>
    </PurchaseResult>
  );
};

const styles = StyleSheet.create({ edgeToEdge: { paddingHorizontal: 0 } });
