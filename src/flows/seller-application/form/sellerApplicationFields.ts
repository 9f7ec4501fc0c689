import { isPhoneNumberValid } from '@/components/forms/isPhoneNumberValid';
import type { FormDeclarations } from '@/components/forms/useForm';
import { emailValidator, postalCodeValidator } from '@/domain/address/addressValidators';
import { makeId } from '@/domain/basics/makeId';
import { required } from '@/domain/validators/required';
import { textValidator } from '@/domain/validators/textValidator';
import { invalid, type Validator, valid, validIf } from '@/domain/validators/ValidationResult';
import { validateSellerCode } from '@/domain/validators/validateSellerCode';
import type { SocialNetwork } from './socialNetworks';

export type SellerApplicationStep =
  'getStarted' | 'accountInfo' | 'codeVerify' | 'personalInfo' | 'storeInfo' | 'finished';

export interface SocialEntry {
  id: string;
  type?: SocialNetwork;
  /** Only the handle: the URL is built when the application is sent. */
  url?: string;
}

export const kProductSourceKvrCatalog = 'Products from the Kvr Dropship catalog';
export const kProductSourceBoth = 'Both';

export interface SellerApplicationValues {
  step: SellerApplicationStep;
  firstName: string;
  lastName: string;
  email: string;
  countryCode: string;
  mobile: string;
  receiveUpdatesViaSMS: boolean;
  addressLine1: string;
  addressLine2: string | undefined;
  city: string;
  state: string;
  zipCode: string;
  socials: SocialEntry[];
  sellerCode: string;
  productSource: typeof kProductSourceKvrCatalog | typeof kProductSourceBoth;
  serviceAgreementAccepted: boolean;
}

export const socialMediaHandleValidator = ({
  msg = 'Invalid social profile id/handle',
  ...rules
}: {
  required?: boolean;
  trim?: boolean;
  msg?: string;
}) => textValidator({ ...rules, regex: { pattern: /^[a-z\d@_!$.-]{3,}$/i, msg } });

export const kDefaultSocialUrlValidator = socialMediaHandleValidator({ required: false, trim: true });

type Rule<Value> = Validator<Value, SellerApplicationValues>;

/** Applies a rule only in the given steps: a field is valid until the page that asks for it. */
const validatorForSteps =
  <Value>(steps: SellerApplicationStep[], rule: Rule<Value>): Rule<Value> =>
  (value, values) =>
    steps.includes(values.step) ? rule(value, values) : valid;
const fromPersonalInfo = <Value>(rule: Rule<Value>) => validatorForSteps(['personalInfo', 'storeInfo'], rule);
const inStoreInfo = <Value>(rule: Rule<Value>) => validatorForSteps(['storeInfo'], rule);

export const filledSocials = (socials: SocialEntry[] | undefined) =>
  (socials ?? []).flatMap(({ type, url }) => {
    const handle = url?.trim();
    return type && handle ? [{ type, handle }] : [];
  });

const validateSocials = (socials: SocialEntry[]) => {
  const filled = filledSocials(socials);
  if (!filled.some(({ type }) => type === 'instagramUrl')) return invalid('Instagram social url is required');
  const results = filled.map(({ handle }) => kDefaultSocialUrlValidator(handle));
  return results.find(({ type }) => type === 'invalid') ?? valid;
};

const validateMobile: Rule<string> = (value, { countryCode }) => {
  const mobile = value.trim();
  if (!mobile) return invalid('Mobile number is required');
  return validIf(isPhoneNumberValid(countryCode, mobile), 'Invalid mobile number format');
};

const name = textValidator({ required: true, trim: true, unicodeBMPOnly: true });
const always = () => valid;
const firstSocials: SocialEntry[] = [{ id: makeId(), type: 'instagramUrl', url: '' }];

export const sellerApplicationFields: FormDeclarations<SellerApplicationValues> = {
  step: { defaultValue: 'getStarted', valid: always },
  firstName: { defaultValue: '', valid: name },
  lastName: { defaultValue: '', valid: name },
  email: {
    defaultValue: '',
    valid: emailValidator({
      required: 'Please enter an email address.',
      trim: true,
      msg: 'Please enter a valid email address.',
    }),
  },
  countryCode: { defaultValue: '+1', valid: required },
  mobile: { defaultValue: '', valid: validateMobile },
  receiveUpdatesViaSMS: { defaultValue: false, valid: always },
  addressLine1: { defaultValue: '', valid: fromPersonalInfo(name) },
  addressLine2: { valid: fromPersonalInfo(textValidator({ trim: true, unicodeBMPOnly: true })) },
  city: { defaultValue: '', valid: fromPersonalInfo(name) },
  state: { defaultValue: '', valid: fromPersonalInfo(required) },
  zipCode: {
    defaultValue: '',
    valid: fromPersonalInfo(postalCodeValidator({ required: true, trim: true })),
  },
  socials: { defaultValue: firstSocials, valid: fromPersonalInfo(validateSocials) },
  sellerCode: { defaultValue: '', valid: inStoreInfo(validateSellerCode) },
  productSource: { defaultValue: kProductSourceKvrCatalog, valid: inStoreInfo(required) },
  serviceAgreementAccepted: {
    defaultValue: true,
    valid: inStoreInfo((isAccepted) => validIf(isAccepted, 'Service agreement must be accepted')),
  },
};
