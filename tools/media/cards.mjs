import {
  blur,
  box,
  dark,
  down,
  group,
  inside,
  light,
  line,
  linear,
  oval,
  path,
  radial,
  random,
  times,
  turn,
  volume,
} from './pen.mjs';

const foil = (opacity = 0.5) =>
  linear(
    [0, 0, 1, 1],
    [0, '#ff9ad5', opacity],
    [0.2, '#ffe08a', opacity],
    [0.4, '#9affc8', opacity],
    [0.6, '#8fd3ff', opacity],
    [0.8, '#c9a2ff', opacity],
    [1, '#ffb0c8', opacity],
  );
const stars = (count, x, y, w, h) =>
  times(count, () =>
    oval(x + random(0, w), y + random(0, h), random(1, 3.4), undefined, '#ffffff', {
      opacity: random(0.4, 1).toFixed(2),
    }),
  );

/** Little scenes for the window of a card, 220 by 190. */
const scenes = {
  drake: (colour) =>
    group(
      { transform: 'translate(-12 8) scale(0.96)' },
      path(
        'M58 176 C40 130 70 92 112 90 C120 60 146 42 176 52 L204 60 L184 74 C190 96 176 112 158 116 C176 134 170 164 140 176 Z',
        linear([0, 0, 1, 1], light(colour, 0.3), colour),
      ),
      path('M104 98 C66 84 46 46 18 44 C40 66 34 92 50 112 C68 104 84 108 100 118 Z', dark(colour, 0.25)),
      path('M132 60 l-14 -22 l24 12 Z M152 50 l-4 -26 l18 20 Z', light(colour, 0.6)),
      path('M106 174 C96 146 112 126 136 124 C148 140 144 164 128 176 Z', light(colour, 0.62)),
      oval(166, 68, 5, 6, '#1b0a26'),
      oval(168, 66, 1.8, 1.8, '#ffffff'),
      line('M186 80 C194 82 200 76 203 68', dark(colour, 0.5), 2.5),
      path('M206 74 C228 62 234 84 220 96 C226 84 214 84 206 80 Z', '#ffd166'),
    ),
  fox: (colour) =>
    path(
      'M40 176 C24 120 60 110 70 140 C80 110 110 96 140 108 L134 60 L162 84 L196 58 L194 108 C206 130 184 150 166 150 C166 164 160 172 150 176 Z',
      linear([0, 0, 1, 1], light(colour, 0.25), colour),
    ) +
    path(
      'M40 176 C30 146 44 128 58 136 C54 150 58 166 66 176 Z M150 132 C160 148 184 144 190 122 C176 124 164 126 150 132 Z',
      '#fff6ea',
    ) +
    oval(154, 110, 5, 6, '#1b0a26') +
    oval(182, 108, 5, 6, '#1b0a26') +
    oval(172, 128, 5, 4, '#1b0a26'),
  wave: (colour) =>
    path(
      'M0 190 C20 90 90 60 132 92 C106 88 98 112 118 124 C150 140 190 110 220 140 V190 Z',
      linear([0, 0, 0, 1], light(colour, 0.55), colour),
    ) +
    path('M0 190 C40 130 110 150 220 166 V190 Z', dark(colour, 0.3)) +
    oval(166, 48, 22, 22, '#fff1c9'),
  golem: (colour) =>
    box(64, 66, 96, 84, 22, linear([0, 0, 1, 1], light(colour, 0.4), colour)) +
    box(30, 92, 34, 70, 15, dark(colour, 0.15)) +
    box(160, 92, 34, 70, 15, dark(colour, 0.15)) +
    box(76, 146, 30, 40, 9, dark(colour, 0.25)) +
    box(118, 146, 30, 40, 9, dark(colour, 0.25)) +
    oval(94, 100, 9, 9, '#fff3b0') +
    oval(130, 100, 9, 9, '#fff3b0') +
    path('M84 66 q8 -34 30 -30 q-6 14 0 30 Z M114 66 q2 -22 24 -22 q-10 10 -8 22 Z', '#6aa84f'),
};

/** The face of a card, 260 by 364, with its corner at 0, 0. */
const face = ({ scene, frame, sky, beast, holo }) => {
  const art = 'M20 46 H240 V236 H20 Z';
  return (
    box(0, 0, 260, 364, 16, linear([0, 0, 1, 1], light(frame, 0.35), frame, dark(frame, 0.2))) +
    box(10, 10, 240, 344, 10, light(frame, 0.7)) +
    path(art, down(dark(sky, 0.35), sky, light(sky, 0.5))) +
    inside(
      art,
      stars(26, 20, 46, 220, 110),
      oval(130, 226, 170, 50, light(sky, 0.4), { opacity: 0.7 }),
      group({ transform: 'translate(20 46)' }, scenes[scene](beast)),
    ) +
    box(20, 20, 120, 14, 7, dark(frame, 0.35)) +
    oval(230, 27, 9, 9, beast) +
    oval(208, 27, 9, 9, light(beast, 0.4)) +
    times(4, (i) =>
      box(24, 254 + i * 19, [200, 212, 176, 120][i], 8, 4, dark(frame, 0.3), { opacity: 0.5 }),
    ) +
    box(196, 326, 44, 16, 8, dark(frame, 0.35)) +
    (holo
      ? box(0, 0, 260, 364, 16, foil(0.22)) +
        path('M0 250 L200 0 H260 V20 L0 330 Z', '#ffffff', { opacity: 0.2 })
      : '')
  );
};
const shadow = (w, h, x = 10, y = 16) => box(x, y, w, h, 16, '#1b0a26', { opacity: 0.42, filter: blur(10) });

export const card = ({
  scene = 'drake',
  frame = '#d9a441',
  sky = '#3d4f9f',
  beast = '#d9513c',
  holo = true,
  second = 'wave',
}) =>
  turn(
    9,
    300,
    300,
    group(
      { transform: 'translate(236 92) rotate(10)' },
      shadow(260, 364),
      face({ scene: second, frame: dark(frame, 0.1), sky: light(sky, 0.2), beast: light(beast, 0.3) }),
    ),
  ) +
  group(
    { transform: 'translate(126 96) rotate(-9) scale(1.14)' },
    shadow(260, 364),
    face({ scene, frame, sky, beast, holo }),
  );

/** A graded card in its clear case. */
export const slab = ({ label = '#c2413b', ...art }) =>
  group(
    { transform: 'translate(150 36) rotate(3)' },
    box(12, 20, 300, 510, 20, '#1b0a26', { opacity: 0.42, filter: blur(12) }),
    box(0, 0, 300, 510, 20, linear([0, 0, 1, 1], '#ffffff', '#e3ebf3', '#c4d0de')),
    box(16, 16, 268, 84, 8, '#ffffff'),
    box(16, 16, 268, 20, 8, label),
    times(2, (i) => box(30, 50 + i * 18, 130 - i * 40, 9, 4, '#27324a', { opacity: 0.75 })),
    path('M232 46 l8 16 l18 2 l-13 12 l4 18 l-17 -9 l-16 9 l4 -18 l-13 -12 l17 -2 Z', '#e0a93f'),
    group(
      { transform: 'translate(20 124)' },
      face({ holo: true, frame: '#3a4a73', sky: '#7b4fa3', beast: '#f2a541', scene: 'fox', ...art }),
    ),
    path('M0 430 L250 0 H300 V60 L40 510 H0 Z', '#ffffff', { opacity: 0.17 }),
    box(2, 2, 296, 506, 19, 'none', { stroke: '#ffffff', strokeWidth: 4, opacity: 0.8 }),
  );

export const pack = ({ wrap = '#2f6fb0', glow = '#ffcf5c', beast = '#f06a4d', scene = 'drake' }) => {
  const one = (x, angle, colour) =>
    group(
      { transform: `translate(${x} 74) rotate(${angle})` },
      box(12, 18, 240, 430, 6, '#1b0a26', { opacity: 0.42, filter: blur(10) }),
      group(
        { filter: volume({ depth: 16, shade: 0.42, shine: 0.5 }) },
        box(0, 0, 240, 430, 5, linear([0, 0, 1, 1], light(colour, 0.25), colour, dark(colour, 0.35))),
      ),
      oval(120, 220, 116, 120, radial([0.5, 0.5, 0.5], [0, glow, 0.95], [1, glow, 0])),
      group({ transform: 'translate(6 116) scale(1.04)' }, scenes[scene](beast)),
      path('M34 66 H206 L196 104 H44 Z', light(glow, 0.2)) + box(62, 80, 116, 10, 5, dark(colour, 0.3)),
      box(60, 352, 120, 24, 12, dark(colour, 0.35)),
      [0, 404].map((y) =>
        group(
          { opacity: 0.55 },
          box(0, y, 240, 26, 3, light(colour, 0.35)),
          times(24, (i) => line(`M${5 + i * 10} ${y + 2} v22`, dark(colour, 0.3), 2)),
        ),
      ),
      path('M22 30 C60 150 20 260 60 400 H92 C50 260 96 140 60 30 Z', '#ffffff', {
        opacity: 0.2,
        filter: blur(3),
      }),
    );
  return one(270, 12, dark(wrap, 0.16)) + one(116, -7, wrap);
};
