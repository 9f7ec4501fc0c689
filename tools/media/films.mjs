import { drawProduct, lookOf } from './catalog.mjs';
import { box, dark, group, light, linear, oval, path, random, scale, seedDice, times } from './pen.mjs';
import { hostScene } from './scenes.mjs';

/** A wave from -1 to 1. `t` goes from 0 to 1 during a video, which loops smoothly if `rounds` is a whole number. */
const wave = (t, rounds, shift = 0) => Math.sin((t * rounds + shift) * 2 * Math.PI);
/** Easing from 0 to 1 with a small overshoot, for something that lands. */
export const land = (t) => {
  const x = Math.min(1, Math.max(0, t)) - 1;
  return 1 + 2.7 * x ** 3 + 1.7 * x ** 2;
};

/** The host talks and sways, and lifts and tilts the product. */
export const talking = (cover) => (t) =>
  hostScene(cover, {
    sway: wave(t, 1) * 9,
    lift: 12 + wave(t, 2) * 14,
    tilt: wave(t, 1, 0.2) * 6,
    talk: Math.max(0, wave(t, 9) * 0.6 + wave(t, 14) * 0.4),
    blink: [0.18, 0.52, 0.86].some((moment) => Math.abs(t - moment) < 0.012),
  });

/** One product after the other comes forward, on a background in its own colours. */
export const parade = (goods) => (t) => {
  const turn = t * goods.length;
  const now = Math.floor(turn) % goods.length;
  const share = turn - Math.floor(turn);
  const stage = (name, offset, arrived) => {
    const { zoom, wall, accent = wall } = lookOf(name);
    seedDice(name);
    const size = zoom * (0.6 + 0.4 * land(arrived));
    return group(
      { transform: `translate(0 ${offset})` },
      box(-60, -60, 660, 1080, 0, linear([0, 0, 0.5, 1], light(wall, 0.2), wall)),
      oval(270, 470, 300, 300, light(accent, 0.2), { opacity: 0.55 }),
      group({ transform: 'translate(-3 170) scale(0.91)' }, scale(size, 300, 484, drawProduct(name))),
      times(goods.length, (i) =>
        oval(288 + (i - goods.length / 2) * 36, 880, 7, 7, dark(wall, goods[i] === name ? 0.7 : 0.25)),
      ),
    );
  };
  const leaving = Math.min(1, share / 0.16);
  const before = goods[(now + goods.length - 1) % goods.length];
  const slide = 1 - (1 - leaving) ** 3;
  return (
    (leaving < 1 ? stage(before, -960 * slide, 1) : '') +
    stage(goods[now], 960 * (1 - slide), (share - 0.06) / 0.3)
  );
};

/** A bag opens and the whole market flies out of it. */
export const burst = (goods) => (t) => {
  seedDice('burst');
  const opened = (t - 0.16) / 0.5;
  return [
    box(-60, -60, 660, 1080, 0, linear([0, 0, 0.6, 1], '#5b3f8f', '#d9556b', '#f2a65a')),
    times(16, (i) =>
      group(
        { transform: `rotate(${i * 22.5 + t * 45} 270 600)`, opacity: 0.12 },
        path('M270 600 L180 -700 L360 -700 Z', '#ffffff'),
      ),
    ),
    goods.map((name, i) => {
      const arrived = land(opened * 2.2 - i * 0.13);
      if (arrived <= 0) return '';
      const [column, row] = [i % 3, Math.floor(i / 3)];
      const x = 270 + (column - 1) * 168 * arrived;
      const y = 700 - (700 - (150 + row * 170)) * arrived + wave(t, 2, i * 0.17) * 7;
      return group(
        {
          transform: `translate(${x} ${y}) rotate(${(1 - arrived) * 90 + wave(t, 1, i * 0.3) * 5}) scale(${0.3 * arrived}) translate(-300 -320)`,
        },
        drawProduct(name),
      );
    }),
    group(
      { transform: `translate(${-54 + wave(t, 8) * (t < 0.16 ? 6 : 1)} 440) scale(1.08)` },
      drawProduct('market-tote'),
    ),
    times(16, () => {
      const [x, y, size] = [random(0, 540), random(0, 960), random(3, 9)];
      return box(
        x,
        ((y + t * 960) % 960) - 10,
        size,
        size * 1.8,
        2,
        ['#ffe08a', '#8ff0e0', '#ffffff', '#ff9ad5'][Math.floor(random(0, 4))],
        { transform: `rotate(${random(0, 90).toFixed(0)} ${x} ${y})`, opacity: 0.85 },
      );
    }),
  ]
    .flat()
    .join('');
};
