import type { CountryCode } from 'libphonenumber-js';
import { makeDebug } from '@/services/debug';

const debug = makeDebug('guest-checkout');

/** The number as phone companies write it. The region counts for a number without a calling code. */
export const formatPhoneNumber = async (phone: string, region: string) => {
  try {
    // The phone rules of the world are large.
    const { parsePhoneNumberWithError } = await import('./phoneRules');
    return parsePhoneNumberWithError(phone, region as CountryCode).number as string;
  } catch (failure) {
    debug.error('Error format phone number: %s', failure);
    return phone;
  }
};
