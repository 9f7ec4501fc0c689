import { ball, drip, mouth, specks, turned } from './forms.mjs';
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
  oval,
  path,
  radial,
  times,
  volume,
} from './pen.mjs';

export const mug = ({ clay = '#e9dcc9', glaze = '#3f7f93', drink = '#5b3420' }) => {
  const profile = [
    [262, 104],
    [330, 106],
    [420, 103],
    [466, 88],
    [480, 80],
  ];
  return (
    ground(290, 486, 108) +
    group(
      { filter: volume({ depth: 9, shade: 0.4 }) },
      line('M388 306 C470 286 486 404 380 420', glaze, 25),
    ) +
    turned(290, profile, clay, {
      finish: 'gloss',
      more: [
        path(
          drip(180, 220, 240, 392, 9, 26),
          across(light(glaze, 0.25), [0.3, light(glaze, 0.3)], glaze, dark(glaze, 0.4)),
        ),
        specks(180, 260, 220, 220, dark(clay, 0.6), 90),
      ],
    }) +
    mouth(290, 262, 104, glaze, { filling: across(light(drink, 0.16), drink, dark(drink, 0.3)) })
  );
};

export const vase = ({
  clay = '#d9a28a',
  band = '#f4e6d6',
  shape = 'moon',
  stem = '#6d7f52',
  bloom = '#f0c05a',
}) => {
  const profile = {
    moon: [
      [268, 34],
      [288, 30],
      [318, 76],
      [372, 118],
      [430, 108],
      [470, 70],
      [482, 60],
    ],
    tall: [
      [186, 44],
      [214, 34],
      [262, 44],
      [350, 88],
      [430, 84],
      [482, 58],
    ],
    wide: [
      [300, 84],
      [322, 74],
      [366, 116],
      [424, 124],
      [470, 84],
      [482, 74],
    ],
  }[shape];
  const [top, neck] = profile[0];
  const leaf = (x, y, angle, size, colour) =>
    group(
      { transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` },
      path(
        'M0 0 C14 -18 14 -44 0 -64 C-14 -44 -14 -18 0 0 Z',
        across(light(colour, 0.25), colour, dark(colour, 0.25)),
      ),
    );
  const branch = `M300 ${top + 10} C296 ${top - 60} 320 ${top - 110} 366 ${top - 170}`;
  return (
    ground(300, 486, 104) +
    line(branch, dark(stem, 0.2), 5) +
    line(`M300 ${top + 10} C304 ${top - 50} 280 ${top - 100} 240 ${top - 140}`, dark(stem, 0.2), 4) +
    [
      [306, -38, -50, 0.9],
      [312, -66, 62, 0.9],
      [330, -110, -34, 1],
      [340, -128, 74, 0.95],
      [366, -170, 28, 1.1],
      [288, -70, -80, 0.8],
      [268, -108, 10, 0.8],
      [240, -140, -42, 1],
    ]
      .map(([x, y, angle, size]) => leaf(x, top + y, angle, size, stem))
      .join('') +
    [
      [352, -152],
      [252, -128],
      [318, -88],
    ]
      .map(
        ([x, y]) =>
          oval(x, top + y, 12, 12, light(bloom, 0.1)) + oval(x - 3, top + y - 4, 5, 5, light(bloom, 0.6)),
      )
      .join('') +
    turned(300, profile, clay, {
      more: [
        path('M160 392 C240 412 360 412 440 392 V420 C360 440 240 440 160 420 Z', band, { opacity: 0.85 }),
        specks(170, 260, 260, 230, dark(clay, 0.5), 60, 1.8),
      ],
    }) +
    mouth(300, top, neck, clay, { wall: 6 })
  );
};

export const bowl = ({ clay = '#efe3d0', glaze = '#6f9a8d', filling = 'fruit' }) => {
  const profile = [
    [330, 176],
    [366, 168],
    [420, 128],
    [462, 78],
    [482, 70],
  ];
  const fruit = [
    [220, 306, 44, '#f0a04b'],
    [376, 304, 46, '#e2604a'],
    [300, 280, 52, '#f2cf63'],
    [262, 322, 40, '#c9513c'],
    [340, 324, 40, '#8fb35a'],
  ];
  return (
    ground(300, 488, 120) +
    oval(300, 330, 176, 24, dark(clay, 0.4)) +
    (filling === 'fruit'
      ? fruit
          .map(
            ([x, y, r, colour]) =>
              ball(x, y, r, colour) + line(`M${x} ${y - r + 4} q2 -12 10 -16`, '#5b4228', 5),
          )
          .join('')
      : '') +
    turned(300, profile, clay, {
      finish: 'gloss',
      more: [
        path(drip(110, 380, 300, 384, 13, 18), across(light(glaze, 0.16), glaze, dark(glaze, 0.4))),
        specks(120, 330, 360, 150, dark(clay, 0.55), 110),
      ],
    }) +
    line('M124 330 A176 23 0 0 0 476 330', light(glaze, 0.4), 5)
  );
};

export const teapot = ({ clay = '#4f7f8c', handle = '#c99560' }) =>
  ground(300, 488, 136) +
  line('M206 232 C196 90 404 90 394 232', dark(handle, 0.25), 15) +
  line('M206 228 C196 88 404 88 394 228', light(handle, 0.15), 9) +
  group(
    { filter: volume({ depth: 12, shade: 0.42 }) },
    path('M404 340 C450 336 452 280 486 246 L514 262 C500 300 498 400 410 424 Z', clay),
  ) +
  turned(
    300,
    [
      [242, 66],
      [262, 96],
      [320, 142],
      [390, 146],
      [450, 106],
      [482, 82],
    ],
    clay,
    {
      finish: 'gloss',
      more: [
        specks(150, 240, 300, 250, dark(clay, 0.6), 120),
        path('M140 350 C240 376 360 376 460 350 V366 C360 392 240 392 140 366 Z', light(clay, 0.6), {
          opacity: 0.8,
        }),
      ],
    },
  ) +
  turned(
    300,
    [
      [216, 22],
      [226, 60],
      [246, 74],
      [252, 74],
    ],
    clay,
    { finish: 'gloss' },
  ) +
  ball(300, 204, 19, handle);

export const candle = ({ glass = '#c98a6b', wax = '#fbf1e2', label = '#f6ead8' }) =>
  oval(300, 190, 150, 140, '#ffd98a', { opacity: 0.55, filter: blur(40) }) +
  ground(300, 488, 120) +
  line('M300 262 V236', '#3a2a2a', 5) +
  path(
    'M300 166 C330 206 330 244 300 246 C270 244 270 206 300 166 Z',
    down('#fff3b8', '#ffb545', '#f0793a'),
  ) +
  path('M300 204 C314 226 312 242 300 243 C288 242 286 226 300 204 Z', '#fffbe6') +
  turned(
    300,
    [
      [262, 116],
      [300, 116],
      [460, 116],
      [482, 108],
    ],
    glass,
    {
      finish: 'gloss',
      more: [
        box(236, 340, 128, 92, 8, label),
        line('M262 368 H338 M274 388 H326', dark(glass, 0.4), 5),
        path('M300 402 q-14 -2 -18 10 q16 6 18 -10 q2 16 18 10 q-4 -12 -18 -10', dark(glass, 0.3)),
      ],
    },
  ) +
  mouth(300, 262, 116, glass, { wall: 7, filling: radial([0.5, 0.5, 0.6], '#fff7cf', wax) });

export const lamp = ({ shade = '#f3dfc0', base = '#5a7d6c' }) =>
  oval(300, 250, 250, 190, '#ffe6ac', { opacity: 0.6, filter: blur(50) }) +
  ground(300, 488, 110) +
  turned(
    300,
    [
      [300, 14],
      [330, 26],
      [366, 66],
      [420, 78],
      [464, 56],
      [482, 60],
    ],
    base,
    { finish: 'gloss', more: specks(210, 300, 180, 190, light(base, 0.5), 60) },
  ) +
  box(292, 270, 16, 40, 4, '#d8ac5f') +
  path(
    'M206 116 L394 116 L456 282 Q300 312 144 282 Z',
    across(light(shade, 0.2), '#fff4d4', shade, dark(shade, 0.24)),
  ) +
  times(11, (i) =>
    line(`M${216 + i * 17} 118 L${160 + i * 28} ${286 + (i > 2 && i < 8 ? 8 : 3)}`, dark(shade, 0.35), 1.6, {
      opacity: 0.35,
    }),
  ) +
  oval(300, 116, 94, 9, '#fffbe9') +
  line('M146 282 Q300 312 454 282', dark(shade, 0.3), 4, { opacity: 0.6 });
