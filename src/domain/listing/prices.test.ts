import {
  getSynthesizedListingPriceInfo,
  type ListingPriceInfoOptions,
} from './getSynthesizedListingPriceInfo';
import type { ListingPrices } from './getSynthesizedListingPrices';
import { getVariantCurrentPrice } from './getVariantCurrentPrice';
import { hasValidListingPrice } from './hasValidListingPrice';
import { isListingPriceFree } from './isListingPriceFree';
import { listingPriceValidator } from './listingPriceValidator';
import { maxAvailableQuantity, totalQuantity } from './listingStock';
import { priceFormatter } from './priceFormatter';

const someOnSale = { price: -1, variants: [{ price: 10 }, { price: 20, discountPrice: 15 }] };

it.each<[string, ListingPrices, ListingPriceInfoOptions, [price: string, originalPrice?: string]]>([
  ['a price', { price: 1234.5 }, {}, ['$1,234.50']],
  ['the sale price with the original price', { price: 20, discountPrice: 12 }, {}, ['$12.00', '$20.00']],
  ['only the normal price if the sale price is higher', { price: 20, discountPrice: 25 }, {}, ['$20.00']],
  ['a discount to $0.00', { price: 5, discountPrice: 0 }, {}, ['$0.00', '$5.00']],
  ['the lowest price of several variants', someOnSale, {}, ['$10.00']],
  [
    'the highest price of several variants, with its original price',
    someOnSale,
    { displayValueAs: 'max' },
    ['$15.00', '$20.00'],
  ],
  [
    'the price range of several variants',
    someOnSale,
    { displayValueAs: 'range' },
    ['$10.00 - $15.00', '$10.00 - $20.00'],
  ],
  [
    'a single price for variants that cost the same',
    { variants: [{ price: 8 }, { price: 8 }] },
    { displayValueAs: 'range' },
    ['$8.00'],
  ],
  ['dashes if there is no price', { price: -1, variants: [{}] }, {}, ['--']],
  ['the given default text if there is no price', {}, { formatOptions: { defaultText: 'soon' } }, ['soon']],
  [
    'the listing’s own price if preferred',
    { price: 30, variants: [{ price: 10 }] },
    { prefer: 'listing' },
    ['$30.00'],
  ],
  ['the variants’ price by default', { price: 30, variants: [{ price: 10 }] }, {}, ['$10.00']],
])('shows %s', (_, listing, options, [price, originalPrice]) => {
  expect(getSynthesizedListingPriceInfo(listing, options).displayText).toEqual({ price, originalPrice });
});

it('distinguishes free listings from listings without a price', () => {
  const [gift, unpriced] = [{ price: 5, discountPrice: 0 }, { price: -1 }].map((listing) =>
    getSynthesizedListingPriceInfo(listing),
  );
  expect(gift && isListingPriceFree(gift)).toBe(true);
  expect(unpriced && [isListingPriceFree(unpriced), hasValidListingPrice(unpriced)]).toEqual([false, false]);
});

it('charges the variant’s own price, or else the price of the listing', () => {
  const variants = [{ id: 'ink', price: 20, discountPrice: 15 }, { id: 'unpriced' }];
  const charge = (price: number, id: string) => getVariantCurrentPrice({ price, variants }, id);
  expect([charge(9, 'ink'), charge(9, 'unpriced'), charge(9, 'gone'), charge(-1, 'gone')]).toEqual([
    15,
    9,
    9,
    undefined,
  ]);
});

it.each([
  [undefined, 'This field is required'],
  [-1, 'Must be positive number and set to above 0.5$'],
  [10_000_000, 'The price is too high'],
  [12.345, 'The price must be a number with a maximum of two decimal places'],
  [0.49, 'Must be set to above 0.5$'],
  [0.5, undefined],
  [9_999_999.99, undefined],
])('validates the typed price %p', (value, msg) => {
  expect(listingPriceValidator(value)).toEqual(msg ? { type: 'invalid', msg } : { type: 'valid' });
});

it('requires a discount price below the normal price', () => {
  const msg = 'Discount price must be lower than normal price';
  expect(listingPriceValidator(10, { price: 10, discountPrice: 10 })).toEqual({ type: 'invalid', msg });
  expect(listingPriceValidator(9, { price: 10, discountPrice: 9 })).toEqual({ type: 'valid' });
});

it('counts the stock of visible variants, or of the listing if all are hidden', () => {
  const stocked = {
    quantity: 1,
    variants: [{ id: 'a', quantity: 2 }, { id: 'b' }, { id: 'c', quantity: 5 }],
  };
  const hidden = { id: 'hidden', quantity: 9, hidden: true };
  const some = { ...stocked, variants: [...stocked.variants, hidden] };
  expect([maxAvailableQuantity(some), totalQuantity(some)]).toEqual([5, 7]);
  expect([maxAvailableQuantity(some, 'a'), maxAvailableQuantity(some, 'hidden')]).toEqual([2, 0]);
  const onlyHidden = { quantity: 4, variants: [hidden] };
  expect([maxAvailableQuantity(onlyHidden, 'hidden'), totalQuantity(onlyHidden)]).toEqual([4, 4]);
});

it('neither fails nor reports "sold out" if a record has null instead of variants and a quantity', () => {
  const unlimited = { price: 9, variants: null, quantity: null };
  expect([maxAvailableQuantity(unlimited), totalQuantity(unlimited)]).toEqual([undefined, undefined]);
  expect(getVariantCurrentPrice(unlimited)).toBe(9);
});

it.each([0, 0.05, 33, 999.9, 1234.5, 1234567.89, -12.5, 1.005, 0.015, 1e21])(
  'formats %d like `Intl`',
  (amount) => {
    const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });
    expect(priceFormatter.format(amount)).toBe(dollars.format(amount));
  },
);

it('parses a formatted amount back to the same number', () => {
  expect(priceFormatter.parse(priceFormatter.format(1234.5))).toBe(1234.5);
  expect(priceFormatter.format(Number.NaN)).toBe('--');
});
