import type { AddressItem } from '@/api/models/records';
import { deferredValid } from '@/domain/validators/deferredValid';
import { required } from '@/domain/validators/required';
import { textValidator } from '@/domain/validators/textValidator';
import type { Validator } from '@/domain/validators/ValidationResult';
import { validateGenericPhone } from '@/domain/validators/validateGenericPhone';
import { validateUSPhone } from '@/domain/validators/validateUSPhone';
import { validateUSState } from '@/domain/validators/validateUSState';
import { emailValidator, postalCodeValidator } from './addressValidators';

/** The values of the address form. */
export type AddressValues = Record<keyof AddressItem, string>;

const line = textValidator({ required: true, trim: true, unicodeBMPOnly: true });
const optionalLine = textValidator({ trim: true, unicodeBMPOnly: true });

/** Picks one of two validators by the country that is selected in the form. */
export const byCountry = (inUS: Validator<string>, elsewhere: Validator<string>) =>
  deferredValid<string, { country: string }>(({ country }) => (country === 'US' ? inUS : elsewhere));

export const addressFormOptions = (initial: Partial<AddressItem> = {}) => ({
  firstName: { defaultValue: initial.firstName ?? '', valid: line },
  lastName: { defaultValue: initial.lastName ?? '', valid: line },
  primaryPhone: {
    defaultValue: initial.primaryPhone ?? '',
    valid: byCountry(validateUSPhone, validateGenericPhone),
  },
  email: { defaultValue: initial.email ?? '', valid: emailValidator({ required: true, trim: true }) },
  line1: { defaultValue: initial.line1 ?? '', valid: line },
  line2: { defaultValue: initial.line2 ?? '', valid: optionalLine },
  city: { defaultValue: initial.city ?? '', valid: line },
  state: { defaultValue: initial.state ?? '', valid: byCountry(validateUSState, required) },
  postalCode: {
    defaultValue: initial.postalCode ?? '',
    valid: postalCodeValidator({ required: true, trim: true }),
  },
  country: { defaultValue: initial.country ?? 'US', valid: required },
});
