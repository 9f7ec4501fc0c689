import { useState } from 'react';
import type { Address } from '@/domain/address/Address';
import { PaymentMethodsSettings } from './PaymentMethodsSettings';
import type { SelectPaymentParams } from './PaymentParamList';
import { usePaymentPicker } from './usePaymentPicker';

export interface SelectPaymentMethodViewProps extends SelectPaymentParams {
  includeApplePay?: boolean;
  showBillingAddressToggle?: boolean;
  shippingAddress?: Address;
  shouldShowSelectFromExistingCardsButton?: boolean;
  onPaymentMethodAdded?: () => void;
}

/** The list of payment methods, embedded in the checkout. */
export const SelectPaymentMethodView = ({
  includeApplePay,
  showBillingAddressToggle,
  shippingAddress,
  shouldShowSelectFromExistingCardsButton,
  onPaymentMethodAdded,
  ...choice
}: SelectPaymentMethodViewProps) => {
  const { list, newPaymentProps, reportAddNew } = usePaymentPicker(choice, includeApplePay);
  const [isAddingNewPayment, setIsAddingNewPayment] = useState(false);
  return (
    <PaymentMethodsSettings
      {...list}
      isInline
      isAddingNewPayment={isAddingNewPayment}
      newPaymentProps={newPaymentProps}
      onNewPayment={() => {
        reportAddNew();
        setIsAddingNewPayment(!isAddingNewPayment);
      }}
      onPaymentMethodAdded={onPaymentMethodAdded}
      showBillingAddressToggle={showBillingAddressToggle}
      shippingAddress={shippingAddress}
      shouldShowSelectFromExistingCardsButton={shouldShowSelectFromExistingCardsButton}
    />
  );
};
