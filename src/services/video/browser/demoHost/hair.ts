import { type Canvas, dot, line, shape } from './brush';
import type { Look } from './look';

const SHADE = 'rgba(20, 5, 10, 0.22)';
const SHINE = 'rgba(255, 255, 255, 0.16)';

/** Around the middle of the head at 0, 0. */
const behind: Record<Look['hairStyle'], Path2D> = {
  bob: new Path2D('M-50,-10 C-54,-74 54,-74 50,-10 C54,20 52,44 40,52 L-40,52 C-52,44 -54,20 -50,-10 Z'),
  long: new Path2D(
    'M-50,-8 C-56,-76 56,-76 50,-8 C54,30 66,70 58,112 C40,124 -40,124 -58,112 C-66,70 -54,30 -50,-8 Z',
  ),
  bun: new Path2D('M-46,-6 C-50,-68 50,-68 46,-6 L36,20 L-36,20 Z'),
  short: new Path2D('M-46,-4 C-50,-66 50,-66 46,-4 L40,14 L-40,14 Z'),
  curls: new Path2D('M-46,-6 C-50,-68 50,-68 46,-6 L38,26 L-38,26 Z'),
};
const inFront: Record<Look['hairStyle'], Path2D> = {
  bob: new Path2D(
    'M-46,8 C-52,-66 52,-70 46,8 C42,-14 34,-26 22,-34 C4,-22 -24,-20 -38,-22 C-42,-12 -43,-2 -46,8 Z',
  ),
  long: new Path2D('M-45,14 C-54,-66 54,-66 45,14 C42,-14 24,-34 2,-42 C-22,-34 -42,-14 -45,14 Z'),
  bun: new Path2D('M-44,2 C-50,-62 50,-62 44,2 C40,-20 22,-32 0,-33 C-22,-32 -40,-20 -44,2 Z'),
  short: new Path2D(
    'M-44,4 C-47,-22 -50,-48 -34,-60 C-30,-76 -2,-80 14,-74 C34,-78 52,-60 47,-40 C48,-24 46,-8 44,4 C42,-8 41,-18 36,-25 C34,-34 24,-36 12,-34 C-6,-32 -20,-34 -28,-38 C-36,-30 -40,-14 -44,4 Z',
  ),
  curls: new Path2D('M-44,0 C-48,-58 48,-58 44,0 C40,-18 24,-28 0,-28 C-24,-28 -40,-18 -44,0 Z'),
};

const strands = new Path2D(
  'M-24,-44 C-14,-62 8,-68 24,-62 M-8,-38 C4,-54 22,-58 36,-50 M12,-38 C22,-46 32,-46 40,-40',
);

export const drawHairBehind = (c: Canvas, { hair, hairStyle, accent }: Look) => {
  if (hairStyle === 'bun') {
    dot(c, hair, 4, -66, 40, 36);
    dot(c, SHINE, -2, -72, 18, 9, -0.4);
    line(c, accent, 5, new Path2D('M-12,-52 Q4,-46 20,-52'));
  }
  if (hairStyle === 'curls') for (const [x, y, size] of curls) dot(c, hair, x, y, size);
  shape(c, hair, behind[hairStyle]);
};

export const drawHairInFront = (c: Canvas, { hair, hairStyle }: Look) => {
  shape(c, hair, inFront[hairStyle]);
  if (hairStyle === 'curls') for (const [x, y, size] of fringe) dot(c, hair, x, y, size);
  if (hairStyle === 'short') line(c, SHADE, 2.5, strands);
  line(c, SHINE, 5, new Path2D('M-28,-48 Q-12,-60 8,-59'));
};

const ring = (count: number, radius: number, size: number, from: number, to: number) =>
  Array.from({ length: count }, (_, i): [number, number, number] => {
    const angle = from + ((to - from) * i) / (count - 1);
    return [Math.cos(angle) * radius, -16 + Math.sin(angle) * radius, size + (i % 3) * 4];
  });
const curls = ring(14, 50, 32, Math.PI * 0.86, Math.PI * 2.14);
const fringe = ring(8, 37, 19, Math.PI * 1.12, Math.PI * 1.88);
