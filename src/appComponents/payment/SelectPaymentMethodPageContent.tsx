import { PaymentMethodsSettings } from './PaymentMethodsSettings';
import type { SelectPaymentParams } from './PaymentParamList';
import { usePaymentPicker } from './usePaymentPicker';

const SelectPaymentMethodPageContent = (choice: SelectPaymentParams) => {
  const { list, newPaymentProps, reportAddNew, navigation } = usePaymentPicker(choice);
  return (
    <PaymentMethodsSettings
      {...list}
      onNewPayment={() => {
        reportAddNew();
        navigation.push('_newPayment', newPaymentProps);
      }}
    />
  );
};
export default SelectPaymentMethodPageContent;
