import {
  blur,
  box,
  clip,
  dark,
  group,
  inside,
  light,
  line,
  linear,
  oval,
  path,
  radial,
  times,
  volume,
} from './pen.mjs';

const solid = (depth, shade = 0.3, shine = 0.25) => ({ filter: volume({ depth, shade, shine }) });
const both = (draw) => draw(-1) + draw(1);

const HEAD =
  'M126 156 C124 104 158 78 200 78 C242 78 276 104 274 156 C274 206 246 256 200 256 C154 256 126 206 126 156 Z';
const curls = (points, colour) =>
  points.map(([x, y, r], i) => oval(x, y, r, r, i % 2 ? colour : light(colour, 0.06))).join('');
const arc = (count, cx, cy, rx, ry, from, to, r) =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((from + ((to - from) * i) / (count - 1)) * Math.PI) / 180;
    return [cx + Math.cos(angle) * rx, cy + Math.sin(angle) * ry, r];
  });

/** Each style has two drawings: the hair behind the head, and the hair over the forehead. */
const hairs = {
  bald: () => ['', ''],
  crop: (c) => [
    '',
    path(
      'M122 164 C112 96 150 62 204 62 C258 62 290 98 278 164 C272 150 268 138 262 128 C232 132 176 130 146 118 C134 132 128 146 122 164 Z',
      c,
    ),
  ],
  quiff: (c) => [
    '',
    path(
      'M122 160 C112 112 126 74 168 66 C196 38 262 44 276 84 C290 108 284 140 278 162 C272 146 266 134 258 126 C226 126 176 122 158 104 C146 120 130 136 122 160 Z',
      c,
    ),
  ],
  bob: (c) => [
    path('M106 246 C84 120 130 52 200 52 C270 52 316 120 294 246 C272 262 128 262 106 246 Z', c),
    path(
      'M118 196 C108 108 148 66 200 66 C252 66 292 108 282 196 C276 158 262 130 226 108 C190 132 138 130 118 196 Z',
      c,
    ),
  ],
  fringe: (c) => [
    path('M100 268 C82 120 128 50 200 50 C272 50 318 120 300 268 C276 282 124 282 100 268 Z', c),
    path(
      'M116 190 C106 104 148 64 200 64 C252 64 294 104 284 190 C280 168 278 156 272 142 C232 150 168 150 128 142 C122 156 120 168 116 190 Z',
      c,
    ),
  ],
  long: (c) => [
    path('M92 360 C70 250 94 52 200 52 C306 52 330 250 308 360 C270 384 130 384 92 360 Z', c),
    path(
      'M116 206 C104 108 148 64 202 64 C256 64 296 108 284 206 C280 162 256 130 214 96 C196 132 136 136 116 206 Z',
      c,
    ),
  ],
  waves: (c) => [
    curls([...arc(9, 200, 220, 104, 130, 150, 390, 40)], c) +
      path('M104 220 C90 110 140 54 200 54 C260 54 310 110 296 220 Z', c),
    path(
      'M114 196 C104 106 150 64 196 64 C254 60 298 106 286 196 C278 150 250 126 180 100 C164 130 130 142 114 196 Z',
      c,
    ),
  ],
  bun: (c) => [
    oval(200, 44, 38, 34, c),
    path(
      'M120 170 C108 98 148 62 200 62 C252 62 292 98 280 170 C268 130 246 108 200 106 C154 108 132 130 120 170 Z',
      c,
    ),
  ],
  puffs: (c) => [
    curls([...arc(7, 108, 92, 24, 24, 0, 308, 24), ...arc(7, 292, 92, 24, 24, 0, 308, 24)], c),
    path(
      'M120 168 C110 98 148 64 200 64 C252 64 290 98 280 168 C268 128 242 112 200 112 C158 112 132 128 120 168 Z',
      c,
    ),
  ],
  afro: (c) => [
    curls([...arc(15, 200, 138, 92, 84, 150, 390, 38)], c) + oval(200, 130, 104, 90, c),
    curls(arc(9, 200, 152, 74, 62, 190, 350, 20), c),
  ],
  curly: (c) => [
    '',
    curls([...arc(11, 200, 142, 78, 66, 172, 368, 24), ...arc(6, 200, 118, 46, 34, 190, 350, 22)], c),
  ],
  ponytail: (c) => [
    path('M262 84 C330 70 346 160 316 262 C312 200 300 150 258 132 Z', c),
    path(
      'M120 168 C108 98 148 62 200 62 C254 62 292 98 280 168 C270 136 240 112 176 104 C152 116 132 136 120 168 Z',
      c,
    ),
  ],
  braids: (c) => [
    both((s) =>
      times(7, (i) =>
        oval(200 + s * (92 + i * 1.5), 196 + i * 24, 17 - i * 0.7, 15, i % 2 ? c : light(c, 0.08)),
      ),
    ),
    path(
      'M118 190 C106 100 148 62 200 62 C252 62 294 100 282 190 C274 140 252 116 200 82 C148 116 126 140 118 190 Z',
      c,
    ),
  ],
};

const wraps = {
  scarf: (c) => [
    path('M92 330 C64 210 96 46 200 46 C304 46 336 210 308 330 C270 372 130 372 92 330 Z', c),
    path(
      'M108 200 C96 100 144 56 200 56 C256 56 304 100 292 200 C288 262 240 300 200 300 C160 300 112 262 108 200 Z M134 172 C134 232 166 258 200 258 C234 258 266 232 266 172 C266 124 236 104 200 104 C164 104 134 124 134 172 Z',
      c,
    ),
  ],
  cap: (c) => [
    '',
    path('M116 146 C108 84 150 54 200 54 C250 54 292 84 284 146 Z', c) +
      path(
        'M112 140 C160 118 250 118 320 150 C322 166 300 166 282 158 C230 142 160 144 116 158 Z',
        dark(c, 0.2),
      ),
  ],
  beanie: (c) => [
    '',
    path('M118 142 C112 70 156 36 200 36 C244 36 288 70 282 142 Z', c) +
      box(108, 118, 184, 36, 16, dark(c, 0.12)) +
      times(13, (i) => line(`M${120 + i * 13.4} 124 v24`, dark(c, 0.4), 3, { opacity: 0.4 })),
  ],
};

const tops = {
  crew: (c, skin) =>
    path('M150 286 C170 316 230 316 250 286 L262 290 C236 334 164 334 138 290 Z', dark(c, 0.15)) +
    oval(200, 284, 44, 22, skin),
  vee: (c, skin) =>
    path('M152 278 L200 352 L248 278 Z', skin) + line('M148 280 L200 358 L252 280', dark(c, 0.2), 9),
  collar: (c, skin) =>
    path('M160 276 L200 340 L240 276 Z', skin) +
    path('M148 272 L200 342 L166 372 L124 296 Z M252 272 L200 342 L234 372 L276 296 Z', light(c, 0.3)),
  apron: (_c, skin) =>
    oval(200, 284, 44, 22, skin) +
    path('M140 340 H260 L296 900 H104 Z', '#3d4a5c') +
    line('M146 344 L154 286 M254 344 L246 286', '#3d4a5c', 11),
  turtle: (c) =>
    box(154, 244, 92, 56, 20, light(c, 0.08)) +
    line('M160 262 Q200 274 240 262', dark(c, 0.3), 3, { opacity: 0.5 }),
};

const mouths = {
  smile: (lip) => line('M172 214 Q200 236 228 214', lip, 6),
  laugh: (lip) =>
    path('M168 208 Q200 216 232 208 Q228 244 200 244 Q172 244 168 208 Z', '#5b1f2b') +
    path('M172 210 Q200 217 228 210 L226 220 Q200 225 174 220 Z', '#ffffff') +
    oval(200, 238, 15, 6, lip),
  calm: (lip) => line('M180 218 Q202 228 222 214', lip, 6),
};

/** `talk`, from 0 to 1, opens the mouth; `blink` closes the eyes. */
const faceOf = ({ skin, hair, mouth, glasses, beard, lashes, talk, blink }) => {
  const brow = dark(hair === '#e9e4dc' ? '#a9a29a' : hair, 0.2);
  const lip = dark(skin, 0.5);
  const jaw =
    'M128 178 C140 206 160 196 200 198 C240 196 260 206 272 178 C272 232 240 266 200 266 C160 266 128 232 128 178 Z';
  return [
    both((s) => oval(200 + s * 46, 200, 20, 13, '#ff6b6b', { opacity: 0.26, filter: blur(6) })),
    beard
      ? group(solid(7), path(jaw, hair)) +
        path('M170 204 Q200 196 230 204 Q226 216 200 214 Q174 216 170 204 Z', dark(hair, 0.15))
      : '',
    talk === undefined
      ? mouths[mouth](beard ? '#d98a7c' : lip)
      : path(
          `M176 214 Q200 208 224 214 Q222 ${222 + talk * 24} 200 ${222 + talk * 26} Q178 ${222 + talk * 24} 176 214 Z`,
          '#5b1f2b',
        ) + path('M180 214 Q200 210 220 214 L218 219 Q200 222 182 219 Z', '#ffffff'),
    both((s) =>
      blink
        ? line(`M${200 + s * 32 - 9} 168 q9 7 18 0`, '#241528', 5)
        : oval(200 + s * 32, 166, 8, 10, '#241528') + oval(200 + s * 32 - 3, 162, 3, 3, '#ffffff'),
    ),
    lashes && !blink
      ? both((s) => line(`M${200 + s * 38} 158 l${s * 8} -6 M${200 + s * 40} 163 l${s * 9} -3`, '#241528', 3))
      : '',
    both((s) => line(`M${200 + s * 19} 144 Q${200 + s * 34} 134 ${200 + s * 47} 144`, brow, 6)),
    line('M200 172 Q190 192 202 194', dark(skin, 0.35), 4, { opacity: 0.7 }),
    glasses
      ? both((s) =>
          box(200 + s * 33 - 25, 146, 50, 42, glasses === 'round' ? 21 : 12, 'none', {
            stroke: '#2c2633',
            strokeWidth: 5,
          }),
        ) + line('M192 162 Q200 156 208 162 M126 160 L142 164 M274 160 L258 164', '#2c2633', 5)
      : '',
  ].join('');
};

/** Draws a person from the chest up, for a picture of 400 by 400. The head is around 200, 168. */
export const person = ({
  skin = '#e8b48f',
  hair = '#4a2d20',
  style = 'crop',
  wrap,
  wrapColour = '#c9647a',
  top = 'crew',
  colour = '#5f8fa8',
  mouth = 'smile',
  earrings,
  ...face
}) => {
  const [back, front] = (wraps[wrap] ?? hairs[style])(wrap ? wrapColour : hair);
  const shoulders = 'M14 900 C14 350 70 306 152 288 C170 300 230 300 248 288 C330 306 386 350 386 900 Z';
  return [
    group(solid(14), back),
    group(solid(18, 0.32), path(shoulders, linear([0, 0, 1, 1], light(colour, 0.12), colour))),
    path('M164 226 H236 V284 C236 310 164 310 164 284 Z', dark(skin, 0.16)),
    tops[top](colour, dark(skin, 0.08)),
    inside(
      'M164 226 H236 V292 H164 Z',
      oval(200, 256, 62, 22, dark(skin, 0.7), { opacity: 0.4, filter: blur(7) }),
    ),
    wrap === 'scarf' ? '' : both((s) => group(solid(5), oval(200 + s * 76, 172, 15, 20, skin))),
    group(solid(14, 0.28, 0.3), path(HEAD, radial([0.4, 0.35, 0.8], light(skin, 0.1), skin))),
    inside(HEAD, oval(200, 92, 92, 44, dark(skin, 0.5), { opacity: 0.28, filter: blur(10) })),
    faceOf({ skin, hair, mouth, ...face }),
    group({ fillRule: 'evenodd', ...solid(9, 0.32, 0.3) }, front),
    earrings
      ? both((s) => oval(200 + s * 80, 200, 7, 7, earrings) + oval(200 + s * 80, 218, 9, 12, earrings))
      : '',
  ].join('');
};

export const portrait = (colour, looks) =>
  box(0, 0, 400, 400, 0, linear([0, 0, 1, 1], light(colour, 0.3), colour)) +
  oval(200, 190, 160, 160, light(colour, 0.4), { opacity: 0.5 }) +
  group(
    { clipPath: clip('M0 0 H400 V400 H0 Z') },
    oval(214, 330, 190, 120, dark(colour, 0.5), { opacity: 0.25, filter: blur(18) }),
    group({ transform: 'translate(200 400) scale(1.08) translate(-200 -392)' }, person(looks)),
  );
