import { cast } from './cast.mjs';
import { drawProduct } from './catalog.mjs';
import { land } from './films.mjs';
import { letters, prepareLetters } from './lettering.mjs';
import { box, group, inside, line, linear, oval, path, scale, seedDice, times } from './pen.mjs';
import { portrait } from './people.mjs';

const [LIME, WHITE] = ['#e4ff5f', '#ffffff'];
const TITLE = 'HOW TO SEND A GIFT';
const steps = [
  ['PRESS THE', 'GIFT ICON'],
  ['CHOOSE', 'A FRIEND'],
  ['WE SHIP', 'THE JOY'],
];
await prepareLetters([TITLE, ...steps.flat()], [LIME, WHITE]);

const at = (x, y, size, ...inner) => group({ transform: `translate(${x} ${y}) scale(${size})` }, ...inner);
const teapot = (size) => at(0, 0, size, at(-300, -330, 1, drawProduct('rainy-day-teapot')));
/** The button as it looks on the page of a product. */
const giftButton = [
  oval(0, 6, 76, 76, '#1d0f4d', { opacity: 0.3 }),
  oval(0, 0, 70, 70, WHITE),
  at(
    -42,
    -41,
    3.5,
    line(
      'M4 11.5h16V20H4ZM3 7.5h18v4H3ZM12 7.5V20M12 7.5c-1.2-3-2.6-4-4-4a2 2 0 0 0 0 4h8a2 2 0 0 0 0-4c-1.4 0-2.8 1-4 4Z',
      '#000000',
      1.8,
    ),
  ),
].join('');
const face = (name) =>
  oval(0, 0, 208, 208, WHITE) +
  at(-200, -200, 1, inside('M0 200a200 200 0 1 0 400 0a200 200 0 1 0-400 0', portrait(...cast[name])));
const parcel = [
  box(-100, -50, 200, 150, 14, '#ff7ab0'),
  box(-114, -92, 228, 52, 12, '#ff9cc5'),
  box(-17, -92, 34, 192, 0, LIME),
  path('M0 -92 C-100 -100 -60 -190 0 -92 C60 -190 100 -100 0 -92Z', LIME),
].join('');

/** One scene for each step. `t` runs from 0 to 1 within the scene. */
const scenes = [
  (t) =>
    at(270, 540, land(t * 3), oval(0, 0, 180, 180, WHITE, { opacity: 0.92 }), teapot(0.62)) +
    at(390, 680, land(t * 3 - 0.7), giftButton),
  (t) =>
    ['marcus', 'june', 'ada']
      .map((name, i) => {
        const chosen = i === 2 ? 0.14 * land((t - 0.45) * 4) : 0;
        return at([165, 375, 270][i], [440, 440, 620][i], 0.36 * land(t * 4 - i * 0.3) + chosen, face(name));
      })
      .join(''),
  (t) => at(270, 490, 0.66, face('ada')) + at(270, 1100 - 410 * land(t * 2.5), 0.9, parcel),
];

/** How a gift is sent, in three steps. Tall screens crop the sides, so everything is in the middle. */
export const giftTutorial = (t) => {
  seedDice('gift');
  const step = Math.floor(t * steps.length);
  const share = t * steps.length - step;
  const [first, second] = steps[step];
  return [
    box(-60, -60, 660, 1080, 0, linear([0, 0, 0.6, 1], '#3a1d96', '#794cf5', '#d9556b')),
    letters(TITLE, WHITE, 270, 100, 17),
    scale(
      land(share * 5),
      270,
      215,
      letters(first, WHITE, 270, 185, 40),
      letters(second, LIME, 270, 245, 40),
    ),
    scenes[step](share),
    times(steps.length, (i) => oval(238 + i * 32, 860, 7, 7, i === step ? LIME : WHITE)),
  ].join('');
};
