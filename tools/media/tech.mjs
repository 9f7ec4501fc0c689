import { ball } from './forms.mjs';
import {
  across,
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
  pattern,
  radial,
  times,
  turn,
  volume,
} from './pen.mjs';

const body = (depth = 14, shade = 0.42) => ({ filter: volume({ depth, shade, shine: 0.45 }) });

export const headphones = ({ shell = '#e8e2d8', pad = '#3a3f52', accent = '#e0895a' }) =>
  ground(300, 488, 170) +
  line('M142 330 C120 96 480 96 458 330', dark(pad, 0.2), 40) +
  group(body(10), line('M142 330 C120 90 480 90 458 330', shell, 32)) +
  line('M180 190 C220 116 380 116 420 190', accent, 8) +
  [-1, 1]
    .map((side) => {
      const x = 300 + side * 152;
      return (
        box(x - 9, 284, 18, 60, 8, linear([0, 0, 1, 0], '#ffffff', '#aab2bf', '#6d7684')) +
        group(body(16), box(x - (side > 0 ? 66 : -10), 312, 56, 166, 28, pad)) +
        group(body(20), box(x - (side > 0 ? 26 : 30), 300, 56, 188, 28, shell)) +
        box(x + side * 14 - 5, 350, 10, 88, 5, accent)
      );
    })
    .join('');

export const speaker = ({ shell = '#3f6b6b', cloth = '#2c4a4d', trim = '#e7b36a' }) => {
  const weave = pattern(
    10,
    10,
    oval(2.5, 2.5, 1.7, 1.7, light(cloth, 0.3)) + oval(7.5, 7.5, 1.7, 1.7, light(cloth, 0.3)),
  );
  return (
    ground(300, 488, 200) +
    line('M190 214 C190 110 410 110 410 214', trim, 18) +
    group(body(24), box(104, 210, 392, 276, 54, linear([0, 0, 0.4, 1], light(shell, 0.16), shell))) +
    box(128, 234, 344, 228, 38, cloth) +
    box(128, 234, 344, 228, 38, weave) +
    [214, 386]
      .map(
        (x) =>
          oval(x, 350, 76, 76, dark(cloth, 0.45), { opacity: 0.75 }) +
          oval(x, 350, 62, 62, radial([0.4, 0.35, 0.7], light(cloth, 0.4), dark(cloth, 0.4))) +
          oval(x, 350, 24, 24, radial([0.35, 0.3, 0.8], light(trim, 0.5), trim, dark(trim, 0.4))),
      )
      .join('') +
    times(4, (i) => oval(252 + i * 32, 222, 7, 5, i ? light(shell, 0.35) : '#ff8a6b')) +
    path('M128 272 Q128 234 166 234 H300 L190 462 H166 Q128 462 128 424 Z', '#ffffff', { opacity: 0.06 })
  );
};

export const camera = ({ leather = '#7a4630', top = '#dcdfe3' }) =>
  ground(300, 488, 200) +
  group(body(8), box(244, 170, 116, 70, 12, top)) +
  box(262, 188, 80, 34, 6, down('#2a3147', '#6f86a8')) +
  [150, 408].map((x, i) => group(body(5), box(x, 206, i ? 54 : 46, 28, 7, i ? '#c9513c' : top))).join('') +
  group(body(16), box(96, 228, 408, 256, 34, down(light(top, 0.3), top))) +
  box(96, 284, 408, 148, 0, linear([0, 0, 0.3, 1], light(leather, 0.12), leather)) +
  times(9, (i) => line(`M96 ${294 + i * 16} H504`, dark(leather, 0.3), 1.4, { opacity: 0.4 })) +
  oval(312, 362, 122, 122, '#160a20', { opacity: 0.4, filter: blur(8) }) +
  oval(300, 356, 116, 116, linear([0, 0, 1, 1], '#ffffff', '#9aa3b0', '#4b5260')) +
  oval(300, 356, 98, 98, '#1e2230') +
  oval(300, 356, 80, 80, linear([0, 0, 1, 1], '#3d4660', '#0c0f18')) +
  oval(300, 356, 56, 56, radial([0.35, 0.3, 0.8], '#8fb7ff', [0.4, '#3a3f8f'], '#0b0d1c')) +
  oval(278, 332, 18, 12, '#ffffff', { opacity: 0.8 }) +
  oval(326, 384, 9, 6, '#ff9fd0', { opacity: 0.7 }) +
  oval(454, 262, 11, 11, '#ffd166');

/** A handheld game console, lying on a table. */
export const handheld = ({ shell = '#7d6bc4', keys = '#f4c95d', screen = '#9fd8b4' }) =>
  turn(
    -8,
    300,
    300,
    box(82, 176, 460, 284, 60, '#1b0a26', { opacity: 0.4, filter: blur(12) }),
    group(body(18), box(70, 156, 460, 288, 58, linear([0, 0, 1, 1], light(shell, 0.2), shell))),
    box(180, 186, 240, 200, 18, dark(shell, 0.6)),
    box(196, 202, 208, 168, 8, down(light(screen, 0.3), screen)),
    inside(
      'M196 202 H404 V370 H196 Z',
      path('M196 330 Q240 290 280 326 T360 318 T430 330 V380 H196 Z', dark(screen, 0.45)),
      oval(360, 240, 18, 18, '#fff3b0'),
      box(250, 286, 26, 30, 5, '#e2604a'),
      box(254, 270, 18, 18, 6, '#ffe2c4'),
      times(3, (i) => box(300 + i * 26, 262 - i * 12, 18, 8, 3, dark(screen, 0.55))),
      path('M196 202 H330 L240 370 H196 Z', '#ffffff', { opacity: 0.2 }),
    ),
    group(body(5), path('M114 262 h18 v-18 h22 v18 h18 v22 h-18 v18 h-22 v-18 h-18 Z', dark(shell, 0.55))),
    ball(478, 246, 17, keys) + ball(450, 288, 17, keys),
    times(4, (i) => line(`M${440 + i * 13} 382 l12 -22`, dark(shell, 0.5), 5)),
    box(250, 402, 40, 12, 6, dark(shell, 0.4)) + box(310, 402, 40, 12, 6, dark(shell, 0.4)),
  );

export const record = ({ sleeve = '#e2694f', sun = '#f6cf7a', label = '#3f7f93' }) =>
  group(
    { transform: 'rotate(-6 300 300)' },
    oval(386, 318, 186, 186, '#1b0a26', { opacity: 0.35, filter: blur(12) }),
    oval(376, 300, 186, 186, linear([0, 0, 1, 1], '#3a3540', '#131017')),
    times(9, (i) =>
      oval(376, 300, 176 - i * 12, undefined, 'none', { stroke: '#ffffff', strokeWidth: 1, opacity: 0.13 }),
    ),
    path('M376 300 L480 146 A186 186 0 0 1 540 212 Z M376 300 L260 446 A186 186 0 0 1 216 396 Z', '#ffffff', {
      opacity: 0.12,
    }),
    oval(376, 300, 62, 62, label) + oval(376, 300, 7, 7, '#f4efe6'),
    box(58, 126, 372, 372, 8, '#1b0a26', { opacity: 0.4, filter: blur(11) }),
    box(46, 112, 372, 372, 6, linear([0, 0, 1, 1], light(sleeve, 0.15), sleeve)),
    inside(
      'M46 112 H418 V484 H46 Z',
      oval(232, 300, 104, 104, sun),
      times(5, (i) => box(46, 318 + i * 26, 372, 8 + i * 3, 0, sleeve)),
      path('M46 440 L130 372 L190 420 L280 340 L418 452 V484 H46 Z', label),
      path('M46 112 H250 L46 420 Z', '#ffffff', { opacity: 0.1 }),
    ),
    line('M414 114 V482', across('#000000', '#ffffff'), 3, { opacity: 0.15 }),
  );
