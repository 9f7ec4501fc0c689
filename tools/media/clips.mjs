import { backdrops } from './backdrops.mjs';
import { drawProduct, lookOf } from './catalog.mjs';
import { parade, talking } from './films.mjs';
import { blur, dark, group, light, oval, path, random, scale, seedDice, times } from './pen.mjs';

const wave = (t, rounds, shift = 0) => Math.sin((t * rounds + shift) * 2 * Math.PI);

/** The camera goes slowly around one product, and the light with it. */
const closeUp = (name) => (t) => {
  const { zoom, set, wall, accent = dark(wall, 0.2) } = lookOf(name);
  seedDice(name);
  const near = 1.06 + wave(t, 1, -0.25) * 0.06;
  const beam = ((t * 1.5) % 1) * 1500 - 500;
  return [
    group(
      { transform: `translate(${-330 + wave(t, 1) * 34} -20) scale(2)` },
      backdrops[set](light(wall, 0.05), accent),
    ),
    oval(270, 470, 330, 330, '#ffffff', { opacity: 0.22, filter: blur(60) }),
    group(
      { transform: `translate(${-30 + wave(t, 1, 0.5) * 16} 190) rotate(${wave(t, 2) * 2.4} 300 484)` },
      scale(near * zoom, 300, 484, drawProduct(name)),
    ),
    path(`M${beam} -60 h130 l-320 1080 h-130 Z`, '#ffffff', { opacity: 0.16 }),
    times(18, () => {
      const [x, y, size, start] = [random(0, 540), random(0, 960), random(2, 6), random()];
      const glow = Math.max(0, wave(t, 2, start));
      return oval(x, y - glow * 22, size, size, '#ffffff', { opacity: (glow * 0.85).toFixed(2) });
    }),
  ].join('');
};

/** The clips that sellers publish between their shows. */
export const clips = {
  'glaze-in-the-sun': closeUp('speckled-mug'),
  'lace-them-loose': talking({
    host: 'courtsidekicks',
    held: 'mint-condition',
    beside: ['skyline-high'],
    room: 'arch',
    wall: '#f6dfc6',
    accent: '#7fc8a9',
    wood: '#2f3a58',
  }),
  'ember-up-close': closeUp('ember-drake'),
  'what-fits-inside': talking({
    host: 'juniperandhide',
    held: 'market-tote',
    beside: ['saddle-satchel', 'evergreen-flap-bag'],
    room: 'stripes',
    wall: '#e8b8a4',
    accent: '#f3dfd2',
  }),
  'one-outfit-three-days': parade(['denim-jacket', 'marigold-hoodie', 'summer-stripe-tee']),
  'on-time-for-once': closeUp('meridian-gold'),
  'pepper-moves-in': talking({
    host: 'cuddlepost',
    held: 'pepper-cat',
    beside: ['puddle-frog', 'clover-bunny'],
    room: 'circle',
    wall: '#8fb9d8',
    accent: '#f3cf8a',
  }),
  'side-b': closeUp('tidepool-record'),
  'reds-for-monday': parade(['three-reds', 'soft-nudes', 'citrus-perfume']),
  'new-leaf': closeUp('split-leaf-monstera'),
};

const atHome = (host, held, room, wall, accent, wood) => talking({ host, held, room, wall, accent, wood });
/** The video messages in which buyers review their purchase, and a seller's reply. */
export const messages = {
  'june-moon-vase': atHome('june', 'moon-vase', 'arch', '#cfe0d8', '#f2b7a0', '#a5623f'),
  'marcus-skyline-high': atHome('marcus', 'skyline-high', 'circle', '#d6dfec', '#8fa3c4', '#4a3a34'),
  'wren-barnaby': atHome('wren', 'barnaby-bear', 'bulbs', '#b5806a', '#e3b98a', '#7a4f38'),
  'devika-perfume': atHome('devika', 'peony-perfume', 'stripes', '#f3c6cf', '#fbe4e4', '#c98d7a'),
  'olu-headphones': atHome('olu', 'cloud-headphones', 'circle', '#4f6f68', '#e0a03c', '#39415e'),
  'ada-poems': atHome('ada', 'evening-poems', 'arch', '#e6d9f0', '#b79ad0', '#8a5f42'),
  'zola-hoodie': atHome('zola', 'hills-hoodie', 'stripes', '#f0a58a', '#f6c3a8', '#7a4f5f'),
  'lantern-thanks': atHome('paperlantern', 'small-fish-tales', 'bulbs', '#6f8f7f', '#a9c09a', '#c58f62'),
};
