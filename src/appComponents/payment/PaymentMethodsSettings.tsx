import { ActivityIndicator, View } from 'react-native';
import { PlusButton } from '@/components/buttons/PlusButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { Panel } from '@/components/sheets/Panel';
import type { Address } from '@/domain/address/Address';
import { isSamePaymentMethod, type PaymentMethod, paymentMethodKey } from '@/domain/payment/PaymentMethod';
import NewPaymentMethodPageContent from './NewPaymentMethodPageContent';
import { PaymentMethodCell } from './PaymentMethodCell';
import type { NewPaymentParams } from './PaymentParamList';
import type { useRequireVerification } from './useRequireVerification';

interface PaymentMethodsSettingsProps {
  mode: 'select' | 'view';
  loading?: boolean;
  payments: readonly PaymentMethod[];
  selected?: PaymentMethod;
  defaultMethod?: PaymentMethod;
  requireVerification: ReturnType<typeof useRequireVerification>;
  onSelect: (method: PaymentMethod) => void;
  onDelete: (method: PaymentMethod) => void;
  onMakeDefault: (method: PaymentMethod) => void;
  /** Opens the form for a new card, or closes it. */
  onNewPayment: () => void;
  isAddingNewPayment?: boolean;
  newPaymentProps?: Pick<NewPaymentParams, 'supportedCountries' | 'onBeforeCreate' | 'onCreated'>;
  onPaymentMethodAdded?: () => void;
  shippingAddress?: Address;
  showBillingAddressToggle?: boolean;
  shouldShowSelectFromExistingCardsButton?: boolean;
  /** True inside another page, which then does the scrolling. */
  isInline?: boolean;
}

/** The saved payment methods. If there are none, or while the user adds a card, the form for a new card instead. */
export const PaymentMethodsSettings = ({
  mode,
  loading = false,
  payments,
  selected,
  defaultMethod,
  requireVerification,
  onSelect,
  onDelete,
  onMakeDefault,
  onNewPayment,
  isAddingNewPayment = false,
  newPaymentProps,
  onPaymentMethodAdded,
  shippingAddress,
  showBillingAddressToggle,
  shouldShowSelectFromExistingCardsButton = false,
  isInline,
}: PaymentMethodsSettingsProps) => {
  const { rpx } = useResponsiveContext();
  useSetIQKeyboardManager(true);
  if (loading) return <ActivityIndicator color={Colors.Gray3} style={{ padding: rpx(32) }} />;

  if (isAddingNewPayment || !payments.length)
    return (
      <>
        {isAddingNewPayment && (
          <Typography.Text semiBold size={rpx(12)}>
            Add Card Detail
          </Typography.Text>
        )}
        <NewPaymentMethodPageContent
          {...newPaymentProps}
          isInline={isInline}
          onPaymentMethodAdded={onPaymentMethodAdded}
          onNewPayment={onNewPayment}
          showBillingAddressToggle={showBillingAddressToggle}
          shippingAddress={shippingAddress}
          shouldShowSelectFromExistingCardsButton={
            shouldShowSelectFromExistingCardsButton && payments.length > 0
          }
        />
      </>
    );
  return (
    <Panel isInline={isInline}>
      <View style={{ gap: rpx(10) }}>
        {payments.map((method) => (
          <PaymentMethodCell
            key={paymentMethodKey(method)}
            {...method}
            mode={mode}
            isDefault={isSamePaymentMethod(method, defaultMethod)}
            selected={isSamePaymentMethod(method, selected)}
            needsVerification={!!requireVerification(method)}
            onPress={() => onSelect(method)}
            onMarkAsDefault={() => onMakeDefault(method)}
            onDelete={() => onDelete(method)}
          />
        ))}
        <PlusButton title="Add new card" onPress={onNewPayment} />
      </View>
    </Panel>
  );
};
