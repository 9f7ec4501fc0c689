/*
 * Sets up the form for a billing address, which has the address fields without phone and e-mail
 * and starts empty except for the country 'US'.
 */
import { useForm } from '@/components/forms/useForm';
import { type AddressValues, byCountry } from '@/domain/address/addressFormOptions';
import { optional } from '@/domain/validators/optional';
import { required } from '@/domain/validators/required';
import { validateUSState } from '@/domain/validators/validateUSState';

export type BillingAddressValues = Omit<AddressValues, 'primaryPhone' | 'email'>;

/**
 * `line2` is marked optional. The rule for the state depends on the country, with `byCountry`
 * given both `validateUSState` and `required`.
 */
export const useBillingAddressDetailForm = () =>
  useForm<BillingAddressValues>({
    firstName: { defaultValue: '' },
    lastName: { defaultValue: '' },
    line1: { defaultValue: '' },
    line2: { defaultValue: '', valid: optional },
    city: { defaultValue: '' },
    state: { defaultValue: '', valid: byCountry(validateUSState, required) },
    postalCode: { defaultValue: '' },
    country: { defaultValue: 'US' },
  });
