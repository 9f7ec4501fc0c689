export interface PriceFormatOptions {
  /** Shown for a missing amount. */
  defaultText?: string;
}

const THOUSANDS = /\B(?=(\d{3})+$)/g;
let dollars: Intl.NumberFormat | undefined;

/** `Intl` takes a tenth of a second to load on slow phones, so it is used only for amounts that need rounding. */
const inDollars = (amount: number) => {
  const [whole = '', cents = ''] = Math.abs(amount).toFixed(2).split('.');
  if (Number(`${whole}.${cents}`) === Math.abs(amount))
    return `${amount < 0 ? '-' : ''}$${whole.replace(THOUSANDS, ',')}.${cents}`;
  dollars ??= new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });
  return dollars.format(amount);
};

/** Formats amounts for display. They are in dollars, not cents. */
export const priceFormatter = {
  format: (amount: number | null | undefined, { defaultText = '--' }: PriceFormatOptions = {}) =>
    typeof amount === 'number' && !Number.isNaN(amount) ? inDollars(amount) : defaultText,
  parse: (text: string) => Number(text.replace(/[^\d.-]/g, '')),
};
