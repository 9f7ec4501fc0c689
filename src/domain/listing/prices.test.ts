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
  ['a sale', { price: 20, discountPrice: 12 }, {}, ['$12.00', '$20.00']],
  ['a sale above the price', { price: 20, discountPrice: 25 }, {}, ['$20.00']],
  ['a gift', { price: 5, discountPrice: 0 }, {}, ['$0.00', '$5.00']],
  ['the lowest of some on sale', someOnSale, {}, ['$10.00']],
  ['the highest of some on sale', someOnSale, { displayValueAs: 'max' }, ['$15.00', '$20.00']],
  [
    'the range of some on sale',
    someOnSale,
    { displayValueAs: 'range' },
    ['$10.00 - $15.00', '$10.00 - $20.00'],
  ],
  ['equal variants', { variants: [{ price: 8 }, { price: 8 }] }, { displayValueAs: 'range' }, ['$8.00']],
  ['no price at all', { price: -1, variants: [{}] }, {}, ['--']],
  ['no price, in the words of the page', {}, { formatOptions: { defaultText: 'soon' } }, ['soon']],
  ['its own price first', { price: 30, variants: [{ price: 10 }] }, { prefer: 'listing' }, ['$30.00']],
  ['its variants first', { price: 30, variants: [{ price: 10 }] }, {}, ['$10.00']],
])('shows %s', (_, listing, options, [price, originalPrice]) => {
  expect(getSynthesizedListingPriceInfo(listing, options).displayText).toEqual({ price, originalPrice });
});

it('tells free listings and those without a price', () => {
  const [gift, unpriced] = [{ price: 5, discountPrice: 0 }, { price: -1 }].map((listing) =>
    getSynthesizedListingPriceInfo(listing),
  );
  expect(gift && isListingPriceFree(gift)).toBe(true);
  expect(unpriced && [isListingPriceFree(unpriced), hasValidListingPrice(unpriced)]).toEqual([false, false]);
});

it('charges a variant its own price, and else the price of the listing', () => {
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
])('judges the typed price %p', (value, msg) => {
  expect(listingPriceValidator(value)).toEqual(msg ? { type: 'invalid', msg } : { type: 'valid' });
});

it('wants a sale below the price, whichever of the two was typed', () => {
  const msg = 'Discount price must be lower than normal price';
  expect(listingPriceValidator(10, { price: 10, discountPrice: 10 })).toEqual({ type: 'invalid', msg });
  expect(listingPriceValidator(9, { price: 10, discountPrice: 9 })).toEqual({ type: 'valid' });
});

it('counts the stock that buyers can see', () => {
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

it('reads back the amounts it writes', () => {
  expect(priceFormatter.parse(priceFormatter.format(1234.5))).toBe(1234.5);
  expect(priceFormatter.format(Number.NaN)).toBe('--');
});
