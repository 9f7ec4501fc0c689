import { View } from 'react-native';
import { ContainerWithErrorTip } from '@/components/forms/ContainerWithErrorTip';
import { spx } from '@/components/forms/spx';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { isSamePaymentMethod, type PaymentMethod } from '@/domain/payment/PaymentMethod';
import { RoundedPreviewPaymentCell, type RoundedPreviewPaymentCellProps } from './RoundedPreviewPaymentCell';
import { useRequireVerification } from './useRequireVerification';
import { VerifyBadge } from './VerifyBadge';

interface PurchasePreviewPaymentsCellProps
  extends Pick<
    RoundedPreviewPaymentCellProps,
    | 'includeApplePay'
    | 'supportedCountries'
    | 'shippingAddress'
    | 'shouldShowSelectFromExistingCardsButton'
    | 'isError'
  > {
  payment?: PaymentMethod;
  /** Called without a method when the selected card has been deleted. */
  setPayment: (method?: PaymentMethod) => unknown;
  needVerification?: boolean;
  errorMsg?: string;
  onPaymentCellPress?: () => void;
}

const ChosenPayment = ({
  payment,
  isError,
  errorMsg,
}: Pick<PurchasePreviewPaymentsCellProps, 'payment' | 'isError' | 'errorMsg'>) => {
  const { rpx } = useResponsiveContext();
  const requireVerification = useRequireVerification();
  if (payment?.type === 'applePay')
    return (
      <View>
        <Typography.Text
          semiBold={isError}
          regular={!isError}
          size={rpx(14)}
          color={isError ? Colors.Red : Colors.Black}
        >
          Use Apple Pay
        </Typography.Text>
        {errorMsg && (
          <Typography.Text size={rpx(11)} lineHeight={rpx(15)} color={Colors.Red}>
            {errorMsg}
          </Typography.Text>
        )}
      </View>
    );
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: rpx(10) }}>
      <Typography.Text semiBold size={rpx(16)} color={Colors.Black}>
        {payment ? `**** ${payment.card.last4digits}` : 'Enter Card Details'}
      </Typography.Text>
      {payment && requireVerification(payment) && <VerifyBadge />}
    </View>
  );
};

export const PurchasePreviewPaymentsCell = ({
  payment,
  setPayment,
  needVerification = false,
  isError = false,
  errorMsg,
  onPaymentCellPress,
  ...picker
}: PurchasePreviewPaymentsCellProps) => {
  const isWrong = isError || needVerification;
  return (
    <ContainerWithErrorTip
      scaled={spx}
      errorMsg={needVerification ? 'For security purposes, please verify your credit card info.' : undefined}
    >
      <RoundedPreviewPaymentCell
        {...picker}
        icon
        showBillingAddressToggle
        selected={payment}
        isError={isWrong}
        onPress={onPaymentCellPress}
        onSelected={setPayment}
        onDeleted={(method) => {
          if (isSamePaymentMethod(method, payment)) setPayment();
        }}
      >
        <ChosenPayment payment={payment} isError={isWrong} errorMsg={errorMsg} />
      </RoundedPreviewPaymentCell>
    </ContainerWithErrorTip>
  );
};
