import { at, box, type Canvas, dot, fade, glow, line, shape } from './brush';
import type { Look } from './look';
import { products } from './products';

export const WIDTH = 360;
export const HEIGHT = 640;
const TABLE_TOP = 498;

const murals: Record<Look['mural'], Path2D> = {
  arch: new Path2D('M38,520 V236 A126,126 0 0 1 290,236 V520 Z'),
  circle: new Path2D('M164,118 a132,132 0 1,0 0.1,0 Z'),
  stripes: new Path2D([0, 1, 2, 3, 4, 5].map((i) => `M${i * 72 - 18},0 h36 V520 h-36 Z`).join('')),
};
const shelves = [
  { x: -10, y: 196, width: 110, goods: [28, 74] },
  { x: 262, y: 160, width: 110, goods: [288, 334] },
];
const lamps = [75, 94, 98, 90, 79, 72, 67, 61].map((y, i) => ({ x: 20 + i * 46, y: y - 20 }));

/** The wall with its shelves and light: never moves. */
export const drawWall = (c: Canvas, look: Look) => {
  const goods = products[look.products];
  box(c, look.wall, 0, 0, WIDTH, HEIGHT);
  shape(c, look.muralColour, murals[look.mural]);
  for (const [i, { x, y, width, goods: places }] of shelves.entries()) {
    box(c, 'rgba(50, 20, 40, 0.16)', x, y + 9, width, 12, 4);
    box(c, look.wood, x, y, width, 9, 3);
    box(c, 'rgba(255, 255, 255, 0.3)', x, y, width, 2, 2);
    for (const [j, place] of places.entries())
      at(c, place, y, () => goods[(i * 2 + j + 1) % goods.length]?.(c), { size: 0.48 });
  }
  glow(c, 'rgba(255, 250, 235, 0.42)', 110, 200, 320);
};

/** Small lamps on a string, each with its own slow flicker. */
export const drawLamps = (c: Canvas, seconds: number) => {
  line(c, 'rgba(50, 30, 40, 0.45)', 1.5, new Path2D('M-10,40 Q90,98 180,64 T370,38'));
  for (const [i, { x, y }] of lamps.entries()) {
    c.globalAlpha = 0.6 + 0.3 * Math.sin(seconds * 1.4 + i * 2.1);
    dot(c, 'rgba(255, 226, 150, 0.35)', x, y + 7, 34);
    c.globalAlpha = 1;
    dot(c, '#fff1c4', x, y + 7, 10, 13);
  }
};

/** The table with products in front of the host, and the soft dark edge of the picture. */
export const drawTable = (c: Canvas, look: Look) => {
  const goods = products[look.products];
  box(c, look.wood, 0, TABLE_TOP, WIDTH, HEIGHT - TABLE_TOP);
  box(
    c,
    fade(c, [0, TABLE_TOP, 0, HEIGHT], 'rgba(0, 0, 0, 0)', 'rgba(40, 10, 30, 0.35)'),
    0,
    TABLE_TOP,
    WIDTH,
    142,
  );
  box(c, 'rgba(255, 255, 255, 0.3)', 0, TABLE_TOP, WIDTH, 22);
  for (const [i, x] of [62, 170, 290].entries()) {
    dot(c, 'rgba(50, 15, 30, 0.25)', x + 5, 570, 92, 15);
    at(c, x, 570, () => goods[(i + 1) % goods.length]?.(c), { size: 0.86 });
  }
  const edge = c.createRadialGradient(180, 290, 220, 180, 320, 420);
  edge.addColorStop(0, 'rgba(50, 20, 50, 0)');
  edge.addColorStop(1, 'rgba(50, 20, 50, 0.35)');
  box(c, edge, 0, 0, WIDTH, HEIGHT);
};
