/** Digits with at most one dot, which digits stand before, and at most two digits behind it. */
export const normalizedNumberStringRepresentation = (text: string) => {
  const [, number = ''] =
    /^(\d+(?:\.\d{0,2})?)/.exec(
      text
        .replace(/[^\d.]/g, '')
        .replace(/^\.+/, '')
        .replace(/\.+$/, '.'),
    ) ?? [];
  return number;
};

export const normalizedPriceStringRepresentation = (text: string) => {
  const number = normalizedNumberStringRepresentation(text);
  return number && `$${number}`;
};

export const priceValueFromStringRepresentation = (text: string | undefined) =>
  text ? Number.parseFloat(text.slice(1)) : undefined;
