import { hasAny } from './hasAny';
import { isFoundBy } from './isFoundBy';
import { isShallowEqual } from './isShallowEqual';
import { lastElement } from './lastElement';
import { plural } from './plural';
import { readAmount } from './readAmount';
import { removePrefix } from './removePrefix';
import { roundTo } from './roundTo';
import { shuffle } from './shuffle';
import { sortBy } from './sortBy';
import { splice } from './splice';

test.each([
  [4.99 + 1, undefined, 5.99],
  [1.005, undefined, 1.01],
  [1e-9, undefined, 0],
  [-2.5, 0, -2],
  [1234.5, -2, 1200],
])('%p rounded to %p digits is %p', (value, digits, expected) => {
  expect(roundTo(value, digits)).toBe(expected);
});

test.each([
  ['5.00', 5],
  ['$1,250.00', 1250],
  ['$ 1,250,000', 1_250_000],
  // The user has added another 0 to "1,000".
  ['1,0000', 10_000],
  ['.50', 0.5],
  ['12,50', 12.5],
  // The user has deleted the 5 of "12.5" and typed ",75", on a phone whose number pad has a comma only.
  ['12.,75', 12.75],
  ['1.250,00', 1250],
  ['1.250.000,5', 1_250_000.5],
  ['250,00', 250],
  ['1,2', 1.2],
  ['-5', -5],
  ['12 pieces', 12],
  ['$', Number.NaN],
  ['.', Number.NaN],
  ['', Number.NaN],
])('the text "%s" is read as the amount %p', (text, amount) => {
  expect(readAmount(text)).toBe(amount);
});

test('the list helpers never change a list in place', () => {
  const list = Object.freeze([{ n: 3 }, { n: 1 }, { n: 2 }]);
  expect(sortBy(({ n }) => n, list)).toEqual([{ n: 1 }, { n: 2 }, { n: 3 }]);
  expect(sortBy(({ n }: { n: number }) => String(-n))(list)).toEqual([{ n: 1 }, { n: 2 }, { n: 3 }]);
  expect(splice(list, 0, 2)).toEqual([{ n: 2 }]);
  expect(sortBy(({ n }) => n, shuffle(list))).toHaveLength(3);
});

test.each([
  ['identical values are equal', 'a', 'a', true],
  ['objects with the same fields are equal', { a: 1 }, { a: 1 }, true],
  ['objects with different values are not equal', { a: 1 }, { a: 2 }, false],
  ['undefined values under different keys are not equal', { a: undefined }, { b: undefined }, false],
  ['an object and null are not equal', { a: 1 }, null, false],
  ['values that the custom comparison accepts are equal', { at: [1] }, { at: [1] }, true],
])('shallow equality: %s', (_case, a, b, expected) => {
  const areLists = (one: unknown, other: unknown) =>
    Array.isArray(one) && Array.isArray(other) ? true : undefined;
  expect(isShallowEqual(a, b, areLists)).toBe(expected);
});

test.each([
  ['germany ', 'DE - Germany', true],
  ['NEW YORK', 'NY - New York', true],
  [' ', 'NY - New York', true],
  ['new  ', 'Nevada', false],
  ['newyork', 'NY - New York', false],
])('a search for "%s" finds %s: %s', (search, text, isFound) => {
  expect(isFoundBy(search, text)).toBe(isFound);
});

test('list and text helpers handle empty lists, plurals and prefixes', () => {
  expect([hasAny([]), hasAny(undefined), hasAny([0])]).toEqual([false, false, true]);
  expect([lastElement([]), lastElement([1, 2])]).toEqual([undefined, 2]);
  expect([0, 1, 2].map((count) => plural(count, { one: 'item', other: 'items' }))).toEqual([
    'items',
    'item',
    'items',
  ]);
  expect([removePrefix('giveaway:7', 'giveaway:'), removePrefix('7', 'giveaway:')]).toEqual(['7', '7']);
});
