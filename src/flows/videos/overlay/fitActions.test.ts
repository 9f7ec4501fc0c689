import { fitActions } from './fitActions';

test.each([
  ['stand above each other where there is room', 500, { isBeside: false, scale: 1 }],
  ['get a little smaller', 450, { isBeside: false, scale: 0.9 }],
  ['stand side by side before they get too small', 350, { isBeside: true, scale: 1 }],
  ['get smaller even then', 100, { isBeside: true, scale: 0.5 }],
  ['are as drawn until the room is known', 0, { isBeside: false, scale: 1 }],
])('the buttons beside a video %s', (_, room, fit) =>
  expect(fitActions(room, { upper: 150, lower: 200, stack: 150 })).toEqual(fit),
);
