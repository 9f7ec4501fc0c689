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
  pattern,
  times,
  volume,
} from './pen.mjs';

const cloth = (d, fill, depth = 20) =>
  group({ filter: volume({ depth, shade: 0.4, shine: 0.32 }) }, path(d, fill));
/** The shadow on the wall behind clothes that hang there. */
const behind = (d) => path(d, '#1b0a26', { opacity: 0.3, filter: blur(13), transform: 'translate(14 18)' });
const folds = (colour, ...lines) =>
  group({ opacity: 0.34, filter: blur(6) }, ...lines.map((d) => line(d, dark(colour, 0.6), 13)));
const hanger = () =>
  line('M300 92 C300 66 326 72 322 50 C318 30 288 34 290 54', '#8d94a3', 6) +
  line('M206 132 L300 92 L394 132', '#c59a6a', 13);

const SLEEVES =
  'M226 112 C190 122 160 132 140 152 C112 200 84 310 70 404 L132 424 L170 282 L168 516 H432 L430 282 L468 424 L530 404 C516 310 488 200 460 152 C440 132 410 122 374 112 C350 136 250 136 226 112 Z';

export const jacket = ({ denim = '#4d76a3', lining = '#f1dcc0', button = '#e0b25a' }) => {
  const twill = pattern(6, 6, line('M0 6 L6 0', light(denim, 0.6), 1, { opacity: 0.35 }));
  const pocket = (x) =>
    cloth(`M${x} 246 h78 v62 l-39 18 l-39 -18 Z`, light(denim, 0.06), 6) +
    cloth(`M${x - 3} 238 h84 v26 l-42 14 l-42 -14 Z`, denim, 5) +
    oval(x + 39, 262, 6, 6, button);
  return (
    hanger() +
    behind(SLEEVES) +
    path('M240 104 H360 L330 190 H270 Z', dark(lining, 0.25)) +
    cloth(SLEEVES, linear([0, 0, 1, 1], light(denim, 0.12), denim)) +
    path(SLEEVES, twill) +
    inside(
      SLEEVES,
      folds(
        denim,
        'M176 200 C168 300 176 400 172 520',
        'M424 200 C432 300 424 400 428 520',
        'M120 260 L104 380',
        'M480 260 L496 380',
      ),
      box(160, 486, 280, 40, 0, dark(denim, 0.18)),
    ) +
    line('M300 150 V514', dark(denim, 0.5), 5) +
    line('M286 170 V512 M314 170 V512', button, 2, { strokeDasharray: '7 5', opacity: 0.85 }) +
    pocket(188) +
    pocket(334) +
    times(5, (i) => oval(300, 210 + i * 66, 8, 8, button) + oval(298, 208 + i * 66, 3, 3, '#fff6dc')) +
    cloth('M226 110 C240 98 262 96 272 98 L300 158 L250 196 C232 170 224 140 226 110 Z', lining, 8) +
    cloth('M374 110 C360 98 338 96 328 98 L300 158 L350 196 C368 170 376 140 374 110 Z', lining, 8)
  );
};

export const hoodie = ({ fleece = '#e0a03c', cord = '#fff6e6', print = 'sun' }) => {
  const pocket = 'M214 392 L244 356 H356 L386 392 V470 H214 Z';
  const prints = {
    sun:
      oval(300, 268, 32, 32, cord) +
      times(8, (i) => group({ transform: `rotate(${i * 45} 300 268)` }, box(296, 212, 8, 17, 4, cord))),
    hills: path('M236 304 L278 236 L306 276 L326 250 L364 304 Z', cord) + oval(344, 232, 12, 12, cord),
  }[print];
  return (
    hanger() +
    behind(SLEEVES) +
    cloth(SLEEVES, linear([0, 0, 1, 1], light(fleece, 0.1), fleece), 24) +
    inside(
      SLEEVES,
      folds(
        fleece,
        'M174 210 C168 300 182 400 176 520',
        'M426 210 C432 300 418 400 424 520',
        'M126 250 L100 390',
        'M474 250 L500 390',
        'M230 480 Q300 500 370 480',
      ),
      box(160, 482, 280, 40, 0, dark(fleece, 0.14)),
      times(24, (i) => line(`M${172 + i * 11} 484 V520`, dark(fleece, 0.4), 2, { opacity: 0.3 })),
    ) +
    prints +
    cloth(pocket, light(fleece, 0.04), 8) +
    cloth(
      'M212 118 C214 74 262 62 300 62 C338 62 386 74 388 118 C382 158 342 190 300 192 C258 190 218 158 212 118 Z',
      light(fleece, 0.05),
      16,
    ) +
    path(
      'M246 116 C250 92 350 92 354 116 C352 150 320 176 300 178 C280 176 248 150 246 116 Z',
      dark(fleece, 0.5),
    ) +
    line('M270 176 C268 200 272 220 268 242 M330 176 C332 196 328 210 332 232', cord, 6)
  );
};

export const tee = ({ cotton = '#f4ede2', ink = '#d9593f' }) => {
  const body =
    'M232 108 C200 114 166 126 142 140 L78 244 L142 286 L176 246 L172 512 H428 L424 246 L458 286 L522 244 L458 140 C434 126 400 114 368 108 C350 146 250 146 232 108 Z';
  return (
    hanger() +
    behind(body) +
    path('M238 106 H362 L340 140 H260 Z', dark(cotton, 0.3)) +
    cloth(body, cotton) +
    inside(
      body,
      folds(
        cotton,
        'M186 260 C190 340 180 420 190 510',
        'M414 260 C410 340 420 420 410 510',
        'M240 470 Q300 450 350 500',
      ),
    ) +
    line('M232 110 C250 150 350 150 368 110', dark(cotton, 0.16), 11) +
    times(4, (i) =>
      path(
        `M${216} ${252 + i * 34} q42 -34 84 0 t84 0 v15 q-42 34 -84 0 t-84 0 Z`,
        [ink, light(ink, 0.35), '#f2c14e', '#3f7f93'][i],
      ),
    )
  );
};

export const beanie = ({ wool = '#c9513c', pompom = '#f5ead9' }) => {
  const dome = 'M146 372 C140 226 206 168 300 168 C394 168 460 226 454 372 Z';
  return (
    oval(320, 488, 170, 20, '#1b0a26', { opacity: 0.4, filter: blur(12) }) +
    group(
      { filter: volume({ depth: 14, shade: 0.35 }) },
      times(26, (i) =>
        oval(
          300 + Math.cos(i * 2.4) * (i * 1.9),
          128 + Math.sin(i * 2.4) * (i * 1.8),
          17,
          17,
          i % 3 ? pompom : dark(pompom, 0.08),
        ),
      ),
    ) +
    cloth(dome, wool, 28) +
    group(
      { clipPath: clip(dome) },
      times(13, (i) =>
        line(
          `M${140 + i * 27} 380 C${152 + i * 25} 280 ${214 + i * 14} 200 ${270 + i * 5} 166`,
          dark(wool, 0.45),
          5,
          { opacity: 0.35 },
        ),
      ),
    ) +
    group({ filter: volume({ depth: 16, shade: 0.4 }) }, box(128, 362, 344, 116, 34, light(wool, 0.06))) +
    times(22, (i) => line(`M${146 + i * 14.7} 376 V464`, dark(wool, 0.45), 5, { opacity: 0.36 })) +
    box(352, 394, 54, 42, 5, pompom)
  );
};
