import { pulledPlace, restingIndex } from './rowPhysics';

test.each([
  ['a long swipe forward', 1, 1.4, 0, 2],
  ['a long swipe back', 1, 0.6, 0, 0],
  ['a short flick', 1, 1.1, 2, 2],
  ['a short, slow swipe', 1, 1.1, 0.1, 1],
  ['a long swipe that is flicked back', 1, 1.4, -2, 1],
  ['a swipe across several shows', 1, 2.9, 3, 2],
  ['a swipe beyond the last show', 3, 3.2, 2, 3],
  ['a swipe beyond the first show', 0, -0.3, -2, 0],
])('the row settles on the right show after %s', (_, from, place, velocity, index) =>
  expect(restingIndex(from, place, velocity, 3)).toBe(index),
);

test('beyond its ends, the row follows the finger only partly', () => {
  expect(pulledPlace(2.5, 3)).toBe(2.5);
  expect(pulledPlace(3.6, 3)).toBeCloseTo(3.2);
  expect(pulledPlace(-0.6, 3)).toBeCloseTo(-0.2);
});
