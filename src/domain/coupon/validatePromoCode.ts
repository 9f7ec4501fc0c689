export const kPromoCodeLength = 6;

/** Accepts lower case too: codes are converted to upper case before they are sent. */
export const validatePromoCode = (text: string) => /^\w{6}$/.test(text);
