import { pulledHeight, restingIndex } from './sheetPhysics';

const heights = [0, 500, 800];

test.each([
  ['let go gently near the middle place', 540, 0, 0, 1],
  ['flicked up from there', 540, 1500, 0, 2],
  ['flicked down', 480, -2500, 0, 0],
  ['flicked down, but not to be closed', 100, -2500, 1, 1],
  ['pulled beyond the highest place', 830, 0, 0, 2],
])('a sheet %s comes to rest', (_name, height, speed, lowest, expected) => {
  expect(restingIndex(height, speed, heights, lowest)).toBe(expected);
});

test('a sheet follows the finger, and gives way less and less beyond its limits', () => {
  expect(pulledHeight(640, heights, 0)).toBe(640);
  const [near, far] = [850, 3000].map((height) => pulledHeight(height, heights, 0));
  expect(near).toBeGreaterThan(800);
  expect(far).toBeGreaterThan(near ?? 0);
  expect(far).toBeLessThan(850);
  expect(pulledHeight(100, heights, 1)).toBeGreaterThan(450);
});
