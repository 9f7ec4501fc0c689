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
  times,
  volume,
} from './pen.mjs';

const brass = () => linear([0, 0, 1, 1], '#fff3cf', '#d9a94f', '#8a5f22');
const seam = (d, colour) => line(d, light(colour, 0.5), 2, { strokeDasharray: '7 5', opacity: 0.75 });

export const handbag = ({ leather = '#a2543a', lining = '#e9c9a8' }) => {
  const body =
    'M140 286 C140 266 152 256 172 256 H428 C448 256 460 266 460 286 L476 456 C478 476 466 484 448 484 H152 C134 484 122 476 124 456 Z';
  const flap =
    'M134 262 C134 250 146 244 162 244 H438 C454 244 466 250 466 262 L470 340 C440 384 360 398 300 398 C240 398 160 384 130 340 Z';
  return (
    ground(300, 488, 178) +
    line('M204 262 C196 108 404 108 396 262', dark(leather, 0.45), 21) +
    line('M204 262 C196 108 404 108 396 262', light(leather, 0.06), 15) +
    line('M202 244 C202 128 398 128 398 244', light(leather, 0.4), 3, { opacity: 0.5 }) +
    group(
      { filter: volume({ depth: 18, shade: 0.45, shine: 0.3 }) },
      path(body, linear([0, 0, 0.4, 1], light(leather, 0.08), leather)),
    ) +
    path(flap, '#1d0a26', { opacity: 0.35, filter: blur(7), transform: 'translate(3 9)' }) +
    group(
      { filter: volume({ depth: 12, shade: 0.3, shine: 0.35 }) },
      path(flap, linear([0, 0, 0.4, 1], light(leather, 0.16), leather)),
    ) +
    seam('M144 336 C176 372 240 386 300 386 C360 386 424 372 456 336', leather) +
    [204, 396].map((x) => box(x - 15, 240, 30, 34, 6, brass()) + oval(x, 257, 5, 5, '#7a5420')).join('') +
    group({ filter: volume({ depth: 4 }) }, box(272, 366, 56, 44, 12, brass())) +
    box(288, 380, 24, 14, 7, lining, { opacity: 0.6 })
  );
};

export const tote = ({ canvas = '#f1e6d2', ink = '#2e6d62', print = 'fruit' }) => {
  const body =
    'M150 236 C250 244 350 244 450 236 L472 462 C473 478 464 486 448 486 H152 C136 486 127 478 128 462 Z';
  const prints = {
    fruit: [
      [0, 0],
      [-52, 34],
      [50, 40],
    ].map(
      ([x, y]) =>
        oval(300 + x, 370 + y, 30, 32, ink) +
        line(`M${300 + x} ${340 + y} q4 -18 16 -24`, ink, 5) +
        path(`M${304 + x} ${334 + y} q22 -22 40 -8 q-18 18 -40 8 Z`, ink),
    ),
    waves: times(5, (i) => line(`M190 ${316 + i * 28} q27 -24 55 0 t55 0 t55 0 t55 0`, ink, 9)),
  }[print];
  return (
    ground(300, 488, 176) +
    line('M238 250 C234 128 366 128 362 250', dark(canvas, 0.38), 18) +
    group({ filter: volume({ depth: 20, shade: 0.34, shine: 0.4 }) }, path(body, canvas)) +
    inside(
      body,
      group({ opacity: 0.9 }, prints),
      group(
        { opacity: 0.3, filter: blur(9) },
        path('M178 250 C200 330 168 400 190 490 L160 490 C146 400 176 330 160 250 Z', dark(canvas, 0.5)),
        path('M420 250 C396 330 436 410 410 490 L440 490 C462 400 424 330 444 250 Z', dark(canvas, 0.5)),
      ),
    ) +
    line('M216 300 C202 88 398 88 384 300', light(canvas, 0.2), 20) +
    line('M216 300 C202 88 398 88 384 300', dark(canvas, 0.4), 1.5, {
      strokeDasharray: '6 5',
      opacity: 0.5,
    }) +
    [216, 384].map((x) => box(x - 13, 262, 26, 40, 3, ink)).join('')
  );
};

export const backpack = ({ fabric = '#3f6b5c', trim = '#d88c4a' }) => {
  const body =
    'M164 250 C164 150 220 120 300 120 C380 120 436 150 436 250 L446 448 C446 474 432 486 408 486 H192 C168 486 154 474 154 448 Z';
  const pocket = 'M190 350 H410 L418 446 C418 462 410 470 394 470 H206 C190 470 182 462 182 446 Z';
  return (
    ground(300, 488, 160) +
    line('M264 126 C264 84 336 84 336 126', dark(trim, 0.2), 13) +
    [
      [150, 330],
      [424, 330],
    ]
      .map(([x, y]) => group({ filter: volume({ depth: 8 }) }, box(x, y, 30, 116, 14, dark(fabric, 0.2))))
      .join('') +
    group(
      { filter: volume({ depth: 24, shade: 0.48, shine: 0.34 }) },
      path(body, linear([0, 0, 0.3, 1], light(fabric, 0.12), fabric)),
    ) +
    line('M178 256 C178 180 226 150 300 150 C374 150 422 180 422 256', dark(fabric, 0.5), 6) +
    line('M178 256 C178 180 226 150 300 150 C374 150 422 180 422 256', light(trim, 0.2), 2, {
      strokeDasharray: '4 4',
    }) +
    path(pocket, '#160a20', { opacity: 0.35, filter: blur(6), transform: 'translate(2 6)' }) +
    group({ filter: volume({ depth: 14, shade: 0.36, shine: 0.34 }) }, path(pocket, light(fabric, 0.08))) +
    line('M196 366 H404', dark(fabric, 0.5), 5) +
    [232, 368]
      .map(
        (x) =>
          box(x - 11, 236, 22, 150, 5, across(light(trim, 0.2), trim, dark(trim, 0.25))) +
          group({ filter: volume({ depth: 3 }) }, box(x - 17, 316, 34, 26, 5, '#e9dcc4')),
      )
      .join('') +
    group({ filter: volume({ depth: 4, shade: 0.3 }) }, box(262, 210, 76, 48, 8, trim)) +
    path('M282 244 l18 -22 l18 22 Z', down(light(trim, 0.8), light(trim, 0.6)))
  );
};
