import { getStringAsync } from 'expo-clipboard';
import { validatePromoCode } from '@/domain/coupon/validatePromoCode';

/** The promo code on the clipboard; undefined if there is none, or if the clipboard can't be read. */
export const readCopiedPromoCode = async () => {
  const text = (await getStringAsync().catch(() => '')).trim();
  return validatePromoCode(text) ? text : undefined;
};
