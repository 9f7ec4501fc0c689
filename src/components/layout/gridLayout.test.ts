import { computeGridLayoutItemSize, layoutInsetsNormalized } from './gridLayout';

const grid = { gridWidth: 390, numberOfColumns: 3, gridPadding: 5, cellMargin: 5, aspectRatio: 0.5 };

test.each([
  ['margins around each cell', {}, [117, 234]],
  ['margins between the cells alone', { trim: true }, [123, 246]],
  ['a cap, from which the height follows', { maxWidth: 100 }, [100, 200]],
  ['a half point', { gridPadding: 0, cellMargin: 0, gridWidth: 337.5 }, [113, 226]],
  [
    'a part of a fourth cell',
    { numberOfColumns: 3.2, cellMargin: { horizontal: 4, vertical: 0 } },
    [111, 222],
  ],
])('%s', (_, changes, size) => {
  expect(computeGridLayoutItemSize({ ...grid, ...changes })).toEqual(size);
});

test('insets come in three forms', () => {
  const full = { top: 2, right: 4, bottom: 2, left: 4 };
  expect(layoutInsetsNormalized({ horizontal: 4, vertical: 2 })).toEqual(full);
  expect(layoutInsetsNormalized(full)).toBe(full);
  expect(layoutInsetsNormalized(3)).toEqual({ top: 3, right: 3, bottom: 3, left: 3 });
});
