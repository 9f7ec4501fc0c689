import { getStringAsync } from 'expo-clipboard';
import { validatePromoCode } from '@/domain/coupon/validatePromoCode';

/** The code that the user has copied elsewhere; nothing when the clipboard holds something else or is closed. */
export const readCopiedPromoCode = async () => {
  const text = (await getStringAsync().catch(() => '')).trim();
  return validatePromoCode(text) ? text : undefined;
};
