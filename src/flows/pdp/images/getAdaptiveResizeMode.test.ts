import { getAdaptiveResizeMode } from './getAdaptiveResizeMode';

test.each([
  ['a square picture in a wider box', [375, 303], [600, 600], 'cover'],
  ['a portrait picture', [375, 303], [200, 300], 'contain'],
  ['a landscape picture that nearly fits', [375, 303], [300, 200], 'cover'],
  ['a very wide picture', [375, 303], [400, 200], 'contain'],
  ['a picture that would leave a fifth of the box empty', [300, 300], [1000, 800], 'cover'],
  ['a picture that would leave more than a fifth of the box empty', [300, 300], [1000, 790], 'contain'],
  ['a picture with the aspect ratio of the box', [375, 303], [750, 606], 'contain'],
  ['a picture without a size', [375, 303], [0, 100], 'contain'],
] as const)('chooses the right resize mode for %s', (_, [width, height], [w, h], mode) => {
  expect(getAdaptiveResizeMode({ width, height }, { width: w, height: h }, 'contain')).toBe(mode);
});
