import type { Listing } from '@/domain/listing/Listing';
import { validateField } from '@/domain/validators/validateForm';
import { type ListingValues, listingFields, listingOfForm } from './listingForm';

const vase: Listing = {
  id: 'vase',
  name: 'Moon Vase',
  description: 'For <kids> and <grown-ups>.\n\nHolds <3 stems> of anything.',
  defaultImage: 'https://files/a',
  extraImages: ['https://files/b', 'https://files/a'],
  price: 40,
  quantity: 3,
};

const valuesOf = (listing?: Listing): ListingValues => {
  const fields = Object.entries(listingFields(listing));
  return Object.fromEntries(fields.map(([name, { defaultValue }]) => [name, defaultValue])) as never;
};
const faultsOf = (values: ListingValues, listing?: Listing) => {
  const fields = listingFields(listing);
  const names = Object.keys(fields) as (keyof ListingValues)[];
  return Object.fromEntries(
    names.flatMap((name) => {
      const result = validateField(fields[name].valid as never, values[name] as never, values);
      return result.type === 'invalid' ? [[name, result.msg]] : [];
    }),
  );
};
const save = (values: ListingValues, defaultTaxCode?: string) =>
  listingOfForm(values, values.images, defaultTaxCode);

test('a new listing says what it lacks', () => {
  expect(faultsOf(valuesOf())).toEqual({
    images: 'Need at least one image',
    name: 'This field is required',
    price: 'This field is required',
  });
});

test('an untouched listing is saved as it was, plain text included', () => {
  const { description, images, ...rest } = valuesOf(vase);
  expect(images).toEqual(['https://files/a', 'https://files/b']);
  expect(description).toBe(vase.description);
  expect(faultsOf({ description, images, ...rest })).toEqual({});
  expect(save(valuesOf(vase))).toMatchObject({
    name: 'Moon Vase',
    price: 40,
    quantity: 3,
    defaultImage: 'https://files/a',
    extraImages: ['https://files/b'],
    shippingFee: null,
    maximumPurchaseQuantity: null,
    nontaxable: false,
  });
  expect(valuesOf({ ...vase, description: '<p>Blue  <b>glaze</b></p>' }).description).toBe('Blue glaze');
});

test.each<[what: string, changed: Partial<ListingValues>, saved: Partial<Listing>]>([
  ['free means no price at all', { free: true, discountPrice: 9 }, { price: 0, discountPrice: undefined }],
  [
    'variants carry the price, the size and the weight',
    { variants: [{ id: 'ink', price: 12 }], dims: { unit: 'in' }, discountPrice: 9 },
    { price: -1, discountPrice: undefined, dims: undefined },
  ],
  ['a typed tax code counts', { taxCode: ' pc030500 ' }, { taxCode: 'PC030500' }],
  ["else the seller's own", { taxCode: '' }, { taxCode: 'P0000000' }],
  ['what was not taxed stays without a code', { nontaxable: true, taxCode: 'PC030500' }, { taxCode: null }],
])('%s', (_what, changed, saved) => {
  const values = { ...valuesOf(vase), ...changed };
  expect(faultsOf(values)).toEqual({});
  expect(save(values, 'P0000000')).toMatchObject(saved);
});

test('prices that variants have taken over must be typed again once the variants are gone', () => {
  expect(faultsOf({ ...valuesOf(vase), price: -1, variants: undefined })).toHaveProperty('price');
  expect(faultsOf({ ...valuesOf(vase), price: 5, discountPrice: 5 })).toHaveProperty('discountPrice');
});

test.each([
  [true, 0, ['maximumPurchaseQuantity']],
  [true, 1, []],
  [false, 0, []],
])('"Max Purchase" switched %s with %i', (enableMaximumPurchaseQuantity, maximumPurchaseQuantity, faults) => {
  const values = { ...valuesOf(vase), enableMaximumPurchaseQuantity, maximumPurchaseQuantity };
  expect(Object.keys(faultsOf(values))).toEqual(faults);
});
