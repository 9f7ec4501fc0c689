import { getAdaptiveResizeMode } from './getAdaptiveResizeMode';

test.each([
  ['a square in a wide box', [375, 303], [600, 600], 'cover'],
  ['an upright picture', [375, 303], [200, 300], 'contain'],
  ['a wide one that nearly fits', [375, 303], [300, 200], 'cover'],
  ['a very wide one', [375, 303], [400, 200], 'contain'],
  ['bands of just a fifth', [300, 300], [1000, 800], 'cover'],
  ['bands of more', [300, 300], [1000, 790], 'contain'],
  ['the very shape of the box', [375, 303], [750, 606], 'contain'],
  ['a picture without a size', [375, 303], [0, 100], 'contain'],
] as const)('chooses the right resize mode for %s', (_, [width, height], [w, h], mode) => {
  expect(getAdaptiveResizeMode({ width, height }, { width: w, height: h }, 'contain')).toBe(mode);
});
