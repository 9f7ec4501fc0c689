import { cast } from './cast.mjs';
import { drawProduct } from './catalog.mjs';
import { showCovers } from './covers.mjs';
import { letters } from './lettering.mjs';
import { blur, box, group, inside, oval, path, times } from './pen.mjs';
import { person } from './people.mjs';
import { hostScene } from './scenes.mjs';
import { prepareSprite, sprite } from './sprites.mjs';
import {
  bolt,
  brand,
  crowd,
  everybody,
  everything,
  HEIGHT,
  heart,
  limeGround,
  purpleGround,
  shining,
} from './welcome.mjs';

/**
 * The length of the intro video, which new users see first. The phone app vibrates at its beats:
 * useIntroVideoPlayback.ts.
 */
export const SECONDS = 7.2;
const BEATS = [0.667, 1.9, 3.233, 4.6, 5.933];

const clamp = (x) => Math.min(1, Math.max(0, x));
const progress = (t, from, to) => clamp((t - from) / (to - from));
const soften = (x) => x * x * (3 - 2 * x);
/** Easing from 0 to 1 with an overshoot, for something that lands. */
const land = (x) => {
  const left = clamp(x) - 1;
  return 1 + 2.6 * left ** 3 + 1.6 * left ** 2;
};
const wave = (t, perSecond, shift = 0) => Math.sin((t * perSecond + shift) * 2 * Math.PI);

/** Hearts that viewers send: they rise, sway and fade. */
const hearts = (t, x, y, count, colours) =>
  times(count, (i) => {
    const life = (t * 0.7 + i / count) % 1;
    return heart(
      x + wave(life, 1.2, i * 0.3) * 26,
      y - life * 330,
      26 + (i % 3) * 9,
      colours[i % colours.length],
      {
        opacity: clamp(life * 6) * clamp((1 - life) * 2.5),
      },
    );
  });

const SCREEN =
  'M44 0 H496 A44 44 0 0 1 540 44 V916 A44 44 0 0 1 496 960 H44 A44 44 0 0 1 0 916 V44 A44 44 0 0 1 44 0 Z';

/** A phone with a live show on its screen. */
const phone = (t, name, { x, y, size, tilt }) =>
  group(
    { transform: `translate(${x} ${y}) rotate(${tilt}) scale(${size}) translate(-270 -480)` },
    box(-4, 30, 560, 980, 70, '#12052f', { opacity: 0.45, filter: blur(26) }),
    box(-18, -18, 576, 996, 62, '#0d0b14'),
    inside(
      SCREEN,
      sprite(`show ${name}`, () =>
        hostScene(showCovers[name], {
          sway: wave(t, 0.5) * 9,
          lift: 14 + wave(t, 1) * 14,
          tilt: wave(t, 0.5, 0.2) * 7,
          talk: Math.max(0, wave(t, 3.1) * 0.6 + wave(t, 4.7) * 0.4),
        }),
      ),
    ),
    box(34, 40, 124, 50, 25, '#e0313f'),
    letters('LIVE', '#ffffff', 96, 65, 20),
    hearts(t, 470, 820, 6, ['#ff5f8f', '#ffffff', brand.lime]),
  );

const bubble = (x, y, size, fill, inner) =>
  group(
    { transform: `translate(${x} ${y}) scale(${size})` },
    path(
      'M-70 -44 H70 A30 30 0 0 1 100 -14 V14 A30 30 0 0 1 70 44 H-40 L-78 74 L-70 44 A30 30 0 0 1 -100 14 V-14 A30 30 0 0 1 -70 -44 Z',
      fill,
    ),
    inner,
  );
const dots = (colour) => times(3, (i) => oval(-40 + i * 40, 0, 12, 12, colour));

/** The bolt drops in, lights up the background, and grows until it fills the picture. */
const spark = (t, width) => {
  const cx = width / 2;
  const fallen = progress(t, 0.05, BEATS[0]) ** 1.7;
  const after = t - BEATS[0];
  const rush = progress(t, 1.45, BEATS[1]) ** 3;
  const size =
    380 *
    (1 + (after > 0 ? 0.22 * Math.exp(-after * 6) * Math.cos(after * 22) : 0)) *
    (1 - 0.08 * progress(t, 1.2, 1.45) + rush * 26);
  const ring = progress(t, BEATS[0], BEATS[0] + 0.6);
  return [
    shining(width, purpleGround, {
      cy: 480,
      turned: t * 14,
      glow: 0.1 + 0.3 * (after > 0 ? Math.exp(-after * 3) : 0),
    }),
    ring > 0 && ring < 1
      ? oval(cx, 480, 160 + ring * 620, 160 + ring * 620, 'none', {
          stroke: brand.lime,
          strokeWidth: 46 * (1 - ring),
          opacity: 1 - ring,
        })
      : '',
    group(
      { transform: `rotate(${(1 - fallen) * -24 + wave(t, 0.6) * 3 * (1 - rush)} ${cx} 480)` },
      bolt(cx + 0.02 * size * rush, -240 + 720 * fallen, size, brand.lime),
    ),
  ];
};

/** A word above a phone with a show. The wide video has room for two more phones, `neighbours`. */
const show = (t, start, width, { word, colour, ground, name, neighbours, tilt, extra }) => {
  const cx = width / 2;
  const here = land(progress(t, start - 0.2, start + 0.22));
  const place = (offset, delay, size) => {
    const arrived = land(progress(t, start - 0.2 + delay, start + 0.22 + delay));
    return {
      x: cx + offset,
      y: 600 + (1 - arrived) * (arrived > 1 ? 300 : 900),
      size,
      tilt: tilt * (offset ? -0.7 : 1) + (1 - arrived) * 16,
    };
  };
  return [
    shining(width, ground, { turned: t * 14, glow: 0.5 }),
    width > 900 &&
      neighbours.map((other, i) => phone(t + i, other, place(i ? 410 : -410, 0.06 + i * 0.05, 0.52))),
    phone(t, name, place(0, 0, 0.64)),
    letters(word, colour, cx, 158 - (1 - here) * 320, word === 'Shop' ? 104 : 84),
    extra?.(t - start, cx),
  ];
};

const watch = {
  word: 'Watch',
  colour: '#000000',
  ground: limeGround,
  name: 'new-drop',
  neighbours: ['sparkle-hour', 'plant-clinic'],
  tilt: -5,
};
const chat = {
  word: 'Chat',
  colour: '#ffffff',
  ground: purpleGround,
  name: 'kiln-opening',
  neighbours: ['bunny-launch', 'ember-night'],
  tilt: 5,
  extra: (t, cx) => [
    bubble(cx - 132, 412, 0.85 * land(t / 0.3), '#ffffff', dots(brand.purple)),
    bubble(cx + 138, 672, 0.85 * land((t - 0.22) / 0.3), brand.lime, heart(0, 2, 62, '#e0313f')),
    bubble(cx - 122, 790, 0.85 * land((t - 0.44) / 0.3), '#ffffff', letters('Wow!', '#000000', 0, 0, 34)),
  ],
};
const shop = {
  word: 'Shop',
  colour: brand.lime,
  ground: ['#35107f', brand.night, '#0c0427'],
  name: 'denim-hour',
  neighbours: ['runner-lab', 'headphone-duel'],
  tilt: -4,
  extra: (t, cx) =>
    group(
      { transform: `translate(${cx} 800) scale(${land((t - 0.3) / 0.3)})` },
      box(-150, -46, 300, 92, 46, brand.lime),
      letters('Sold!', '#000000', 0, 0, 42),
    ),
};

/** Everybody comes up behind the counter. The scene ends with the picture that the welcome page shows next. */
const together = (t, width) => {
  const start = BEATS[4];
  // Everything comes to rest at the end.
  const liveliness = 1 - progress(t, SECONDS - 0.5, SECONDS - 0.05);
  const rise = (i) =>
    land(progress(t, start - 0.3 + (i % 7) * 0.04, start + 0.1 + (i % 7) * 0.05)) +
    0.025 * wave(t, 1.5, i * 0.37) * liveliness;
  const named = land(progress(t, start, start + 0.35)) - soften(progress(t, SECONDS - 0.45, SECONDS - 0.15));
  return [
    crowd(width, { turned: (t - SECONDS) * 14, of: (i) => ({ rise: rise(i) }) }),
    letters('Zezozoredaz', '#000000', width / 2, -80 + 250 * named, width > 900 ? 58 : 40),
  ];
};

const scenes = [
  [0, spark],
  [BEATS[1], (t, width) => show(t, BEATS[1], width, watch)],
  [BEATS[2], (t, width) => show(t, BEATS[2], width, chat)],
  [BEATS[3], (t, width) => show(t, BEATS[3], width, shop)],
  [BEATS[4], together],
];

/** One frame of the video. A new scene opens as a growing circle, shortly before its beat. */
export const introAt = (t, width) => {
  const LEAD = 0.24;
  const now = scenes.findLastIndex(([start]) => t >= start - (start === BEATS[1] ? 0 : LEAD));
  const [start, draw] = scenes[now];
  const opened = soften(progress(t, start - LEAD, start));
  const drawn = [draw(t, width)].flat(9).filter(Boolean).join('');
  if (now < 2 || opened === 1) return drawn;
  const [, before] = scenes[now - 1];
  const r = opened * Math.hypot(width / 2, HEIGHT);
  const hole = `M${width / 2 - r} 960 a${r} ${r} 0 1 0 ${2 * r} 0 a${r} ${r} 0 1 0 ${-2 * r} 0 Z`;
  return [before(t, width)].flat(9).filter(Boolean).join('') + inside(hole, drawn);
};
export const introWords = {
  words: ['Zezozoredaz', 'Watch', 'Chat', 'Shop', 'LIVE', 'Wow!', 'Sold!'],
  colours: ['#000000', '#ffffff', brand.lime],
};

/** The wide video is full of people, products and shows. Most are rendered once, here, and then reused as images. */
export const prepareWide = async () => {
  for (const name of everybody)
    await prepareSprite(name, [-60, -10, 520, 700], 0.75, () => person({ mouth: 'laugh', ...cast[name][1] }));
  for (const name of everything) await prepareSprite(name, [0, 0, 600, 560], 0.5, () => drawProduct(name));
  for (const { neighbours } of [watch, chat, shop])
    for (const name of neighbours)
      await prepareSprite(`show ${name}`, [0, 0, 540, 960], 0.5, () => hostScene(showCovers[name]));
};
