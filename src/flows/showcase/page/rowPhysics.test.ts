import { pulledPlace, restingIndex } from './rowPhysics';

test.each([
  ['far enough', 1, 1.4, 0, 2],
  ['far enough back', 1, 0.6, 0, 0],
  ['a short flick', 1, 1.1, 2, 2],
  ['a short slow way', 1, 1.1, 0.1, 1],
  ['far, but flicked back', 1, 1.4, -2, 1],
  ['several shows at once', 1, 2.9, 3, 2],
  ['beyond the last', 3, 3.2, 2, 3],
  ['beyond the first', 0, -0.3, -2, 0],
])('%s', (_, from, place, velocity, index) => expect(restingIndex(from, place, velocity, 3)).toBe(index));

test('the row gives way beyond its ends, but less than the finger asks', () => {
  expect(pulledPlace(2.5, 3)).toBe(2.5);
  expect(pulledPlace(3.6, 3)).toBeCloseTo(3.2);
  expect(pulledPlace(-0.6, 3)).toBeCloseTo(-0.2);
});
