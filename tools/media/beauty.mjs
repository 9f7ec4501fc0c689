import { mouth, turned } from './forms.mjs';
import {
  across,
  blur,
  box,
  dark,
  down,
  ground,
  group,
  light,
  line,
  linear,
  oval,
  path,
  times,
  volume,
} from './pen.mjs';

const label = (x, y, w, h, paper, ink) =>
  box(x, y, w, h, 5, across(light(paper, 0.4), paper, dark(paper, 0.12))) +
  box(x + w * 0.2, y + h * 0.2, w * 0.6, 7, 3, ink) +
  box(x + w * 0.3, y + h * 0.34, w * 0.4, 5, 2, ink, { opacity: 0.6 }) +
  line(
    `M${x + w / 2} ${y + h * 0.86} V${y + h * 0.55} m0 ${h * 0.14} q-14 -2 -16 -14 q15 0 16 14 q2 -16 17 -18 q0 16 -17 18`,
    ink,
    3,
  );

export const serum = ({ glass = '#c9803f', cap = '#2b2f3f', paper = '#fbf3e6', ink = '#7a4a2a' }) =>
  ground(300, 488, 92) +
  turned(
    300,
    [
      [110, 15],
      [126, 30],
      [176, 32],
      [186, 28],
    ],
    cap,
    {},
  ) +
  turned(
    300,
    [
      [186, 43],
      [190, 45],
      [238, 45],
      [242, 43],
    ],
    '#e3b768',
    { finish: 'metal' },
  ) +
  turned(
    300,
    [
      [240, 38],
      [258, 44],
      [286, 86],
      [310, 92],
      [466, 92],
      [482, 84],
    ],
    glass,
    {
      finish: 'gloss',
      more: [
        path('M200 330 Q300 344 400 330 V500 H200 Z', dark(glass, 0.22), { opacity: 0.6 }),
        box(296, 240, 8, 170, 4, '#ffffff', { opacity: 0.25 }),
      ],
    },
  ) +
  label(236, 326, 128, 120, paper, ink);

export const cream = ({ jar = '#f6efe6', lid = '#8fae9b', ink = '#4f7362' }) =>
  ground(280, 488, 148) +
  group(
    { transform: 'rotate(-13 440 420)' },
    oval(452, 462, 96, 22, '#1b0a26', { opacity: 0.35, filter: blur(8) }),
    turned(
      440,
      [
        [396, 92],
        [406, 96],
        [446, 96],
        [452, 92],
      ],
      lid,
      { finish: 'gloss' },
    ),
    oval(440, 396, 92, 13, light(lid, 0.34)),
  ) +
  turned(
    252,
    [
      [312, 128],
      [330, 134],
      [460, 134],
      [482, 122],
    ],
    jar,
    { finish: 'gloss' },
  ) +
  label(186, 354, 132, 96, light(jar, 0.5), ink) +
  mouth(252, 312, 128, jar, { wall: 8, filling: '#fffdf8' }) +
  group(
    { filter: volume({ depth: 8, shade: 0.2 }) },
    path(
      'M150 312 C176 284 214 304 236 280 C250 262 282 262 272 246 C306 262 302 292 330 296 C352 300 352 316 330 322 C270 332 190 330 150 312 Z',
      '#fffaf2',
    ),
  );

export const lipstick = ({ tones = ['#c9344a', '#e0707a', '#a03a5a'], tube = '#2a2433' }) =>
  ground(300, 488, 170) +
  tones
    .map((tone, i) => {
      const x = 170 + i * 130;
      const top = [196, 158, 214][i];
      return (
        group(
          { filter: volume({ depth: 9, shade: 0.35, shine: 0.55 }) },
          path(
            `M${x - 27} 350 V${top + 44} C${x - 27} ${top + 8} ${x + 10} ${top - 8} ${x + 27} ${top} V350 Z`,
            across(light(tone, 0.2), tone, dark(tone, 0.24)),
          ),
        ) +
        path(
          `M${x - 25} ${top + 46} C${x - 20} ${top + 16} ${x + 8} ${top} ${x + 25} ${top + 2} C${x + 16} ${top + 24} ${x} ${top + 40} ${x - 25} ${top + 46} Z`,
          light(tone, 0.3),
        ) +
        turned(
          x,
          [
            [318, 33],
            [322, 34],
            [372, 34],
            [374, 33],
          ],
          '#e6bd6f',
          { finish: 'metal', tilt: 0.16 },
        ) +
        turned(
          x,
          [
            [372, 43],
            [376, 44],
            [476, 44],
            [484, 42],
          ],
          tube,
          { finish: 'gloss', tilt: 0.16 },
        )
      );
    })
    .join('');

export const perfume = ({ juice = '#f0b8a8', cap = '#e0b25a', ribbon = '#b5566a' }) =>
  ground(300, 488, 140) +
  turned(
    300,
    [
      [120, 42],
      [128, 46],
      [200, 46],
      [204, 44],
    ],
    cap,
    { finish: 'metal' },
  ) +
  turned(
    300,
    [
      [202, 30],
      [226, 30],
    ],
    light(cap, 0.3),
    { finish: 'metal' },
  ) +
  group(
    { filter: volume({ depth: 18, shade: 0.3, shine: 0.7 }) },
    box(164, 224, 272, 262, 44, linear([0, 0, 1, 1], '#ffffff', light(juice, 0.6), light(juice, 0.3))),
  ) +
  box(186, 262, 228, 204, 28, down(light(juice, 0.25), juice, dark(juice, 0.12))) +
  box(186, 262, 228, 18, 9, '#ffffff', { opacity: 0.5 }) +
  line('M206 288 V436', '#ffffff', 12, { opacity: 0.6 }) +
  box(236, 330, 128, 84, 4, '#fffaf4') +
  line('M262 362 H338 M276 384 H324', ribbon, 5) +
  path(
    'M300 232 C270 204 232 214 240 236 C246 254 280 246 300 232 C320 246 354 254 360 236 C368 214 330 204 300 232 Z',
    ribbon,
  ) +
  path(
    'M296 234 L272 286 L288 280 L298 292 L302 234 L318 290 L326 278 L342 282 L304 232 Z',
    dark(ribbon, 0.15),
  ) +
  times(3, (i) => oval(470 + i * 22, 180 - i * 26, 5 - i, undefined, '#ffffff', { opacity: 0.8 }));
