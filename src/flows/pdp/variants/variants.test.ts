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

test('each choice counts only what still goes with the others', () => {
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

test('a variant without attributes can be bought beside those that have some', () => {
  const variants = [...(bag.variants ?? []), variant('Sample', 3)];
  const mixed = { ...bag, variants };
  expect(chips(mixed, {})[0]).toEqual(['', 'Sample 3']);
  expect(selectedVariantOf(mixed, { __name__: 'Sample' })?.id).toBe('Sample');
  expect(selectedVariantOf(mixed, { color: 'Blue', size: 'M' })?.id).toBe('blue-m');
  expect(selectedVariantOf(mixed, { __name__: 'Sample', color: 'Blue', size: 'M' })).toBeUndefined();
});

test('every colour of a large range is offered, and a product with endless variants can still be opened', () => {
  const offered = (length: number) => {
    const variants = Array.from({ length }, (_, id) => variant(`v${id}`, 1));
    return buildMultiVariantsCategories({ id: 'yarn', variants }, {})[0]?.items.length;
  };
  expect(offered(500)).toBe(500);
  expect(offered(20_000)).toBeLessThan(2000);
});

test('a single variant needs no choice, several with the same values allow none', () => {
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
  ['as many as are left', {}, 'blue-m', { type: 'choice', max: 9 }],
  ['no more than one buyer may take', { maximumPurchaseQuantity: 4 }, 'blue-m', { type: 'choice', max: 4 }],
  ['that a variant is gone', {}, 'red-m', { type: 'soldOut' }],
  ['that it is no longer for sale', { nonPurchasable: true }, 'blue-m', { type: 'notForSale' }],
  ['any number of what is not counted', { variants: [] }, undefined, { type: 'choice', max: Infinity }],
])('offers %s', (_, changes, variantId, area) => {
  expect(quantityArea({ ...bag, ...changes }, variantId)).toEqual(area);
});
