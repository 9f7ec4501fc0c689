import { type Canvas, dot, line, shape } from './brush';
import type { Look } from './look';

type HairStyle = Look['hairStyle'];

/** The hair behind the head. The middle of the head is at 0, 0. */
const behind: Record<HairStyle, Path2D> = {
  afro: new Path2D('M-46,-6 C-50,-68 50,-68 46,-6 L38,26 L-38,26 Z'),
  bob: new Path2D('M-50,-10 C-54,-74 54,-74 50,-10 C54,20 52,44 40,52 L-40,52 C-52,44 -54,20 -50,-10 Z'),
  braids: new Path2D('M-45,-4 C-49,-66 49,-66 45,-4 L36,20 L-36,20 Z'),
  bun: new Path2D('M-46,-6 C-50,-68 50,-68 46,-6 L36,20 L-36,20 Z'),
  crop: new Path2D('M-44,-6 C-48,-62 48,-62 44,-6 L38,8 L-38,8 Z'),
  curls: new Path2D('M-44,-6 C-48,-62 48,-62 44,-6 L38,8 L-38,8 Z'),
  quiff: new Path2D('M-44,-6 C-48,-62 48,-62 44,-6 L38,8 L-38,8 Z'),
  scarf: new Path2D('M-52,-4 C-58,-82 58,-82 52,-4 C54,40 60,66 46,82 L-46,82 C-60,66 -54,40 -52,-4 Z'),
};
const inFront: Record<HairStyle, Path2D> = {
  afro: new Path2D('M-44,0 C-48,-58 48,-58 44,0 C40,-18 24,-28 0,-28 C-24,-28 -40,-18 -44,0 Z'),
  bob: new Path2D(
    'M-46,8 C-52,-66 52,-70 46,8 C42,-14 34,-26 22,-34 C4,-22 -24,-20 -38,-22 C-42,-12 -43,-2 -46,8 Z',
  ),
  braids: new Path2D('M-44,4 C-50,-64 50,-64 44,4 C42,-16 22,-36 0,-44 C-22,-36 -42,-16 -44,4 Z'),
  bun: new Path2D('M-44,2 C-50,-62 50,-62 44,2 C40,-20 22,-32 0,-33 C-22,-32 -40,-20 -44,2 Z'),
  crop: new Path2D(
    'M-43,2 C-50,-64 10,-74 34,-58 C48,-48 46,-20 43,2 C42,-12 40,-20 36,-24 C14,-22 -16,-26 -32,-36 C-38,-26 -41,-12 -43,2 Z',
  ),
  curls: new Path2D('M-43,2 C-48,-60 48,-60 43,2 C41,-16 30,-32 0,-34 C-30,-32 -41,-16 -43,2 Z'),
  quiff: new Path2D(
    'M-44,4 C-47,-22 -50,-48 -34,-60 C-30,-76 -2,-80 14,-74 C34,-78 52,-60 47,-40 C48,-24 46,-8 44,4 C42,-8 41,-18 36,-25 C34,-34 24,-36 12,-34 C-6,-32 -20,-34 -28,-38 C-36,-30 -40,-14 -44,4 Z',
  ),
  scarf: new Path2D(
    'M-50,0 C-56,-78 56,-78 50,0 C52,34 34,60 0,62 C-34,60 -52,34 -50,0 Z M-34,0 C-34,26 -20,44 0,44 C20,44 34,26 34,0 C34,-48 -34,-48 -34,0 Z',
  ),
};

export const drawHairBehind = (c: Canvas, { hair, hairStyle, apron = hair }: Look) => {
  if (hairStyle === 'bun') {
    dot(c, hair, 4, -66, 42, 38);
    line(c, apron, 5, new Path2D('M-12,-52 Q4,-46 20,-52'));
  }
  if (hairStyle === 'afro') drawCurls(c, hair, 14, 50, 32);
  if (hairStyle === 'braids')
    for (const side of [-1, 1])
      for (let i = 0; i < 6; i++) dot(c, hair, side * (44 + i * 1.5), 12 + i * 14, 19 - i, 17);
  shape(c, hair, behind[hairStyle]);
};

export const drawHairInFront = (c: Canvas, { hair, hairStyle }: Look) => {
  c.fillStyle = hair;
  c.fill(inFront[hairStyle], 'evenodd');
  if (hairStyle === 'afro') drawCurls(c, hair, 8, 37, 19);
  if (hairStyle === 'curls') drawCurls(c, hair, 9, 40, 26);
  line(c, 'rgba(255, 255, 255, 0.16)', 5, new Path2D('M-28,-44 Q-12,-57 8,-56'));
};

const drawCurls = (c: Canvas, hair: string, count: number, radius: number, size: number) => {
  const reach = radius > 45 ? 1.3 : 0.85;
  for (let i = 0; i < count; i++) {
    const angle = Math.PI * (1.5 + reach * (i / (count - 1) - 0.5));
    dot(c, hair, Math.cos(angle) * radius, -14 + Math.sin(angle) * radius, size + (i % 3) * 4);
  }
};
