import type { CountryCode } from 'libphonenumber-js';
import { makeDebug } from '@/services/debug';

const debug = makeDebug('guest-checkout');

/** Returns the number in E.164 format, such as +13125550142. `region` is for numbers without a calling code. */
export const formatPhoneNumber = async (phone: string, region: string) => {
  try {
    // Loaded on demand: the phone number rules of all countries are large.
    const { parsePhoneNumberWithError } = await import('./phoneRules');
    return parsePhoneNumberWithError(phone, region as CountryCode).number as string;
  } catch (failure) {
    debug.error('Error format phone number: %s', failure);
    return phone;
  }
};
