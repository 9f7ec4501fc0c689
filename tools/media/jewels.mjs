import { ball } from './forms.mjs';
import {
  across,
  blur,
  box,
  dark,
  down,
  group,
  light,
  line,
  linear,
  oval,
  path,
  radial,
  times,
  turn,
  volume,
} from './pen.mjs';

const metals = {
  gold: ['#fff4d2', '#e0b25a', '#9a6a25'],
  silver: ['#ffffff', '#b9c2cd', '#6d7886'],
  rose: ['#ffeae2', '#e2a48c', '#9c5a48'],
  black: ['#8a8f9c', '#343844', '#12131a'],
};
const metal = (name, angle = [0, 0, 1, 1]) => {
  const [glint, base, deep] = metals[name];
  return linear(angle, glint, [0.25, base], [0.5, glint], [0.7, base], deep);
};
/** The shadow of something flat on a table. */
const lying = (shape) => group({ opacity: 0.38, filter: blur(9), transform: 'translate(10 16)' }, shape);

export const watch = ({
  strap = '#6b4226',
  face = '#f7f3ea',
  steel = 'gold',
  hands = '#23283a',
  digital = false,
}) => {
  const band = 'M246 -20 H354 L362 200 V400 L354 620 H246 L238 400 V200 Z';
  const mark = (i) => turn(i * 30, 300, 300, box(297, 192, 6, i % 3 ? 12 : 22, 2, hands));
  const hand = (angle, length, width) =>
    turn(angle, 300, 300, box(300 - width / 2, 300 - length, width, length + 14, width / 2, hands));
  return turn(
    -16,
    300,
    300,
    lying(path(band, '#1b0a26') + oval(300, 300, 146, 146, '#1b0a26')),
    group(
      { filter: volume({ depth: 12, shade: 0.4, shine: 0.3 }) },
      path(band, across(light(strap, 0.1), strap, dark(strap, 0.2))),
    ),
    [258, 342].map((x) =>
      line(`M${x} -20 V620`, light(strap, 0.5), 2, { strokeDasharray: '8 6', opacity: 0.7 }),
    ),
    times(3, (i) => oval(300, 500 + i * 34, 5, 7, dark(strap, 0.65))),
    box(440, 284, 26, 32, 7, metal(steel)),
    oval(300, 300, 148, 148, metal(steel)),
    oval(300, 300, 134, 134, metal(steel, [1, 1, 0, 0])),
    oval(300, 300, 124, 124, radial([0.4, 0.35, 0.75], light(face, 0.3), [0.7, face], dark(face, 0.2))),
    digital
      ? [
          path('M200 330 q25 -70 50 -20 t50 -30 t50 20 t50 -30', 'none', {
            stroke: '#ff8a6b',
            strokeWidth: 9,
            strokeLinecap: 'round',
          }),
          times(3, (i) => box(222 + i * 56, 356, 40, 40, 12, ['#5fd0c5', '#f4c95d', '#a78bfa'][i])),
        ]
      : [
          times(12, mark),
          oval(300, 352, 26, 26, dark(face, 0.08)),
          line('M300 352 V334', '#d9593f', 3),
          hand(304, 74, 10),
          hand(52, 102, 7),
          turn(170, 300, 300, box(299, 196, 2.5, 120, 1, '#d9593f')),
          oval(300, 300, 9, 9, metal(steel)),
        ],
    path('M212 214 A124 124 0 0 1 380 206 C330 232 262 262 206 318 A124 124 0 0 1 212 214 Z', '#ffffff', {
      opacity: 0.2,
    }),
  );
};

const facets = (x, y, size, colour) =>
  group(
    { transform: `translate(${x} ${y}) scale(${size})` },
    path(
      'M-40 -14 L-24 -34 H24 L40 -14 L0 38 Z',
      linear([0, 0, 1, 1], light(colour, 0.7), colour, dark(colour, 0.35)),
    ),
    path(
      'M-40 -14 L-16 -14 L-24 -34 Z M16 -14 L40 -14 L24 -34 Z M-16 -14 L0 38 L16 -14 Z',
      light(colour, 0.5),
      { opacity: 0.7 },
    ),
    path('M-16 -14 L0 -34 L16 -14 Z M-40 -14 L0 38 L-16 -14 Z', '#ffffff', { opacity: 0.45 }),
  );
const sparkle = (x, y, size) =>
  path(
    `M${x} ${y - size} Q${x} ${y} ${x + size} ${y} Q${x} ${y} ${x} ${y + size} Q${x} ${y} ${x - size} ${y} Q${x} ${y} ${x} ${y - size} Z`,
    '#ffffff',
    { opacity: 0.95 },
  );

/** A ring in its open box. */
export const ring = ({ gem = '#3fa7a0', gold = 'gold', velvet = '#34475f' }) =>
  oval(330, 496, 190, 22, '#1b0a26', { opacity: 0.4, filter: blur(12) }) +
  group(
    { filter: volume({ depth: 14, shade: 0.45, shine: 0.25 }) },
    path('M150 170 C150 150 162 142 180 142 H420 C438 142 450 150 450 170 V356 H150 Z', velvet),
  ) +
  box(174, 164, 252, 176, 14, down(light(velvet, 0.5), light(velvet, 0.3))) +
  group(
    { filter: volume({ depth: 16, shade: 0.5, shine: 0.3 }) },
    path(
      'M138 364 H462 L454 470 C452 484 444 490 430 490 H170 C156 490 148 484 146 470 Z',
      light(velvet, 0.04),
    ),
  ) +
  oval(300, 366, 160, 22, dark(velvet, 0.5)) +
  oval(300, 364, 148, 17, down(dark(velvet, 0.3), light(velvet, 0.35))) +
  oval(300, 286, 74, 84, 'none', { stroke: metal(gold), strokeWidth: 17 }) +
  oval(300, 286, 82, 92, 'none', { stroke: '#ffffff', strokeWidth: 2, opacity: 0.6 }) +
  path('M214 360 H386 V384 H214 Z', down(light(velvet, 0.16), dark(velvet, 0.1))) +
  facets(300, 194, 1.25, gem) +
  sparkle(346, 152, 22) +
  sparkle(250, 224, 10);

export const necklace = ({ gem = '#e0668a', gold = 'gold', pearls = false }) => {
  const chain = 'M120 60 C130 300 220 400 300 402 C380 400 470 300 480 60';
  const bead = (i) => {
    const t = (i + 0.5) / 25;
    const at = (a, b, c, d) =>
      (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t * t * c + t ** 3 * d;
    return ball(at(116, 110, 490, 484), at(60, 520, 520, 60), 17, '#f3e7df');
  };
  return (
    lying(line(pearls ? 'M116 60 C110 520 490 520 484 60' : chain, '#1b0a26', pearls ? 32 : 8)) +
    (pearls
      ? times(25, bead)
      : line(chain, metal(gold), 7) +
        line(chain, metal(gold, [1, 0, 0, 1]), 7, { strokeDasharray: '2 9' }) +
        box(297, 400, 6, 24, 3, metal(gold))) +
    lying(oval(300, 470, 50, 56, '#1b0a26')) +
    oval(300, 468, 52, 58, metal(gold)) +
    oval(300, 468, 41, 47, radial([0.35, 0.3, 0.8], light(gem, 0.7), gem, dark(gem, 0.45))) +
    path('M276 444 Q292 424 316 432 Q292 440 282 462 Z', '#ffffff', { opacity: 0.7 }) +
    sparkle(342, 424, 18)
  );
};

export const earrings = ({ gem = '#f0a04b', gold = 'gold' }) =>
  [176, 424]
    .map((x, i) =>
      turn(
        i ? -6 : 6,
        x,
        130,
        lying(
          oval(x, 150, 20, 20, '#1b0a26') + path(`M${x - 78} 302 A78 78 0 0 1 ${x + 78} 302 Z`, '#1b0a26'),
        ),
        box(x - 3, 150, 6, 80, 3, metal(gold)),
        oval(x, 150, 20, 20, metal(gold)),
        group(
          { filter: volume({ depth: 9, shade: 0.35 }) },
          path(`M${x - 78} 302 A78 78 0 0 1 ${x + 78} 302 Z`, gem),
        ),
        times(5, (n) => {
          const [bx, by] = [x - 58 + n * 29, [358, 394, 414, 394, 358][n]];
          return (
            lying(oval(bx, by, 13, 13, '#1b0a26')) +
            box(bx - 1.5, 302, 3, by - 302, 1, metal(gold)) +
            ball(bx, by, 13, n % 2 ? light(gem, 0.5) : gem)
          );
        }),
        oval(x, 274, 15, 15, metal(gold)),
      ),
    )
    .join('') + sparkle(250, 120, 14);
