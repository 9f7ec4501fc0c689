/*
 * Checks the rules for giveaways that are easy to break: untouched and emptied fields differ, a
 * listing with variants needs a choice, and unmet conditions come first.
 */
import type { Listing } from '@/domain/listing/Listing';
import { displayListing } from './displayListing';
import { isFormValueAllValid, toCreateGiveawayInput } from './giveawayForm';
import { audienceStatus } from './giveawayStates';

const mug: Listing = { id: 'mug', name: 'Mug', description: 'Blue', defaultImage: 'a', extraImages: ['b'] };

test('a giveaway takes unedited fields from its listing, and keeps fields that the host has emptied', () => {
  // The default image leads the extra ones: 'a' and ['b'] become ['a', 'b'].
  expect(toCreateGiveawayInput({}, mug)).toMatchObject({
    name: 'Mug',
    description: 'Blue',
    images: ['a', 'b'],
  });
  // Empty strings and an empty array are not missing, so `??` keeps them; `||` would bring the
  // listing's values back.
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

// A hidden variant still counts towards `variants.length`, so the form demands a `variantId`.
test.each([
  ['without a listing is invalid', undefined, undefined, false],
  ['with a listing is valid', mug, undefined, true],
  [
    'with a listing whose only variant is hidden is invalid',
    { ...mug, variants: [{ id: 's', hidden: true }] },
    undefined,
    false,
  ],
  ['with a chosen variant is valid', { ...mug, variants: [{ id: 's' }] }, 's', true],
])('a giveaway form %s', (_case, listing, variantId, isValid) => {
  expect(isFormValueAllValid({ listingId: listing?.id, variantId }, listing as Listing)).toBe(isValid);
});

test('an unmet condition takes precedence over an existing entry', () => {
  expect(audienceStatus(['Share'], true)).toEqual({ type: 'ConditionNotMatched', condition: 'Share' });
});
