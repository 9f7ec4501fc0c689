export const kPromoCodeLength = 6;

/** In either case: codes are sent in capitals. */
export const validatePromoCode = (text: string) => /^\w{6}$/.test(text);
