import { captureException } from '@/services/errors/captureException';

type PhoneRules = typeof import('./phoneRules');

let rules: PhoneRules | undefined;

/** The phone rules of the world are large: they load when a page asks for a number, through this one door. */
export const loadPhoneRules = async () => {
  try {
    rules ??= await import('./phoneRules');
  } catch (error) {
    captureException(error);
  }
};

/** Whether the number is one of that calling code, such as "+1". Until the rules are there, its length decides. */
export const isPhoneNumberValid = (countryCode: string, number: string) => {
  if (rules) return rules.parsePhoneNumberFromString(countryCode + number)?.isValid() ?? false;
  void loadPhoneRules();
  const digits = number.replace(/\D/g, '').length;
  return countryCode === '+1' ? digits === 10 : digits >= 6 && digits <= 15;
};
