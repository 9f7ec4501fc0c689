import { pulledHeight, restingIndex } from './sheetPhysics';

const heights = [0, 500, 800];

test.each([
  ['released slowly near the middle position settles there', 540, 0, 0, 1],
  ['flicked up from the middle position opens fully', 540, 1500, 0, 2],
  ['flicked down closes', 480, -2500, 0, 0],
  ['flicked down stays open if it must not close', 100, -2500, 1, 1],
  ['pulled beyond the highest position returns to it', 830, 0, 0, 2],
])('a sheet %s', (_name, height, speed, lowest, expected) => {
  expect(restingIndex(height, speed, heights, lowest)).toBe(expected);
});

test('a sheet follows the finger, with growing resistance beyond its limits', () => {
  expect(pulledHeight(640, heights, 0)).toBe(640);
  const [near, far] = [850, 3000].map((height) => pulledHeight(height, heights, 0));
  expect(near).toBeGreaterThan(800);
  expect(far).toBeGreaterThan(near ?? 0);
  expect(far).toBeLessThan(850);
  expect(pulledHeight(100, heights, 1)).toBeGreaterThan(450);
});
