import { backdrops } from './backdrops.mjs';
import { cast } from './cast.mjs';
import { drawProduct, lookOf } from './catalog.mjs';
import {
  blur,
  box,
  clip,
  dark,
  down,
  group,
  inHands,
  light,
  line,
  linear,
  oval,
  path,
  radial,
  random,
  times,
  volume,
} from './pen.mjs';
import { person } from './people.mjs';

/** The soft light from the upper left in scenes of 540 by 960. */
const glow = () => oval(160, 240, 420, 420, radial([0.5, 0.5, 0.5], [0, '#ffffff', 0.5], [1, '#ffffff', 0]));
/** Draws a product on a shelf or table. A product that can't stand by itself gets a frame. */
const put = (name, x, y, size) => {
  const { zoom, flat, set, wall, accent } = lookOf(name);
  const at = (scale, ground) => ({
    transform: `translate(${x} ${y}) scale(${scale}) translate(-300 ${-ground})`,
  });
  if (!flat) return group(at(size * zoom, 484), drawProduct(name));
  return group(
    at(size * 0.7, 640),
    box(-20, 0, 640, 650, 30, '#1b0a26', { opacity: 0.4, filter: blur(20) }),
    box(-40, -40, 680, 680, 44, down('#ffffff', '#e6ddd2')),
    group({ clipPath: clip('M0 0 H600 V600 H0 Z') }, backdrops[set](wall, accent), drawProduct(name)),
  );
};
const hold = (name) =>
  inHands(() =>
    group(
      { transform: `translate(270 782) scale(${0.46 * lookOf(name).zoom}) translate(-300 -484)` },
      drawProduct(name),
    ),
  );

const rooms = {
  circle: (_wall, accent) => oval(270, 360, 236, 236, linear([0, 0, 1, 1], light(accent, 0.3), accent)),
  arch: (_wall, accent) =>
    path('M48 800 V330 a222 222 0 0 1 444 0 V800 Z', linear([0, 0, 1, 1], light(accent, 0.25), accent)),
  bulbs: (wall) =>
    line('M-20 90 Q140 200 270 120 T560 110', dark(wall, 0.5), 3) +
    times(9, (i) => {
      const [x, y] = [12 + i * 64, 132 + [0, 22, 26, 8, -8, -4, 12, 18, 4][i]];
      return (
        oval(x, y + 16, 46, 46, '#ffe7a3', { opacity: 0.5, filter: blur(16) }) +
        oval(x, y + 14, 11, 15, '#fff6cf')
      );
    }),
  stripes: (_wall, accent) => times(7, (i) => box(i * 84, 0, 42, 800, 0, accent, { opacity: 0.4 })),
  shelves: (wall, accent) =>
    [230, 470]
      .map(
        (y) =>
          box(0, y + 16, 540, 20, 0, dark(wall, 0.6), { opacity: 0.3, filter: blur(8) }) +
          box(0, y, 540, 18, 0, down(light(accent, 0.3), accent)),
      )
      .join(''),
};

const table = (accent) =>
  box(-60, 776, 660, 40, 0, dark(accent, 0.7), { opacity: 0.35, filter: blur(12) }) +
  box(-60, 790, 660, 50, 0, down(light(accent, 0.42), light(accent, 0.2))) +
  box(-60, 838, 660, 190, 0, down(accent, dark(accent, 0.35)));

/** A raised forearm; the table hides its elbow. */
const arm = (side, colour, skin) =>
  group(
    { filter: volume({ depth: 11, shade: 0.34 }) },
    line(`M${270 + side * 176} 900 L${270 + side * 118} 752`, colour, 62),
  ) +
  line(`M${270 + side * 142} 742 L${270 + side * 92} 766`, dark(colour, 0.3), 5, { opacity: 0.5 }) +
  group(
    { filter: volume({ depth: 8, shade: 0.3 }) },
    oval(270 + side * 102, 720, 27, 33, skin),
    oval(270 + side * 84, 706, 19, 11, skin),
  );

const SHELVES = [
  [84, 232],
  [456, 232],
  [64, 472],
  [478, 472],
];

/**
 * A host who holds a product up to the camera, with more products on the table.
 * For videos, `moment` holds how far things have moved in this frame: sway, lift, tilt, talk and blink.
 */
export const hostScene = (scene, moment = {}) => {
  const { host, held, beside = [], shelved = [], room = 'circle', wall, accent, wood = '#c58f62' } = scene;
  const { sway = 0, lift = 0, tilt = 0, talk, blink } = moment;
  const [, looks] = cast[host];
  return [
    box(-60, -60, 660, 1080, 0, linear([0, 0, 0.6, 1], light(wall, 0.25), wall)),
    rooms[room](wall, accent),
    ...shelved.map((name, i) => put(name, ...SHELVES[i], 0.25)),
    glow(),
    group(
      { transform: `translate(${sway} 0) rotate(${sway * 0.12} 270 800)` },
      oval(300, 700, 250, 190, dark(wall, 0.6), { opacity: 0.25, filter: blur(26) }),
      group(
        { transform: 'translate(20 158) scale(1.25)' },
        person({ mouth: 'laugh', ...looks, talk, blink }),
      ),
    ),
    group(
      { transform: `translate(${sway * 0.6} ${-lift}) rotate(${tilt} 270 700)` },
      hold(held),
      arm(-1, looks.colour, looks.skin),
      arm(1, looks.colour, looks.skin),
    ),
    table(wood),
    ...beside.map((name, i) => put(name, [106, 436][i], 862, 0.33)),
  ].join('');
};

/** The goods of a store on its shelves. */
export const shelfScene = ({ goods, wall, accent, wood = '#c58f62' }) =>
  [
    box(-60, -60, 660, 1080, 0, linear([0, 0, 0.6, 1], light(wall, 0.3), wall)),
    path('M40 1020 V300 a230 230 0 0 1 460 0 V1020 Z', linear([0, 0, 1, 1], light(accent, 0.3), accent)),
    glow(),
    ...goods.map((name, i) => {
      const y = [350, 610, 870, 610][i];
      const board =
        i < 3
          ? box(30, y + 18, 480, 22, 0, dark(accent, 0.7), { opacity: 0.4, filter: blur(10) }) +
            box(24, y - 4, 492, 14, 4, light(wood, 0.3)) +
            box(24, y + 8, 492, 20, 4, down(wood, dark(wood, 0.25)))
          : '';
      return board + put(name, [270, 160, 270, 392][i], y + 3, [0.42, 0.37, 0.44, 0.37][i]);
    }),
    times(14, () =>
      oval(random(0, 540), random(0, 240), random(1.5, 4), undefined, '#ffffff', {
        opacity: random(0.3, 0.8).toFixed(2),
      }),
    ),
  ].join('');

/** Several hosts behind one long table: the picture of an event, wide or upright. */
export const fairScene = ({ hosts, goods, wall, accent, wood = '#c58f62' }, width, height) => {
  const upright = height > width;
  const ground = height * (upright ? 0.74 : 0.78);
  const size = upright ? 0.92 : 0.88;
  const places = upright
    ? [
        [0.25, 240],
        [0.75, 240],
        [0.5, 10],
      ]
    : [
        [0.2, 20],
        [0.8, 20],
        [0.5, 0],
      ];
  const flags = Math.ceil(width / 60) + 2;
  return [
    box(
      -60,
      -60,
      width + 120,
      height + 120,
      0,
      linear([0, 0, 1, 1], light(wall, 0.2), wall, dark(wall, 0.15)),
    ),
    times(7, (i) =>
      path(
        `M${width / 2} ${height} L${((i - 0.6) * width) / 5 - width * 0.1} -60 h${width / 9} Z`,
        '#ffffff',
        { opacity: 0.1 },
      ),
    ),
    line(`M-20 40 Q${width / 2} 130 ${width + 20} 40`, dark(wall, 0.4), 3),
    times(flags, (i) => {
      const x = i * 60 - 20;
      const y = 40 + 45 * (1 - ((x - width / 2) / (width / 2)) ** 2);
      return path(`M${x - 19} ${y - 2} h38 l-19 42 Z`, [accent, '#fff4dc', '#6fb3a4', '#f2c14e'][i % 4]);
    }),
    hosts.map((host, i) => {
      const [share, rise] = places[i];
      const [, looks] = cast[host];
      const by = size * (i === 2 ? 1.1 : 1);
      return group(
        { transform: `translate(${width * share - 200 * by} ${ground - 400 * by - rise}) scale(${by})` },
        person(looks),
      );
    }),
    box(-60, ground, width + 120, 36, 0, down(light(wood, 0.4), light(wood, 0.2))),
    box(-60, ground + 34, width + 120, height, 0, down(wood, dark(wood, 0.35))),
    goods.map((name, i) =>
      put(name, (width * (i + 0.5)) / goods.length, ground + 24 + (i % 2) * 22, upright ? 0.27 : 0.24),
    ),
  ]
    .flat()
    .join('');
};
