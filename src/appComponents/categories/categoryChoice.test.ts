import {
  buttonStateBySelectedCategoryCount,
  filterCategoryWithQuery,
  toggleCategory,
} from './categoryChoice';

const store = { min: 1, max: 3 };
const interests = { min: 3, max: 10, defaultButtonText: 'Next' };

test.each([
  [0, store, 'Choose 1 More', true],
  [3, store, 'OK', false],
  [4, store, 'OK', true],
  [0, interests, 'Choose 3 More', true],
  [2, interests, 'Choose 1 More', true],
  [3, interests, 'Next', false],
  [0, { min: 0 }, 'OK', true],
  [40, { min: 0 }, 'OK', false],
])('with %i categories chosen and the limits %o, the button says "%s"', (count, bounds, title, disabled) => {
  expect(buttonStateBySelectedCategoryCount(count, bounds)).toEqual({ title, disabled });
});

test('a search matches both names of a category, and a newly chosen category is added at the end', () => {
  const [tea, bags] = [
    { id: 'tea', slug: 'tea', title: 'Tea & Sweets', name: 'Pantry' },
    { id: 'bags', slug: 'bags', title: 'Bags', name: null },
  ];
  expect(['PANT', 'sweets', '', 'shoe'].map((query) => filterCategoryWithQuery(query, tea))).toEqual([
    true,
    true,
    true,
    false,
  ]);
  expect(filterCategoryWithQuery('shoe', bags)).toBe(false);
  expect(toggleCategory([tea], bags)).toEqual([tea, bags]);
  expect(toggleCategory([tea, bags], { ...tea })).toEqual([bags]);
});
