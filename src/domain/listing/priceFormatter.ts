export interface PriceFormatOptions {
  /** Shown for a missing amount. */
  defaultText?: string;
}

const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

/** Formats amounts for display. They are in dollars, not cents. */
export const priceFormatter = {
  format: (amount: number | null | undefined, { defaultText = '--' }: PriceFormatOptions = {}) =>
    typeof amount === 'number' && !Number.isNaN(amount) ? dollars.format(amount) : defaultText,
  parse: (text: string) => Number(text.replace(/[^\d.-]/g, '')),
};
