import { renderControlFormField } from '@/components/forms/renderControlFormField';
import type { Form } from '@/components/forms/useForm';
import { AddressRows, type AddressRowsLook } from './AddressRows';
import type { BillingAddressValues } from './useBillingAddressDetailForm';

interface BillingAddressDetailFormProps extends AddressRowsLook {
  form: Form<BillingAddressValues>;
  showSectionTitle?: boolean;
}

export const BillingAddressDetailForm = ({
  form,
  showSectionTitle = false,
  ...look
}: BillingAddressDetailFormProps) => (
  <AddressRows
    {...look}
    field={renderControlFormField(form)}
    cityTitle={showSectionTitle ? 'City' : undefined}
  />
);
