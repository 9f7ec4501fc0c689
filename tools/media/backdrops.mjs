import {
  across,
  blur,
  box,
  dark,
  down,
  group,
  light,
  linear,
  oval,
  path,
  radial,
  random,
  times,
} from './pen.mjs';

const glow = (opacity = 0.5) =>
  oval(180, 170, 340, 310, radial([0.5, 0.5, 0.5], [0, '#ffffff', opacity], [1, '#ffffff', 0]));
const wall = (colour) => box(0, 0, 600, 440, 0, linear([0, 0, 1, 1], light(colour, 0.3), colour)) + glow();
const floor = (colour) =>
  box(0, 436, 600, 164, 0, down(dark(colour, 0.1), [0.2, light(colour, 0.08)], light(colour, 0.3))) +
  box(0, 430, 600, 12, 0, dark(colour, 0.3), { opacity: 0.16, filter: blur(5) });

const pane = (x, y) => box(x, y, 92, 150, 3, '#ffffff');

/** Backdrops for product pictures of 600 by 600. Upright objects stand at y = 480; the floor begins at y = 436. */
export const backdrops = {
  /** One sheet of paper that bends from the wall to the floor. */
  plain: (colour) =>
    box(
      0,
      0,
      600,
      600,
      0,
      down(light(colour, 0.26), [0.62, colour], [0.74, light(colour, 0.1)], light(colour, 0.26)),
    ) + glow(),
  window: (colour) =>
    wall(colour) +
    group(
      { opacity: 0.4, filter: blur(7), transform: 'skewX(-18)' },
      ...[pane(190, 30), pane(296, 30), pane(190, 194), pane(296, 194)],
    ) +
    floor(colour),
  arch: (colour, accent) =>
    wall(colour) +
    path('M112 440 V246 a188 188 0 0 1 376 0 V440 Z', across(light(accent, 0.1), accent, dark(accent, 0.1))) +
    path(
      'M112 440 V246 a188 188 0 0 1 376 0 V440 h-16 V246 a172 172 0 0 0 -344 0 V440 Z',
      dark(accent, 0.35),
      { opacity: 0.25 },
    ) +
    floor(colour),
  sun: (colour, accent) =>
    wall(colour) +
    oval(300, 250, 196, 196, linear([0, 0, 1, 1], light(accent, 0.24), accent)) +
    floor(colour),
  podium: (colour, accent) => {
    const side = across(
      light(accent, 0.2),
      [0.3, light(accent, 0.08)],
      [0.75, dark(accent, 0.16)],
      dark(accent, 0.28),
    );
    return (
      wall(colour) +
      floor(colour) +
      oval(340, 566, 262, 40, dark(colour, 0.5), { opacity: 0.5, filter: blur(14) }) +
      path('M66 484 V556 a234 42 0 0 0 468 0 V484 Z', side) +
      oval(300, 484, 234, 42, linear([0, 0, 1, 0.4], light(accent, 0.42), light(accent, 0.14)))
    );
  },
  shelf: (colour, accent) =>
    box(0, 0, 600, 600, 0, linear([0, 0, 1, 1], light(colour, 0.35), colour)) +
    glow() +
    box(0, 520, 600, 40, 0, down(dark(colour, 0.5), colour), { opacity: 0.4 }) +
    box(0, 462, 600, 28, 0, down(light(accent, 0.2), light(accent, 0.34))) +
    box(0, 488, 600, 36, 0, down(accent, dark(accent, 0.2))),
  stripes: (colour, accent) =>
    box(0, 0, 600, 440, 0, colour) +
    times(8, (i) => box(i * 80 - 4, 0, 40, 440, 0, accent, { opacity: 0.5 })) +
    glow(0.7) +
    floor(accent),
  /** Seen from above: things lie on it. */
  table: (colour, accent) =>
    box(0, 0, 600, 600, 0, linear([0, 0, 1, 1], light(colour, 0.28), colour)) +
    path('M330 0 H600 V600 H150 Z', linear([0, 0, 1, 1], light(accent, 0.2), accent)) +
    path('M330 0 L150 600', 'none', {
      stroke: dark(colour, 0.5),
      strokeWidth: 5,
      opacity: 0.2,
      filter: blur(4),
    }) +
    glow(),
  terrazzo: (colour, accent) =>
    box(0, 0, 600, 600, 0, light(colour, 0.35)) +
    times(70, (i) => {
      const [x, y, size] = [random(0, 600), random(0, 600), random(5, 17)];
      const chip = `M${x} ${y} l${size} ${-size * 0.5} l${size * 0.6} ${size * random(0.4, 1)} l${-size * 0.8} ${size * 0.7} Z`;
      return path(chip, [accent, dark(colour, 0.2), light(accent, 0.5)][i % 3], { opacity: 0.6 });
    }) +
    glow(0.6),
};
