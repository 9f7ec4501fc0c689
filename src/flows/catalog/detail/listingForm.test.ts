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

test('a new listing reports its missing fields', () => {
  expect(faultsOf(valuesOf())).toEqual({
    images: 'Need at least one image',
    name: 'This field is required',
    price: 'This field is required',
  });
});

test('an unchanged listing keeps its values when saved, and only real HTML is converted to plain text', () => {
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
  [
    'a free listing has the price 0 and no discount',
    { free: true, discountPrice: 9 },
    { price: 0, discountPrice: undefined },
  ],
  [
    'a listing with variants has no price, discount or size of its own',
    { variants: [{ id: 'ink', price: 12 }], dims: { unit: 'in' }, discountPrice: 9 },
    { price: -1, discountPrice: undefined, dims: undefined },
  ],
  ['an entered tax code is used', { taxCode: ' pc030500 ' }, { taxCode: 'PC030500' }],
  ['the seller’s tax code is the default', { taxCode: '' }, { taxCode: 'P0000000' }],
  ['a nontaxable listing has no tax code', { nontaxable: true, taxCode: 'PC030500' }, { taxCode: null }],
])('%s', (_what, changed, saved) => {
  const values = { ...valuesOf(vase), ...changed };
  expect(faultsOf(values)).toEqual({});
  expect(save(values, 'P0000000')).toMatchObject(saved);
});

test('without variants a listing needs a price of its own, and its discount price must be lower', () => {
  expect(faultsOf({ ...valuesOf(vase), price: -1, variants: undefined })).toHaveProperty('price');
  expect(faultsOf({ ...valuesOf(vase), price: 5, discountPrice: 5 })).toHaveProperty('discountPrice');
});

test.each([
  [true, 0, ['maximumPurchaseQuantity']],
  [true, 1, []],
  [false, 0, []],
])(
  '"Max Purchase" (enabled: %s) is validated with the value %i',
  (enableMaximumPurchaseQuantity, maximumPurchaseQuantity, faults) => {
    const values = { ...valuesOf(vase), enableMaximumPurchaseQuantity, maximumPurchaseQuantity };
    expect(Object.keys(faultsOf(values))).toEqual(faults);
  },
);
