import { specks } from './forms.mjs';
import {
  blur,
  clip,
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
  times,
  volume,
} from './pen.mjs';

const TOE = 'L352 346 C386 366 424 356 462 364 C512 374 546 404 540 444 L88 444 Z';
const LOW = {
  body: `M86 440 C72 400 78 350 86 308 C90 284 106 276 124 284 C144 294 156 308 184 308 C210 308 224 294 238 272 C248 260 264 262 274 274 ${TOE}`,
  heel: 'M60 250 H128 C146 320 140 384 168 460 H60 Z',
  tongue: 'M222 290 C220 258 236 234 260 232 C280 232 290 248 298 274 L318 320 L250 330 Z',
  mouth: [182, 290, 56, 15],
};
const HIGH = {
  body: `M86 440 C74 400 84 350 98 300 C108 262 106 230 106 204 C108 186 122 182 138 186 C172 194 204 194 234 184 C250 180 260 188 264 202 C270 250 292 296 352 346 ${TOE}`,
  heel: 'M60 160 H150 C150 250 132 360 172 460 H60 Z',
  tongue: 'M222 204 C222 168 238 144 262 146 C282 148 288 172 290 198 L318 320 L250 330 Z',
  mouth: [186, 188, 58, 11],
};

/** A shoe from the side, its toe to the right. */
export const sneaker = ({
  upper = '#f3efe8',
  panel = '#2f6f8f',
  accent = '#f2a65a',
  sole = '#ffffff',
  high = false,
  runner = false,
}) => {
  const cut = high ? HIGH : LOW;
  const laces = high ? 7 : 5;
  const [mouthX, mouthY, mouthRx, mouthRy] = cut.mouth;
  const soleShape = runner
    ? 'M70 430 C60 456 62 486 96 488 C180 492 200 478 262 480 C330 484 420 490 480 484 C530 478 556 458 540 436 C500 446 440 432 360 436 C260 440 150 424 70 430 Z'
    : 'M76 432 C68 450 70 486 92 486 H500 C534 486 548 462 538 436 C500 446 440 440 360 440 C250 440 150 438 76 432 Z';
  const stitch = (d) => line(d, dark(upper, 0.45), 1.6, { strokeDasharray: '5 4', opacity: 0.55 });
  return (
    ground(308, 488, 230) +
    group({ filter: volume({ depth: 6, shade: 0.35 }) }, path(cut.tongue, dark(panel, 0.1))) +
    oval(mouthX, mouthY, mouthRx, mouthRy, dark(panel, 0.72)) +
    group(
      { filter: volume({ depth: 16, shade: 0.42, shine: 0.4 }) },
      path(cut.body, linear([0, 0, 0.3, 1], light(upper, 0.2), upper)),
    ) +
    inside(
      cut.body,
      group(
        { filter: volume({ depth: 4, shade: 0.3, shine: 0.35 }) },
        path(cut.heel, panel),
        path('M446 340 C428 384 432 420 452 460 H560 V340 Z', panel),
        path('M196 460 C206 400 252 352 330 340 C352 356 366 364 384 372 C330 388 300 420 296 460 Z', accent),
      ),
      specks(462, 384, 56, 34, dark(panel, 0.6), 18, 2),
      stitch('M150 300 C156 350 152 400 176 440'),
      stitch('M330 348 C258 362 216 404 206 440'),
      stitch('M438 356 C420 390 424 420 444 448'),
      path('M60 400 H560 V460 H60 Z', down([0, '#2b1338', 0], [1, '#2b1338', 0.34])),
    ) +
    times(laces, (i) => {
      const x = high ? 256 + i * i * 1.9 + i * 3 : 266 + i * 16;
      const y = high ? 202 + i * 20 : 276 + i * 14;
      return (
        line(`M${x - 16} ${y + 15} C${x} ${y + 2} ${x + 12} ${y + 2} ${x + 26} ${y + 7}`, '#2b1338', 9, {
          opacity: 0.28,
          filter: blur(2),
        }) +
        line(`M${x - 16} ${y + 11} C${x} ${y - 2} ${x + 12} ${y - 2} ${x + 26} ${y + 4}`, light(sole, 0.3), 8)
      );
    }) +
    group({ filter: volume({ depth: 7, shade: 0.28 }) }, path(soleShape, sole)) +
    group(
      { clipPath: clip(soleShape) },
      line('M70 464 C200 470 420 466 548 458', runner ? accent : dark(sole, 0.22), runner ? 9 : 3),
      times(30, (i) => line(`M${86 + i * 16} 478 v10`, dark(sole, 0.5), 3, { opacity: 0.4 })),
    )
  );
};
