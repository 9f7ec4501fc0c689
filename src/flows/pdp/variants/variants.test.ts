import type { Listing, ListingVariant } from '@/domain/listing/Listing';
import { quantityArea } from '@/flows/pdp/quantity/quantityArea';
import {
  buildMultiVariantsCategories,
  getListingInitialSelectedVariantId,
  initialSelectionOf,
  selectedVariantOf,
  toggled,
  type VariantSelection,
} from './multiVariants';

const variant = (id: string, quantity: number, skuAttributes?: Record<string, string>): ListingVariant => ({
  id,
  name: id,
  quantity,
  skuAttributes,
});
const skuAttributes = { color: 'Colour', size: 'Size' };
const bag: Listing = {
  id: 'bag',
  skuAttributes,
  variants: [
    variant('red-s', 2, { color: 'Red', size: 'S' }),
    variant('red-m', 0, { color: 'Red', size: 'M' }),
    variant('blue-m', 9, { color: 'Blue', size: 'M' }),
    { ...variant('green-s', 5, { color: 'Green', size: 'S' }), hidden: true },
  ],
};
const chips = (listing: Listing, selection: VariantSelection) =>
  buildMultiVariantsCategories(listing, selection).map(({ name, items }) => [
    name,
    ...items.map(({ value, quantity, matches }) => `${value} ${matches.length ? quantity : '-'}`),
  ]);

test('each option counts only the variants that match the other selected options', () => {
  expect(chips(bag, {})).toEqual([
    ['Colour', 'Red 2', 'Blue 9'],
    ['Size', 'S 2', 'M 9'],
  ]);
  const red = toggled({}, 'color', 'Red');
  expect(chips(bag, red)).toEqual([
    ['Colour', 'Red 2', 'Blue 9'],
    ['Size', 'S 2', 'M 0'],
  ]);
  expect(selectedVariantOf(bag, red)).toBeUndefined();
  const redS = toggled(red, 'size', 'S');
  expect(chips(bag, redS)[0]).toEqual(['Colour', 'Red 2', 'Blue -']);
  expect(selectedVariantOf(bag, redS)?.id).toBe('red-s');
  expect(selectedVariantOf(bag, toggled(redS, 'size', 'S'))).toBeUndefined();
});

test('a variant without attributes can be selected alongside variants with attributes', () => {
  const variants = [...(bag.variants ?? []), variant('Sample', 3)];
  const mixed = { ...bag, variants };
  expect(chips(mixed, {})[0]).toEqual(['', 'Sample 3']);
  expect(selectedVariantOf(mixed, { __name__: 'Sample' })?.id).toBe('Sample');
  expect(selectedVariantOf(mixed, { color: 'Blue', size: 'M' })?.id).toBe('blue-m');
  expect(selectedVariantOf(mixed, { __name__: 'Sample', color: 'Blue', size: 'M' })).toBeUndefined();
});

test('all of 500 variants are offered, but not all of 20,000', () => {
  const offered = (length: number) => {
    const variants = Array.from({ length }, (_, id) => variant(`v${id}`, 1));
    return buildMultiVariantsCategories({ id: 'yarn', variants }, {})[0]?.items.length;
  };
  expect(offered(500)).toBe(500);
  expect(offered(20_000)).toBeLessThan(2000);
});

test('a single variant is selected automatically, and variants with the same attributes can’t be selected', () => {
  const [first] = bag.variants ?? [];
  const single = { ...bag, variants: first && [first, { ...first, id: 'hidden', hidden: true }] };
  expect(selectedVariantOf(single, initialSelectionOf(single))?.id).toBe('red-s');
  expect(getListingInitialSelectedVariantId(single)).toBe('red-s');
  expect([initialSelectionOf(bag), getListingInitialSelectedVariantId(bag)]).toEqual([{}, undefined]);
  const twins = { ...bag, variants: first && [first, { ...first, id: 'twin' }] };
  expect(selectedVariantOf(twins, { color: 'Red', size: 'S' })).toBeUndefined();
});

test.each<[string, Partial<Listing>, string | undefined, object]>([
  ['nothing before a variant is selected', {}, undefined, { type: 'nothingSelected' }],
  ['a choice up to the stock', {}, 'blue-m', { type: 'choice', max: 9 }],
  [
    'a choice up to the maximum per buyer',
    { maximumPurchaseQuantity: 4 },
    'blue-m',
    { type: 'choice', max: 4 },
  ],
  ['that a variant is sold out', {}, 'red-m', { type: 'soldOut' }],
  ['that the product is no longer for sale', { nonPurchasable: true }, 'blue-m', { type: 'notForSale' }],
  [
    'an unlimited choice if the stock is not counted',
    { variants: [] },
    undefined,
    { type: 'choice', max: Infinity },
  ],
])('the quantity area shows %s', (_, changes, variantId, area) => {
  expect(quantityArea({ ...bag, ...changes }, variantId)).toEqual(area);
});
