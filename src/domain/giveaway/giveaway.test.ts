import type { Listing } from '@/domain/listing/Listing';
import { displayListing } from './displayListing';
import { isFormValueAllValid, toCreateGiveawayInput } from './giveawayForm';
import { audienceStatus } from './giveawayStates';

const mug: Listing = { id: 'mug', name: 'Mug', description: 'Blue', defaultImage: 'a', extraImages: ['b'] };

test('what the host never touched comes from the listing, and what was emptied stays empty', () => {
  expect(toCreateGiveawayInput({}, mug)).toMatchObject({
    name: 'Mug',
    description: 'Blue',
    images: ['a', 'b'],
  });
  const emptied = { name: '', description: '', images: [] };
  expect(toCreateGiveawayInput(emptied, mug)).toMatchObject(emptied);

  expect(displayListing({ listing: mug })).toEqual(mug);
  expect(displayListing({ listing: mug, title: '', coverImages: ['c'] })).toEqual({
    ...mug,
    name: '',
    defaultImage: 'c',
    extraImages: [],
  });
});

test.each([
  ['no listing', undefined, undefined, false],
  ['a plain listing', mug, undefined, true],
  [
    'a listing whose only variant is hidden',
    { ...mug, variants: [{ id: 's', hidden: true }] },
    undefined,
    false,
  ],
  ['a chosen variant', { ...mug, variants: [{ id: 's' }] }, 's', true],
])('may a form with %s be saved', (_case, listing, variantId, isValid) => {
  expect(isFormValueAllValid({ listingId: listing?.id, variantId }, listing as Listing)).toBe(isValid);
});

test('an unmet condition wins over an entry', () => {
  expect(audienceStatus(['Share'], true)).toEqual({ type: 'ConditionNotMatched', condition: 'Share' });
});
