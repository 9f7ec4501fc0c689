import { ball } from './forms.mjs';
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
  random,
  times,
  volume,
} from './pen.mjs';

const plushy = (depth = 22) => ({ filter: volume({ depth, shade: 0.42, shine: 0.42 }) });
const eyes = (cx, cy, apart, size = 11) =>
  [-1, 1]
    .map(
      (side) =>
        oval(cx + side * apart, cy, size, size * 1.1, '#231428') +
        oval(cx + side * apart - size * 0.3, cy - size * 0.4, size * 0.34, undefined, '#ffffff'),
    )
    .join('');
const blush = (cx, cy, apart) =>
  [-1, 1]
    .map((side) => oval(cx + side * apart, cy, 17, 11, '#ff8f8f', { opacity: 0.5, filter: blur(4) }))
    .join('');
/** Short hairs all over an oval, so that it looks like fabric. */
const pile = (cx, cy, rx, ry, colour, count = 150) =>
  times(count, () => {
    const [angle, reach] = [random(0, 6.283), Math.sqrt(random(0, 0.94))];
    const [x, y] = [cx + Math.cos(angle) * rx * reach, cy + Math.sin(angle) * ry * reach];
    return line(
      `M${x.toFixed(1)} ${y.toFixed(1)} l${random(-3, 3).toFixed(1)} ${random(3, 8).toFixed(1)}`,
      colour,
      1.6,
      { opacity: 0.28 },
    );
  });

const ears = {
  bear: (fur, inner) =>
    [-1, 1]
      .map(
        (s) =>
          group(plushy(12), oval(300 + s * 96, 142, 42, 42, fur)) + oval(300 + s * 96, 146, 23, 23, inner),
      )
      .join(''),
  bunny: (fur, inner) =>
    [-1, 1]
      .map((s) =>
        group(
          { transform: `rotate(${s * 13} ${300 + s * 50} 160)` },
          group(plushy(14), oval(300 + s * 50, 82, 33, 88, fur)),
          oval(300 + s * 50, 90, 16, 62, inner),
        ),
      )
      .join(''),
  cat: (fur, inner) =>
    [-1, 1]
      .map(
        (s) =>
          group(
            plushy(12),
            path(
              `M${300 + s * 126} 196 L${300 + s * 112} 92 Q${300 + s * 108} 78 ${300 + s * 92} 88 L${300 + s * 30} 134 Z`,
              fur,
            ),
          ) + path(`M${300 + s * 112} 170 L${300 + s * 104} 112 L${300 + s * 60} 140 Z`, inner),
      )
      .join(''),
  frog: (fur) =>
    [-1, 1]
      .map(
        (s) =>
          group(plushy(12), oval(300 + s * 66, 126, 42, 42, fur)) +
          oval(300 + s * 66, 124, 27, 27, '#ffffff') +
          oval(300 + s * 66, 128, 15, 17, '#231428') +
          oval(300 + s * 66 - 5, 121, 5, 5, '#ffffff'),
      )
      .join(''),
};

export const plush = ({ animal = 'bear', fur = '#b9794a', belly = '#f1dcc0', bow = '#d9513c' }) => {
  const frog = animal === 'frog';
  return (
    ground(300, 486, 170) +
    [-1, 1]
      .map((s) =>
        group(
          plushy(16),
          group(
            { transform: `rotate(${s * -24} ${300 + s * 118} 352)` },
            oval(300 + s * 118, 356, 36, 72, fur),
          ),
        ),
      )
      .join('') +
    group(plushy(26), oval(300, 384, 124, 108, fur)) +
    oval(300, 398, 78, 76, belly, { opacity: 0.95 }) +
    pile(300, 384, 116, 100, dark(fur, 0.35)) +
    [-1, 1]
      .map(
        (s) =>
          group(plushy(18), oval(300 + s * 98, 448, 60, 44, fur)) +
          oval(300 + s * 100, 452, 31, 26, belly) +
          oval(300 + s * 100, 458, 13, 10, light(bow, 0.4), { opacity: 0.8 }),
      )
      .join('') +
    ears[animal](fur, light(bow, 0.45)) +
    group(plushy(28), oval(300, 218, 138, 112, fur)) +
    pile(300, 214, 128, 100, dark(fur, 0.35), 170) +
    (frog
      ? line('M226 236 C256 272 344 272 374 236', dark(fur, 0.6), 6) + blush(300, 240, 96)
      : group(plushy(10), oval(300, 250, 52, 38, belly)) +
        eyes(300, 208, 58) +
        blush(300, 244, 88) +
        path('M284 232 Q300 224 316 232 Q314 248 300 250 Q286 248 284 232 Z', '#3a2030') +
        line('M300 250 V262 M300 262 Q288 274 278 266 M300 262 Q312 274 322 266', '#3a2030', 4)) +
    group(
      plushy(9),
      path(
        'M300 330 C270 300 236 304 236 330 C236 356 270 360 300 330 C330 300 364 304 364 330 C364 356 330 360 300 330 Z',
        bow,
      ),
    ) +
    ball(300, 330, 14, dark(bow, 0.1))
  );
};

/** Wooden rings on a peg. */
export const stacker = ({ colours = ['#e2604a', '#f0a04b', '#f2cf63', '#74b49b', '#4f86b0'] }) =>
  ground(300, 486, 156) +
  group(plushy(10), path('M150 462 H450 V474 Q450 486 436 486 H164 Q150 486 150 474 Z', '#d9b285')) +
  colours
    .map((colour, i) =>
      group(
        { filter: volume({ depth: 15, shade: 0.4, shine: 0.5 }) },
        box(176 + (4 - i) * -4 + i * 14, 404 - i * 58, 248 + (4 - i) * 8 - i * 28, 60, 30, colour),
      ),
    )
    .join('') +
  ball(300, 134, 42, '#e7c79b');

export const robot = ({ shell = '#6fb3c9', trim = '#f2b84b', screen = '#1f2b44' }) =>
  ground(300, 486, 140) +
  line('M300 130 V86', dark(shell, 0.4), 7) +
  ball(300, 76, 16, '#e2604a') +
  [-1, 1]
    .map(
      (s) =>
        group(plushy(8), box(300 + s * 62 - 30, 424, 60, 62, 16, dark(shell, 0.25))) +
        group(plushy(9), box(300 + s * 142 - 21, 296, 42, 112, 21, trim)) +
        ball(300 + s * 142, 416, 24, light(shell, 0.2)),
    )
    .join('') +
  group(plushy(18), box(184, 284, 232, 152, 30, linear([0, 0, 1, 1], light(shell, 0.2), shell))) +
  group(plushy(18), box(170, 122, 260, 162, 44, linear([0, 0, 1, 1], light(shell, 0.25), shell))) +
  box(196, 150, 208, 106, 30, down(screen, light(screen, 0.14))) +
  [-1, 1]
    .map((s) => oval(300 + s * 48, 196, 20, 22, '#8ff0e0') + oval(300 + s * 48 - 6, 188, 6, 6, '#ffffff'))
    .join('') +
  line('M274 228 Q300 246 326 228', '#8ff0e0', 7) +
  box(210, 156, 120, 14, 7, '#ffffff', { opacity: 0.18 }) +
  box(226, 316, 88, 60, 12, dark(shell, 0.3)) +
  times(3, (i) => ball(246 + i * 24, 346, 9, ['#e2604a', '#f2cf63', '#74b49b'][i])) +
  oval(362, 346, 27, 27, across('#ffffff', '#cfdbe2')) +
  line('M362 346 L376 330', '#e2604a', 5);

export const train = ({ engine = '#d9513c', cab = '#3f7f93', wheel = '#f0b34b' }) => {
  const wheelAt = (x, r) =>
    ball(x, 484 - r, r, wheel) +
    oval(x, 484 - r, r * 0.5, r * 0.5, light(wheel, 0.55)) +
    oval(x, 484 - r, r * 0.18, undefined, dark(wheel, 0.5));
  return (
    ground(300, 486, 200) +
    [0, 1, 2]
      .map((i) =>
        oval(196 + i * -44, 132 - i * 34, 26 + i * 8, 22 + i * 7, '#ffffff', {
          opacity: 0.75 - i * 0.16,
          filter: blur(4),
        }),
      )
      .join('') +
    group(plushy(9), path('M176 230 L166 156 H236 L226 230 Z', dark(engine, 0.25))) +
    group(plushy(20), box(106, 228, 262, 144, 60, linear([0, 0, 0, 1], light(engine, 0.2), engine))) +
    group(plushy(14), box(330, 150, 156, 222, 14, linear([0, 0, 0, 1], light(cab, 0.16), cab))) +
    group(plushy(8), path('M312 158 C340 122 476 122 504 158 Z', dark(cab, 0.3))) +
    box(362, 188, 92, 76, 12, down('#dff1f5', '#a9d3de')) +
    group(plushy(9), box(92, 362, 410, 36, 14, '#e2bb8a')) +
    oval(132, 298, 22, 34, light(engine, 0.5)) +
    line('M262 240 V360', light(wheel, 0.2), 10, { opacity: 0.9 }) +
    wheelAt(164, 46) +
    wheelAt(270, 46) +
    wheelAt(414, 60)
  );
};
