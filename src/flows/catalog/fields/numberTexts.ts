/** Some phones' number pads have a comma in place of the point: typed last, it is one. */
const withPoint = (text: string) => text.replace(/,$/, '.');

/** Digits with at most one dot, and at most two digits behind it. On the way from 5.99 to 6.99 it begins with the dot. */
export const normalizedNumberStringRepresentation = (text: string) =>
  /^\d*(?:\.\d{0,2})?/.exec(withPoint(text).replace(/[^\d.]/g, ''))?.[0] ?? '';

export const numberValueFromStringRepresentation = (text: string) => {
  const number = Number.parseFloat(text);
  return Number.isNaN(number) ? undefined : number;
};

export const normalizedPriceStringRepresentation = (text: string) => {
  const number = normalizedNumberStringRepresentation(text);
  return number && `$${number}`;
};

export const priceValueFromStringRepresentation = (text = '') =>
  numberValueFromStringRepresentation(text.slice(1));
