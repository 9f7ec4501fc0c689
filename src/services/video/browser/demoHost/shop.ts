import { at, box, type Canvas, dot, fade, glow, line, shape } from './brush';
import type { Look } from './look';

export const WIDTH = 360;
export const HEIGHT = 640;
export const TABLE_TOP = 498;

/** Painted on the wall behind the host. */
const murals: Record<Look['mural'], Path2D> = {
  arch: new Path2D('M64,520 V262 A112,112 0 0 1 288,262 V520 Z'),
  sun: new Path2D('M176,120 a118,118 0 1,0 0.1,0 Z'),
  stripes: new Path2D([0, 1, 2, 3, 4, 5].map((i) => `M${i * 72 - 18},0 h36 V${TABLE_TOP} h-36 Z`).join('')),
};

/** The wall with its shelves and light: never moves. */
export const drawWall = (c: Canvas, { wall: [light, dark], mural, products: { items } }: Look) => {
  box(c, fade(c, [0, 0, 90, HEIGHT], light, dark), 0, 0, WIDTH, HEIGHT);
  shape(c, 'rgba(255, 255, 255, 0.28)', murals[mural]);
  glow(c, 'rgba(255, 250, 230, 0.7)', 120, 210, 300);

  for (const [x, y, width] of [
    [-10, 214, 118],
    [256, 172, 120],
  ] as const) {
    box(c, 'rgba(70, 30, 30, 0.12)', x, y + 9, width, 12, 4);
    box(c, '#b98255', x, y, width, 9, 3);
    box(c, 'rgba(255,255,255,0.25)', x, y, width, 2, 2);
  }
  const display = [
    [30, 214, 0],
    [76, 214, 1],
    [288, 172, 2],
    [332, 172, 3],
  ] as const;
  for (const [x, y, i] of display) {
    dot(c, 'rgba(70, 30, 30, 0.15)', x, y, 44, 6);
    at(c, x, y, () => items[i % items.length]?.(c), { size: 0.5 });
  }
  drawPlant(c, 330, 470);
};

const drawPlant = (c: Canvas, x: number, y: number) => {
  at(c, x, y, () => {
    for (const turn of [-0.9, -0.55, -0.2, 0.15, 0.5, 0.85])
      at(
        c,
        0,
        -20,
        () => {
          dot(c, turn > 0 ? '#5d8f6a' : '#4a7a5a', 0, -52, 26, 96);
          line(c, 'rgba(255,255,255,0.25)', 1.5, new Path2D('M0,-8 L0,-92'));
        },
        { turn },
      );
  });
};

/** Small lamps on a string, each with its own slow flicker. */
export const drawLamps = (c: Canvas, seconds: number) => {
  line(c, 'rgba(80, 50, 50, 0.5)', 1.5, new Path2D('M-10,60 Q90,118 180,84 T370,58'));
  lamps.forEach(([x, y], i) => {
    const brightness = 0.55 + 0.25 * Math.sin(seconds * 1.4 + i * 2.1);
    c.globalAlpha = brightness;
    dot(c, 'rgba(255, 226, 150, 0.35)', x, y + 7, 34);
    c.globalAlpha = 1;
    dot(c, '#fff1c4', x, y + 7, 10, 13);
  });
};
const lamps = [
  [20, 75],
  [66, 94],
  [112, 98],
  [158, 90],
  [204, 79],
  [250, 72],
  [296, 67],
  [342, 61],
] as const;

/** What stands before the host. */
export const drawTable = (c: Canvas, { products: { items } }: Look) => {
  box(c, fade(c, [0, TABLE_TOP, 0, HEIGHT], '#d9a273', '#9a6240'), 0, TABLE_TOP, WIDTH, HEIGHT - TABLE_TOP);
  box(c, 'rgba(255,255,255,0.35)', 0, TABLE_TOP, WIDTH, 3);
  for (const y of [530, 566, 606]) box(c, 'rgba(90, 45, 25, 0.13)', 0, y, WIDTH, 2);
  [62, 168, 290].forEach((x, i) => {
    dot(c, 'rgba(70, 30, 20, 0.25)', x + 6, 566, 92, 15);
    at(c, x, 566, () => items[(i + 1) % items.length]?.(c), { size: 0.86 });
  });
  const edge = c.createRadialGradient(180, 290, 220, 180, 320, 420);
  edge.addColorStop(0, 'rgba(60, 20, 40, 0)');
  edge.addColorStop(1, 'rgba(60, 20, 40, 0.35)');
  box(c, edge, 0, 0, WIDTH, HEIGHT);
};
