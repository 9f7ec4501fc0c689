import { ball, mouth, specks, turned } from './forms.mjs';
import {
  across,
  dark,
  ground,
  group,
  light,
  line,
  linear,
  oval,
  path,
  random,
  times,
  volume,
} from './pen.mjs';

const pot = (clay, top = 352, r = 96) =>
  oval(300, top, r, r * 0.13, dark(clay, 0.5)) +
  turned(
    300,
    [
      [top, r],
      [top + 30, r * 0.98],
      [468, r * 0.78],
      [482, r * 0.74],
    ],
    clay,
    { more: specks(180, top, 240, 140, dark(clay, 0.5), 50, 1.7) },
  ) +
  mouth(300, top, r, clay, { wall: 8, filling: '#4a3226' });

/** A heart-shaped leaf with deep cuts, its tip upwards and its stalk at 0, 0. */
const monstera = (colour) => {
  const fingers = [
    [-150, 30],
    [-122, 60],
    [-92, 78],
    [-60, 84],
    [-26, 76],
  ];
  const side = (s) =>
    fingers
      .map(
        ([y, reach], i) =>
          `Q${s * reach * 0.9} ${y - 20} ${s * reach} ${y + 6} Q${s * reach * 0.8} ${y + 17} ${s * (i === 4 ? 26 : reach * 0.36)} ${y + 12}`,
      )
      .join(' ');
  const half = (s) => `M0 -176 Q${s * 16} -170 ${s * 20} -158 ${side(s)} Q${s * 12} 6 0 -6 Z`;
  return (
    path(half(-1), linear([0, 0, 1, 1], light(colour, 0.24), colour)) +
    path(half(1), linear([0, 0, 1, 1], colour, dark(colour, 0.3))) +
    line('M0 0 V-160', light(colour, 0.45), 3, { opacity: 0.9 }) +
    fingers
      .map(([y, reach]) =>
        line(
          `M0 ${y + 14} L${-reach * 0.7} ${y} M0 ${y + 14} L${reach * 0.7} ${y}`,
          light(colour, 0.4),
          1.6,
          { opacity: 0.6 },
        ),
      )
      .join('')
  );
};

const plants = {
  monstera: (green) =>
    [
      [240, -52, 0.95, 0.15],
      [364, 54, 0.95, 0.2],
      [210, -22, 1.02, 0],
      [396, 22, 1, 0.08],
      [300, 2, 1.12, -0.05],
    ]
      .map(([x, angle, size, shade], i) => {
        const y = [268, 262, 196, 190, 168][i] + 20;
        return (
          line(`M300 356 Q300 ${y + 60} ${x} ${y}`, dark(green, 0.25), 7) +
          group(
            {
              transform: `translate(${x} ${y}) rotate(${angle}) scale(${size * 0.92})`,
              filter: volume({ depth: 5, shade: 0.3, shine: 0.3 }),
            },
            monstera(shade > 0 ? dark(green, shade) : light(green, -shade)),
          )
        );
      })
      .join(''),
  snake: (green) =>
    [
      [-70, -17, 250],
      [66, 16, 240],
      [-40, -8, 300],
      [40, 9, 290],
      [0, 0, 330],
    ]
      .map(([x, angle, h], i) =>
        group(
          {
            transform: `translate(${300 + x * 0.7} 362) rotate(${angle})`,
            filter: volume({ depth: 6, shade: 0.35, shine: 0.25 }),
          },
          path(
            `M-20 0 C-34 ${-h * 0.5} -18 ${-h * 0.85} 0 ${-h} C18 ${-h * 0.85} 34 ${-h * 0.5} 20 0 Z`,
            '#e3d789',
          ),
          path(
            `M-14 0 C-26 ${-h * 0.5} -13 ${-h * 0.83} 0 ${-h * 0.95} C13 ${-h * 0.83} 26 ${-h * 0.5} 14 0 Z`,
            dark(green, i * 0.03),
          ),
          times(9, (n) =>
            line(`M-19 ${-20 - n * h * 0.09} q10 -9 19 0 t19 -2`, light(green, 0.4), 4, { opacity: 0.55 }),
          ),
        ),
      )
      .join(''),
  cactus: (green) =>
    group(
      { filter: volume({ depth: 16, shade: 0.42, shine: 0.35 }) },
      line('M236 300 C180 300 186 270 186 226', green, 44),
      line('M360 270 C418 270 410 240 410 190', green, 42),
      path('M242 366 V170 C242 92 358 92 358 170 V366 Z', green),
    ) +
    times(5, (i) =>
      line(`M${262 + i * 19} 360 V${[168, 138, 126, 138, 168][i]}`, dark(green, 0.35), 3, { opacity: 0.5 }),
    ) +
    times(34, (i) =>
      line(`M${252 + (i % 5) * 24} ${150 + Math.floor(i / 5) * 30} l4 -7 m-4 7 l-5 -6`, '#fffbe2', 2),
    ) +
    [
      [300, 104, 17],
      [410, 172, 12],
      [276, 112, 10],
    ]
      .map(
        ([x, y, r]) =>
          times(6, (i) =>
            group({ transform: `rotate(${i * 60} ${x} ${y})` }, oval(x, y - r, r * 0.55, r, '#f27a9b')),
          ) + oval(x, y, r * 0.5, undefined, '#ffd166'),
      )
      .join(''),
  pearls: (green) =>
    times(11, (i) => {
      const side = (i - 5) / 5;
      const length = [8, 5, 7, 2, 3, 1, 2, 3, 6, 4, 7][i];
      return times(length, (n) =>
        ball(
          300 + side * (98 + Math.min(n, 2) * 8) + random(-3, 3),
          352 + n * 15,
          8.5,
          n % 3 ? green : light(green, 0.15),
        ),
      );
    }) +
    times(26, (i) =>
      ball(
        224 + (i % 9) * 19 + random(-4, 4),
        342 - Math.floor(i / 9) * 13 + random(-4, 4),
        12,
        i % 2 ? green : dark(green, 0.1),
      ),
    ),
};

export const plant = ({ kind = 'monstera', green = '#3f7d57', clay = '#d98b6b' }) =>
  ground(300, 488, 100) +
  (kind === 'pearls'
    ? pot(clay, 350, 108) + plants.pearls(green)
    : pot(clay) +
      plants[kind](green) +
      line('M204 352 A96 12.5 0 0 0 396 352', across(light(clay, 0.4), light(clay, 0.1)), 7));
