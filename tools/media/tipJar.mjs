// node tools/media/tipJar.mjs: the tip jar's pictures for the app and the local backend, and the thank-you picture
import {
  blur,
  box,
  dark,
  down,
  ground,
  group,
  inside,
  light,
  line,
  linear,
  oval,
  path,
  scale,
  turn,
} from './pen.mjs';
import { render } from './render.mjs';

const GOLD = '#ffc23d';
const PURPLE = '#794cf5';
const HEART = 'M0 26 C-46 -4 -24 -38 0 -16 C24 -38 46 -4 0 26 Z';
const GLASS =
  'M148 132 H252 V150 C284 164 296 186 296 216 V312 Q296 346 262 346 H138 Q104 346 104 312 V216 C104 186 116 164 148 150 Z';

const at = (x, y, size, ...inner) => group({ transform: `translate(${x} ${y}) scale(${size})` }, inner);
const sparkle = (x, y, size, colour) =>
  at(x, y, size, path('M0 -12 Q2 -2 12 0 Q2 2 0 12 Q-2 2 -12 0 Q-2 -2 0 -12 Z', colour));
const coin = (x, y, angle) =>
  turn(
    angle,
    x,
    y,
    oval(x + 2, y + 3, 28, 28, dark('#f59a1b', 0.15)),
    oval(x, y, 28, 28, linear([0, 0, 1, 1], light(GOLD, 0.55), GOLD)),
    oval(x, y, 21, 21, 'none', { stroke: '#f0a21f', strokeWidth: 2.5 }),
    at(x, y, 0.4, path(HEART, '#f0a21f')),
  );
const heap = [
  [150, 258, -30],
  [254, 262, 25],
  [204, 272, 8],
  [128, 304, 40],
  [274, 306, -20],
  [172, 316, -12],
  [228, 318, 18],
];

/** The tip jar, drawn for a picture of 400 by 400. */
const jar = () =>
  group(
    {},
    ground(200, 346, 92),
    path(GLASS, linear([0, 0, 1, 1], '#ffffff', '#e2f1ff', '#d3d0ff')),
    inside(
      GLASS,
      heap.map((place) => coin(...place)),
      path(GLASS, '#ffffff', { opacity: 0.12 }),
    ),
    line(GLASS, '#b9a2ff', 5),
    line('M124 232 V214 Q124 186 148 174', '#ffffff', 9),
    at(200, 206, 0.85, path(HEART, down('#ff7fb0', '#f0335c'))),
    coin(212, 72, 16),
    box(134, 112, 132, 30, 12, down(light(PURPLE, 0.3), PURPLE)),
    box(168, 118, 64, 7, 3.5, dark(PURPLE, 0.6)),
    sparkle(142, 70, 1.2, '#ffffff'),
    sparkle(284, 88, 0.9, GOLD),
  );

const wall = (width, height) =>
  box(0, 0, width, height, 0, linear([0, 0, 1, 1], '#e9e0ff', '#ffdcee')) +
  oval(width / 2, height / 2, 150, 150, '#ffffff', { opacity: 0.55, filter: blur(24) });
const tile = () => wall(400, 400) + jar();

const thanks = () =>
  group(
    {},
    oval(200, 200, 190, 190, linear([0, 0, 1, 1], '#e9e0ff', '#ffdcee')),
    at(200, 208, 3.8, path(HEART, down('#ff7fb0', '#f0335c'))),
    turn(-35, 146, 156, oval(146, 156, 20, 10, '#ffffff', { opacity: 0.6 })),
    scale(1.5, 290, 280, coin(290, 280, 14)),
    sparkle(92, 268, 2, PURPLE),
    sparkle(304, 92, 1.8, GOLD),
  );

const assets = 'src/flows/showcase/tipJar/assets';
const pictures = {
  [`${assets}/tipJar.png`]: render(400, 400, tile).resize(360),
  'src/flows/settings/tips/tipJarOrderDetail.png': render(400, 400, tile).resize(132),
  [`${assets}/tipJarBigImage.png`]: render(500, 400, () => at(50, 0, 1, jar()), 2),
  [`${assets}/tipJarSuccess.png`]: render(400, 400, thanks).resize(300),
  'backend/seed/media/appResources/default-tip-jar.png': render(400, 400, tile),
};
for (const [file, image] of Object.entries(pictures))
  await image.png({ palette: true, quality: 95 }).toFile(file);
