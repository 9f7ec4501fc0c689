import { fitActions } from './fitActions';

test.each([
  ['are stacked if there is room', 500, { isBeside: false, scale: 1 }],
  ['shrink a little if there is less room', 450, { isBeside: false, scale: 0.9 }],
  ['are placed side by side before they get too small', 350, { isBeside: true, scale: 1 }],
  ['shrink even when side by side', 100, { isBeside: true, scale: 0.5 }],
  ['keep their size until the room is known', 0, { isBeside: false, scale: 1 }],
])('the buttons beside a video %s', (_, room, fit) =>
  expect(fitActions(room, { upper: 150, lower: 200, stack: 150 })).toEqual(fit),
);
