import { computeGridLayoutItemSize, layoutInsetsNormalized } from './gridLayout';

const grid = { gridWidth: 390, numberOfColumns: 3, gridPadding: 5, cellMargin: 5, aspectRatio: 0.5 };

test.each([
  ['margins around each cell', {}, [117, 234]],
  ['margins only between the cells', { trim: true }, [123, 246]],
  ['a maximum width, which also limits the height', { maxWidth: 100 }, [100, 200]],
  ['a half point, which is rounded up', { gridPadding: 0, cellMargin: 0, gridWidth: 337.5 }, [113, 226]],
  [
    'a partly visible fourth cell',
    { numberOfColumns: 3.2, cellMargin: { horizontal: 4, vertical: 0 } },
    [111, 222],
  ],
])('the cell size of a grid allows for %s', (_, changes, size) => {
  expect(computeGridLayoutItemSize({ ...grid, ...changes })).toEqual(size);
});

test('insets can be one number, a horizontal and a vertical one, or four sides', () => {
  const full = { top: 2, right: 4, bottom: 2, left: 4 };
  expect(layoutInsetsNormalized({ horizontal: 4, vertical: 2 })).toEqual(full);
  expect(layoutInsetsNormalized(full)).toBe(full);
  expect(layoutInsetsNormalized(3)).toEqual({ top: 3, right: 3, bottom: 3, left: 3 });
});
