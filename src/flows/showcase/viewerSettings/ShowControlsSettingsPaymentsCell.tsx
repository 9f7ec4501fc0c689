import { ApplePayIcon, CardIcon } from '@/appComponents/payment/paymentIcons';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { RoundedPreviewCell } from '@/components/cells/RoundedPreviewCell';
import { RoundedPreviewCellText } from '@/components/cells/RoundedPreviewCellText';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';

const textOf = (payment: PaymentMethod | undefined) => {
  if (!payment) return 'Add Payment';
  if (payment.type === 'applePay') return 'Use Apple Pay';
  return `${payment.card.type} (**** ${payment.card.last4digits})`;
};

export const ShowControlsSettingsPaymentsCell = ({ payment }: { payment?: PaymentMethod }) => {
  const navigation = useShowCaseActionScreensNavigation();
  const Icon = payment?.type === 'applePay' ? ApplePayIcon : CardIcon;
  return (
    <RoundedPreviewCell
      icon={<Icon width={24} height={24} fill="#595959" />}
      onPress={() => navigation.push('_payments')}
    >
      <RoundedPreviewCellText>{textOf(payment)}</RoundedPreviewCellText>
    </RoundedPreviewCell>
  );
};
