import { ball, turned } from './forms.mjs';
import {
  across,
  blur,
  box,
  dark,
  ground,
  group,
  inside,
  light,
  line,
  linear,
  oval,
  path,
  random,
  times,
  volume,
} from './pen.mjs';

const covers = {
  moon: (ink, paper) =>
    oval(0, -36, 46, 46, ink) +
    oval(18, -48, 40, 40, paper) +
    path('M-90 90 L-34 20 L4 60 L40 26 L90 90 Z', ink),
  leaf: (ink) =>
    line('M0 96 C4 30 -4 -20 0 -84', ink, 6) +
    times(5, (i) => path(`M0 ${64 - i * 30} q46 -6 58 -40 q-46 0 -58 40 q-46 -6 -58 -40 q46 0 58 40`, ink)),
  fish: (ink) =>
    times(3, (i) =>
      path(`M${-50 + (i % 2) * 14} ${-56 + i * 54} q40 -36 80 0 l22 -18 v36 l-22 -18 q-40 36 -80 0 Z`, ink),
    ),
};

/** One book upright in front of a stack. */
export const book = ({
  cloth = '#2f5d62',
  ink = '#f2cf8a',
  cover = 'moon',
  stack = ['#d9694f', '#f0c05a', '#e9dfce'],
}) =>
  ground(300, 488, 200) +
  stack
    .map((colour, i) => {
      const [x, y, w] = [120 + i * 12, 440 - i * 44, 360 - i * 20];
      return (
        box(x + 8, y + 6, w - 14, 34, 2, '#f6eedd') +
        times(5, (n) => line(`M${x + 14} ${y + 11 + n * 6} H${x + w - 10}`, '#b9a98c', 1, { opacity: 0.7 })) +
        group(
          { filter: volume({ depth: 5, shade: 0.35 }) },
          path(
            `M${x + w} ${y} H${x + 14} Q${x - 4} ${y + 22} ${x + 14} ${y + 44} H${x + w} V${y + 37} H${x + 18} Q${x + 8} ${y + 22} ${x + 18} ${y + 7} H${x + w} Z`,
            colour,
          ),
        ) +
        box(x + 2, y, 52, 44, 8, colour)
      );
    })
    .join('') +
  group(
    { transform: 'translate(316 212) rotate(7)' },
    box(-102, -136, 222, 300, 6, '#1b0a26', { opacity: 0.4, filter: blur(11) }),
    box(-104, -146, 216, 300, 4, '#f3ead8'),
    box(-110, -150, 214, 300, 6, linear([0, 0, 1, 1], light(cloth, 0.18), cloth)),
    box(-110, -150, 24, 300, 6, dark(cloth, 0.25), { opacity: 0.6 }),
    box(-74, -134, 164, 268, 4, 'none', { stroke: ink, strokeWidth: 3 }),
    group({ transform: 'translate(8 22) scale(0.82)' }, covers[cover](ink, cloth)),
    box(-46, -112, 108, 11, 5, ink),
    box(-26, -92, 68, 7, 3, ink),
  );

export const tea = ({ tin = '#3f6f5c', band = '#f3e2c0', ink = '#c9513c' }) =>
  ground(300, 488, 150) +
  turned(
    300,
    [
      [196, 118],
      [200, 122],
      [470, 122],
      [482, 118],
    ],
    tin,
    {
      finish: 'gloss',
      more: [
        path(
          'M170 280 Q300 300 430 280 V420 Q300 440 170 420 Z',
          across(band, light(band, 0.3), dark(band, 0.2)),
        ),
        path('M300 318 C262 330 258 376 300 398 C342 376 338 330 300 318 Z', ink),
        line('M300 322 V396', band, 4),
        line('M190 268 Q300 290 410 268 M190 436 Q300 456 410 436', '#e0b25a', 5),
      ],
    },
  ) +
  turned(
    300,
    [
      [142, 120],
      [150, 126],
      [206, 126],
      [210, 125],
    ],
    light(tin, 0.08),
    { finish: 'gloss' },
  ) +
  oval(300, 142, 120, 15, light(tin, 0.3)) +
  times(16, (i) =>
    oval(90 + random(0, 90), 482 + random(-7, 12), 8, 3.4, i % 2 ? '#54633a' : '#7a5a34', {
      transform: `rotate(${(random(-40, 40)).toFixed(0)} 130 486)`,
    }),
  );

export const chocolate = ({ paper = '#d9694f', cocoa = '#5b3422', foil = '#ecd9a8' }) =>
  group(
    { transform: 'rotate(-12 300 300)' },
    box(170, 70, 276, 480, 12, '#1b0a26', { opacity: 0.42, filter: blur(13) }),
    box(162, 60, 268, 240, 8, dark(cocoa, 0.2)),
    times(12, (i) =>
      group(
        { filter: volume({ depth: 7, shade: 0.45, shine: 0.3 }) },
        box(
          168 + (i % 3) * 87,
          66 + Math.floor(i / 3) * 58,
          82,
          53,
          7,
          linear([0, 0, 1, 1], light(cocoa, 0.12), cocoa),
        ),
      ),
    ),
    path(
      `M152 252 ${times(12, (i) => `L${152 + i * 24 + 12} ${232 + (i % 3) * 9} L${176 + i * 24} ${256 - (i % 2) * 12} `)} V300 H152 Z`,
      linear([0, 0, 1, 1], '#ffffff', foil, dark(foil, 0.3), foil),
    ),
    group(
      { filter: volume({ depth: 9, shade: 0.35 }) },
      box(152, 276, 288, 262, 6, linear([0, 0, 1, 1], light(paper, 0.18), paper)),
    ),
    inside(
      'M152 276 H440 V538 H152 Z',
      times(7, (i) =>
        oval(296, 538, 200 - i * 28, undefined, i % 2 ? light(paper, 0.3) : dark(paper, 0.12), {
          opacity: 0.85,
        }),
      ),
    ),
    box(206, 318, 180, 66, 8, '#fff7e8'),
    box(230, 336, 132, 11, 5, cocoa),
    box(256, 358, 80, 7, 3, cocoa),
  );

export const honey = ({ glow = '#f0a42f', lid = '#f4ead6', ribbon = '#6f9a8d' }) =>
  ground(300, 488, 140) +
  turned(
    300,
    [
      [196, 96],
      [216, 104],
      [250, 132],
      [400, 136],
      [464, 122],
      [482, 104],
    ],
    glow,
    {
      finish: 'gloss',
      more: [
        oval(270, 360, 90, 110, '#ffd873', { opacity: 0.6, filter: blur(22) }),
        path('M160 220 H440 V246 Q300 264 160 246 Z', '#fff3cf', { opacity: 0.5 }),
      ],
    },
  ) +
  group(
    { filter: volume({ depth: 8, shade: 0.3 }) },
    path(
      'M186 168 C220 150 380 150 414 168 L432 232 C404 222 392 238 366 230 C340 240 322 228 300 236 C278 228 260 240 234 230 C208 238 196 222 168 232 Z',
      lid,
    ),
  ) +
  times(12, (i) => line(`M${200 + i * 18} 166 L${182 + i * 21} 228`, ribbon, 3, { opacity: 0.4 })) +
  line('M190 206 Q300 222 410 206', ribbon, 9) +
  box(232, 304, 136, 112, 10, '#fff7e6') +
  ball(300, 348, 20, glow) +
  line('M288 338 V358 M300 334 V364 M312 338 V358', '#3a2a20', 4) +
  [-1, 1]
    .map((s) =>
      oval(300 + s * 16, 326, 14, 9, '#cfe6ee', {
        opacity: 0.9,
        transform: `rotate(${s * 30} ${300 + s * 16} 326)`,
      }),
    )
    .join('') +
  line('M258 392 H342', dark(glow, 0.5), 5);
