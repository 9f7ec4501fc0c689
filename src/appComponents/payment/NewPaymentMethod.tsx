import { type NewCardOptions, NewCardPanel } from './NewCardPanel';
import { PaymentDetailForm } from './PaymentDetailForm';
import type { CardEntry } from './useAddPayment';
import { usePaymentDetailForm } from './usePaymentDetailForm';

interface NewPaymentMethodProps extends NewCardOptions {
  onCreate: (entry: CardEntry) => Promise<unknown>;
}

/** The form for a new card in the phone app, which has its own card fields. */
export const NewPaymentMethod = ({ onCreate, ...options }: NewPaymentMethodProps) => {
  const form = usePaymentDetailForm();
  return (
    <NewCardPanel
      {...options}
      cardFields={<PaymentDetailForm form={form} />}
      isCardComplete={form.allValid}
      isTouched={Object.keys(form.touched).length > 0}
      onSave={(billingAddress) => onCreate({ ...form.value, billingAddress })}
    />
  );
};
