export interface PriceFormatOptions {
  /** Stands for an amount that is missing. */
  defaultText?: string;
}

const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

/** Every amount that people see: dollars, not cents. */
export const priceFormatter = {
  format: (amount: number | null | undefined, { defaultText = '--' }: PriceFormatOptions = {}) =>
    typeof amount === 'number' && !Number.isNaN(amount) ? dollars.format(amount) : defaultText,
  parse: (text: string) => Number(text.replace(/[^\d.-]/g, '')),
};
