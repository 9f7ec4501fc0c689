import { cast } from './cast.mjs';
import { drawProduct, lookOf } from './catalog.mjs';
import { blur, box, dark, down, group, light, line, linear, oval, path, radial, times } from './pen.mjs';
import { person } from './people.mjs';
import { sprite } from './sprites.mjs';

/** The height of the welcome page's picture and the intro video, which new users see first. Their width varies. */
export const HEIGHT = 960;
export const brand = { lime: '#e4ff5f', purple: '#794cf5', deep: '#3c1a9e', night: '#1d0b57' };

export const bolt = (cx, cy, size, fill) =>
  group(
    { transform: `translate(${cx} ${cy}) scale(${size / 760}) translate(-512 -512)` },
    path(
      'M608 150 A18 18 0 0 0 575 140 L265 570 A18 18 0 0 0 280 598 H454 L406 872 A18 18 0 0 0 439 884 L759 444 A18 18 0 0 0 745 416 H562 Z',
      fill,
    ),
  );
export const heart = (x, y, size, fill, more = {}) =>
  group(
    { transform: `translate(${x} ${y}) scale(${size / 56})`, ...more },
    path('M0 26 C-44 -2 -30 -34 -10 -28 C-4 -26 0 -20 0 -16 C0 -20 4 -26 10 -28 C30 -34 44 -2 0 26 Z', fill),
  );

/** A background with rays of light, which turn slowly in videos. */
export const shining = (width, colours, { cy = 560, turned = 0, glow = 0.75 } = {}) =>
  box(-60, -60, width + 120, HEIGHT + 120, 0, down(...colours)) +
  times(14, (i) =>
    group(
      { transform: `rotate(${i * (360 / 14) + turned} ${width / 2} ${cy})`, opacity: 0.16 },
      path(`M${width / 2} ${cy} l-110 -1500 h220 Z`, '#ffffff'),
    ),
  ) +
  oval(width / 2, cy - 40, 420, 420, radial([0.5, 0.5, 0.5], [0, '#ffffff', glow], [1, '#ffffff', 0]));
export const limeGround = ['#f0ffa6', brand.lime, '#d2f23c'];
export const purpleGround = ['#9a75ff', brand.purple, brand.deep];

/** The people, each with the distance from the middle: the back row first. A wide picture also has room for `wings`. */
const back = [
  ['secondminute', -236],
  ['lowhum', -92],
  ['cardharbor', 92],
  ['northfold', 236],
];
const front = [
  ['mossandclay', -176],
  ['courtsidekicks', 0],
  ['juniperandhide', 176],
];
const wings = {
  back: [
    ['glowroom', -560],
    ['shutterattic', -398],
    ['littleorbit', 398],
    ['oakandwhistle', 560],
  ],
  front: [
    ['fernstreet', -480],
    ['cuddlepost', -330],
    ['pocketarcade', 330],
    ['loomhouse', 480],
  ],
};
const goods = [
  ['daybreak-runner', -168],
  ['barnaby-bear', -56],
  ['attic-rangefinder', 58],
  ['moon-vase', 164],
];
const moreGoods = [
  ['blooming-cactus', -430],
  ['coral-speaker', -300],
  ['evergreen-flap-bag', 300],
  ['blue-robot', 430],
];

const counter = (width, y) => {
  const edge = `M-60 ${y + 26} Q${width / 2} ${y - 26} ${width + 60} ${y + 26}`;
  const shadow = { opacity: 0.35, filter: blur(16), transform: 'translate(0 -12)' };
  return (
    path(`${edge} V1100 H-60 Z`, dark(brand.deep, 0.9), shadow) +
    path(`${edge} V1100 H-60 Z`, linear([0, 0, 0.2, 1], '#8a5cff', brand.purple, brand.deep, brand.night)) +
    line(edge, light(brand.purple, 0.55), 5, { opacity: 0.7 })
  );
};

/**
 * Sellers behind one long counter with products. For videos, `of` gets the number of a person or product, and returns
 * how far it has come up (`rise`, from 0 to 1) and how it moves. `turned` is the angle of the light.
 */
export const crowd = (width, { of = () => ({}), turned = 0 } = {}) => {
  const cx = width / 2;
  const isWide = width > 900;
  const stand =
    (y, size) =>
    ([name, x], i) => {
      const { rise = 1, ...motion } = of(i);
      return group(
        { transform: `translate(${cx + x - 200 * size} ${y + (1 - rise) * 460}) scale(${size})` },
        sprite(name, () => person({ mouth: 'laugh', ...cast[name][1], ...motion })),
      );
    };
  const put = ([name, x], i) => {
    const { rise = 1 } = of(i + 7);
    const size = 0.25 * lookOf(name).zoom * Math.max(0.01, rise);
    return group(
      { transform: `translate(${cx + x} 716) scale(${size}) translate(-300 -484)` },
      sprite(name, () => drawProduct(name)),
    );
  };
  return [
    shining(width, limeGround, { turned }),
    [...(isWide ? wings.back : []), ...back].map(stand(272, 0.62)),
    [...(isWide ? wings.front : []), ...front].map(stand(366, 0.76)),
    counter(width, 672),
    [...(isWide ? moreGoods : []), ...goods].map(put),
  ]
    .flat()
    .join('');
};

/** All people and products of the wide picture, so that a video can render each of them only once. */
export const everybody = [...wings.back, ...back, ...wings.front, ...front].map(([name]) => name);
export const everything = [...moreGoods, ...goods].map(([name]) => name);
