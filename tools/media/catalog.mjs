import * as bags from './bags.mjs';
import * as beauty from './beauty.mjs';
import * as cards from './cards.mjs';
import * as clothes from './clothes.mjs';
import * as garden from './garden.mjs';
import * as home from './home.mjs';
import * as jewels from './jewels.mjs';
import * as pantry from './pantry.mjs';
import * as shoes from './shoes.mjs';
import * as tech from './tech.mjs';
import * as toys from './toys.mjs';

const drawings = {
  ...bags,
  ...beauty,
  ...cards,
  ...clothes,
  ...garden,
  ...home,
  ...jewels,
  ...pantry,
  ...shoes,
  ...tech,
  ...toys,
};

/** How the products of each store look: a drawing and its options, then a backdrop and its colours. */
const stores = {
  mossandclay: {
    'speckled-mug': ['mug', { glaze: '#3f7f93' }, 'window', '#e9d9c8'],
    'moon-vase': ['vase', {}, 'arch', '#dfe6d8', '#a3b99c'],
    'orchard-bowl': ['bowl', {}, 'shelf', '#eaddcd', '#a8734a'],
    'rainy-day-teapot': ['teapot', {}, 'plain', '#efd9c6'],
    'tall-vase': [
      'vase',
      { shape: 'tall', clay: '#6c8fa8', bloom: '#f2a3a0' },
      'podium',
      '#f5e1dc',
      '#e9b8ae',
    ],
    'midnight-mug': ['mug', { glaze: '#34406b', clay: '#f0d9b8' }, 'podium', '#e3e3ee', '#bcbfdf'],
    'first-snow-mug': ['mug', { glaze: '#f7f4ee', clay: '#b98f6a' }, 'plain', '#d6e1e6'],
  },
  courtsidekicks: {
    'skyline-high': [
      'sneaker',
      { high: true, upper: '#d8503f', panel: '#f5eee4', accent: '#1f2a44' },
      'sun',
      '#f6dfc6',
      '#f2a873',
    ],
    'daybreak-runner': [
      'sneaker',
      { runner: true, upper: '#b9a7e0', panel: '#5b4b9a', accent: '#f4d35e' },
      'window',
      '#d6dfec',
    ],
    'corner-court': ['sneaker', {}, 'plain', '#dbe5e6'],
    'mint-condition': [
      'sneaker',
      { upper: '#f7f4ee', panel: '#7fc8a9', accent: '#f27a6b', sole: '#f4ead4' },
      'stripes',
      '#f9efe0',
      '#f4d9c2',
    ],
    'orchard-high': [
      'sneaker',
      { high: true, upper: '#7fae62', panel: '#f4f0dc', accent: '#3f5f3a' },
      'window',
      '#f1e8d2',
    ],
    'ember-runner': [
      'sneaker',
      { runner: true, upper: '#e7695a', panel: '#3a2f4a', accent: '#ffcf5c' },
      'arch',
      '#f8e8dc',
      '#f0c2a4',
    ],
    'night-court': ['sneaker', { upper: '#34406b', panel: '#5f7fb5', accent: '#f0e2c2' }, 'plain', '#e9dfee'],
    'sandbar-low': [
      'sneaker',
      { upper: '#e9d7b4', panel: '#5f9fa8', accent: '#f27a6b' },
      'sun',
      '#dcebee',
      '#a9cdd6',
    ],
  },
  cardharbor: {
    'tides-booster': ['pack', {}, 'table', '#f3d39e', '#ecb973'],
    'ember-drake': ['card', {}, 'table', '#59608c', '#3b4168'],
    'lantern-fox': ['slab', {}, 'table', '#4f8f83', '#2f6b63'],
    'mossback-golem': [
      'card',
      { scene: 'golem', frame: '#6f9a5d', sky: '#e2a44f', beast: '#8f9aa3', second: 'fox' },
      'table',
      '#e9dfd0',
      '#cddbc8',
    ],
    'harbor-wave': [
      'card',
      { scene: 'wave', frame: '#4f86b0', sky: '#f0a58a', beast: '#2f7fa6', holo: false, second: 'drake' },
      'terrazzo',
      '#efe4d4',
      '#e39a7f',
    ],
    'moonlit-booster': [
      'pack',
      { wrap: '#5a4a8c', glow: '#dfe8ff', beast: '#9fd0c8', scene: 'fox' },
      'table',
      '#dcd6ea',
      '#b9addb',
    ],
    'dusk-fox': [
      'card',
      { scene: 'fox', frame: '#7a5a8c', sky: '#f2a3a0', beast: '#e0894a', second: 'wave' },
      'table',
      '#efe0e2',
      '#dcb9c4',
    ],
    'ember-drake-graded': ['slab', { label: '#2f6fb0', scene: 'drake' }, 'terrazzo', '#ece4d8', '#d99a7c'],
  },
  juniperandhide: {
    'saddle-satchel': ['handbag', {}, 'podium', '#f3dfd6', '#e5b3a2'],
    'evergreen-flap-bag': [
      'handbag',
      { leather: '#2f6a55', lining: '#f0d9a8' },
      'arch',
      '#efe6d6',
      '#d9c29c',
    ],
    'ink-flap-bag': ['handbag', { leather: '#34406b', lining: '#f2d9c2' }, 'window', '#dfe3ee'],
    'market-tote': ['tote', {}, 'plain', '#f5e3b4'],
    'waves-tote': [
      'tote',
      { print: 'waves', canvas: '#f6efe2', ink: '#d9694f' },
      'sun',
      '#e2edf0',
      '#a9cdd6',
    ],
  },
  secondminute: {
    'meridian-gold': ['watch', {}, 'table', '#ebe1d3', '#d3dcd0'],
    'meridian-silver': [
      'watch',
      { strap: '#2f3a58', face: '#dfe8f2', steel: 'silver' },
      'table',
      '#dfe5ee',
      '#c2cee0',
    ],
    'rosewater-watch': [
      'watch',
      { strap: '#d98a8a', face: '#fff6f0', steel: 'rose', hands: '#7a3f4a' },
      'terrazzo',
      '#f6e6e0',
      '#dba393',
    ],
    'pulse-watch': [
      'watch',
      { digital: true, face: '#1c2030', steel: 'black', strap: '#e7695a' },
      'table',
      '#dce5ed',
      '#f3c9b5',
    ],
  },
  cuddlepost: {
    'barnaby-bear': ['plush', {}, 'sun', '#f8e6cb', '#f5cd90'],
    'clover-bunny': [
      'plush',
      { animal: 'bunny', fur: '#efe6e2', belly: '#ffffff', bow: '#c58bd6' },
      'plain',
      '#e3daf0',
    ],
    'pepper-cat': [
      'plush',
      { animal: 'cat', fur: '#8d94a6', belly: '#f2f0ec', bow: '#f0b34b' },
      'stripes',
      '#edf3ee',
      '#cfe3d6',
    ],
    'puddle-frog': [
      'plush',
      { animal: 'frog', fur: '#7db46c', belly: '#e6f0c2', bow: '#e2604a' },
      'window',
      '#f4e6c8',
    ],
  },
  oakandwhistle: {
    'rainbow-stacker': ['stacker', {}, 'shelf', '#e2ecf0', '#d3a573'],
    'whistle-train': ['train', {}, 'window', '#dbe8ea'],
    'berry-train': ['train', { engine: '#7a5aa0', cab: '#e0a03c', wheel: '#e2725b' }, 'plain', '#f3dfd2'],
    'tin-robot': ['robot', {}, 'plain', '#f8dcc8'],
  },
  lowhum: {
    'cloud-headphones': ['headphones', {}, 'podium', '#e8e0ea', '#cbb6d6'],
    'midnight-headphones': [
      'headphones',
      { shell: '#39415e', pad: '#232838', accent: '#6fd0c5' },
      'podium',
      '#dbe6ea',
      '#a9c4cf',
    ],
    'lagoon-speaker': ['speaker', {}, 'plain', '#f3dfbe'],
    'coral-speaker': [
      'speaker',
      { shell: '#e07a62', cloth: '#b5533f', trim: '#f6dfae' },
      'arch',
      '#f7ead9',
      '#f0c9a6',
    ],
  },
  shutterattic: {
    'attic-rangefinder': ['camera', {}, 'shelf', '#eaddcb', '#a06a44'],
    'teal-rangefinder': ['camera', { leather: '#2f6f73', top: '#e9dcc0' }, 'plain', '#f0d5c2'],
    'blush-rangefinder': ['camera', { leather: '#d68f8a', top: '#f3e9e0' }, 'arch', '#f8ebe4', '#f0c8ba'],
    'olive-rangefinder': ['camera', { leather: '#6b7048', top: '#c9ccd2' }, 'window', '#ece6d4'],
  },
  loomhouse: {
    'denim-jacket': ['jacket', {}, 'plain', '#eae2d4'],
    'forest-jacket': [
      'jacket',
      { denim: '#5f7a52', lining: '#f0d7b0', button: '#c98a4a' },
      'window',
      '#f0e4d3',
    ],
    'marigold-hoodie': ['hoodie', {}, 'plain', '#d6e1ec'],
    'summer-stripe-tee': ['tee', {}, 'plain', '#d0e2da'],
    'ember-beanie': ['beanie', {}, 'podium', '#dce6ed', '#b7cad9'],
    'berry-hoodie': ['hoodie', { fleece: '#7a4468', cord: '#f6e3dc' }, 'window', '#eadde6'],
    'ink-wave-tee': ['tee', { cotton: '#34406b', ink: '#f2c9a0' }, 'plain', '#f0e2d2'],
    'sand-jacket': ['jacket', { denim: '#d2b58a', lining: '#e7895a', button: '#7a4630' }, 'plain', '#dbe5e6'],
  },
  northfold: {
    'trail-pack': ['backpack', {}, 'shelf', '#dfe8e0', '#b5814f'],
    'dusk-pack': ['backpack', { fabric: '#7a5a8c', trim: '#f0b86a' }, 'sun', '#f7e0d4', '#f0a48c'],
    'harbor-beanie': ['beanie', { wool: '#3f6f9a' }, 'podium', '#f1e4d4', '#e2c6a4'],
    'hills-hoodie': ['hoodie', { fleece: '#5f8f8a', print: 'hills' }, 'window', '#f2e5d6'],
  },
  fernstreet: {
    'split-leaf-monstera': ['plant', {}, 'window', '#f1e4d3'],
    'tall-snake-plant': ['plant', { kind: 'snake', clay: '#f1e6d8' }, 'arch', '#f5e8dc', '#e8c2a8'],
    'blooming-cactus': ['plant', { kind: 'cactus', clay: '#5f7fa3' }, 'sun', '#f8e2c8', '#f4ae84'],
    'string-of-pearls': [
      'plant',
      { kind: 'pearls', clay: '#e2a07f', green: '#7fae62' },
      'shelf',
      '#e2ecef',
      '#d3a573',
    ],
    'little-monstera': ['plant', { green: '#5f9a5d', clay: '#f0c648' }, 'plain', '#dde8ee'],
    'golden-snake-plant': [
      'plant',
      { kind: 'snake', green: '#8fa84a', clay: '#7a5a8c' },
      'window',
      '#f4ead0',
    ],
    'desert-rose-cactus': [
      'plant',
      { kind: 'cactus', green: '#5f8f8a', clay: '#e2a07f' },
      'podium',
      '#f6e2de',
      '#ecbfb2',
    ],
    'silver-pearls': [
      'plant',
      { kind: 'pearls', green: '#9ab8a4', clay: '#4f5f7a' },
      'shelf',
      '#ece6dc',
      '#a8734a',
    ],
  },
  dewpoint: {
    'morning-serum': ['serum', {}, 'podium', '#f5e5d5', '#ebc7a5'],
    'midnight-serum': [
      'serum',
      { glass: '#4a5f9a', cap: '#e6e0ef', ink: '#3a4a80' },
      'podium',
      '#e2e3f0',
      '#bcbfdf',
    ],
    'sage-cream': ['cream', {}, 'plain', '#dce9de'],
    'rose-cream': ['cream', { jar: '#fbeeee', lid: '#dc8f97', ink: '#b5566a' }, 'window', '#f6dfdf'],
  },
  velvethour: {
    'three-reds': ['lipstick', {}, 'plain', '#f7d8d8'],
    'soft-nudes': [
      'lipstick',
      { tones: ['#c98a72', '#b5705c', '#8f5348'], tube: '#f0e2d2' },
      'arch',
      '#f6eadf',
      '#e9cbb6',
    ],
    'peony-perfume': ['perfume', {}, 'arch', '#f9e9e3', '#f0c2b4'],
    'citrus-perfume': [
      'perfume',
      { juice: '#f4cf6a', cap: '#c9ced6', ribbon: '#5f8f6a' },
      'sun',
      '#fbf0d2',
      '#f7d98a',
    ],
  },
  paperlantern: {
    'night-train-novel': ['book', {}, 'shelf', '#eee4d4', '#9a6b48'],
    'leaf-atlas': [
      'book',
      { cloth: '#7a3f3a', ink: '#f3dcb4', cover: 'leaf', stack: ['#3f6f6a', '#e9dfce', '#d9a45f'] },
      'window',
      '#e4ebe2',
    ],
    'small-fish-tales': [
      'book',
      { cloth: '#e0b04f', ink: '#2f4f6f', cover: 'fish', stack: ['#2f4f6f', '#d9694f', '#f3e8d6'] },
      'plain',
      '#d8e4ec',
    ],
    'evening-poems': [
      'book',
      { cloth: '#4a4374', ink: '#f2c9b0', cover: 'moon', stack: ['#c9786a', '#efe4d2', '#6f9a8d'] },
      'shelf',
      '#eadfeb',
      '#8a5f4a',
    ],
  },
  sunnysiderecords: {
    'sunset-record': ['record', {}, 'table', '#ebe2d2', '#dccdb2'],
    'tidepool-record': [
      'record',
      { sleeve: '#3b6f9a', sun: '#f7e3c0', label: '#e2694f' },
      'table',
      '#f4ddd0',
      '#e9b9a6',
    ],
    'meadow-record': [
      'record',
      { sleeve: '#6f9a5d', sun: '#f6e7a8', label: '#d97b5c' },
      'table',
      '#e6ecdc',
      '#c9d8b8',
    ],
    'midnight-record': [
      'record',
      { sleeve: '#3a3566', sun: '#f2a3a0', label: '#e0b25a' },
      'terrazzo',
      '#ece4ee',
      '#9a86b8',
    ],
  },
  copperkettle: {
    'garden-tea': ['tea', {}, 'plain', '#f3e6cd'],
    'plum-tea': ['tea', { tin: '#7a4468', band: '#f6e3dc', ink: '#d98a4a' }, 'window', '#f0dfe4'],
    'dark-chocolate': ['chocolate', {}, 'table', '#f6e2cd', '#edcba8'],
    'hilltop-honey': ['honey', {}, 'window', '#f8eac8'],
    'smoky-tea': ['tea', { tin: '#3a3f52', band: '#e7b36a', ink: '#c9513c' }, 'shelf', '#e6dccf', '#8a5f4a'],
    'milk-chocolate': [
      'chocolate',
      { paper: '#5f8fb5', cocoa: '#8f5a3a', foil: '#e6e9ee' },
      'table',
      '#e4edf2',
      '#bcd3df',
    ],
    'chestnut-honey': ['honey', { glow: '#a8602a', lid: '#3f5f4a', ribbon: '#d9694f' }, 'plain', '#ecdfca'],
    'kettle-mug': ['mug', { glaze: '#c4704a', clay: '#f3e2c8' }, 'table', '#e2e9df', '#c3d2bd'],
  },
  littleorbit: {
    'lagoon-ring': ['ring', {}, 'plain', '#f2dfde'],
    'garnet-pendant': ['necklace', { gem: '#c9344a' }, 'terrazzo', '#efe5d8', '#db9c88'],
    'pearl-strand': ['necklace', { pearls: true, gem: '#4f86c6' }, 'table', '#dce6e8', '#b9ced2'],
    'sunrise-earrings': ['earrings', {}, 'table', '#f6e9ec', '#bcd3d4'],
  },
  glowroom: {
    'amber-candle': ['candle', {}, 'plain', '#dcb99e'],
    'fig-candle': ['candle', { glass: '#6f7f5c', label: '#f2ead2' }, 'shelf', '#dcd6c4', '#8a5f42'],
    'lavender-candle': ['candle', { glass: '#9a86b8', label: '#f6f0fa' }, 'plain', '#cfc0da'],
    'reading-lamp': ['lamp', {}, 'plain', '#d2bda2'],
  },
  pocketarcade: {
    'grape-handheld': ['handheld', {}, 'table', '#f7dacb', '#c2e2d4'],
    'lemon-handheld': [
      'handheld',
      { shell: '#f0c648', keys: '#e2604a', screen: '#a9cfe8' },
      'table',
      '#d5e3ee',
      '#f3cdbc',
    ],
    'cherry-handheld': [
      'handheld',
      { shell: '#d9513c', keys: '#fff0d0', screen: '#d6dc8a' },
      'terrazzo',
      '#f2e8da',
      '#7fb0a5',
    ],
    'blue-robot': [
      'robot',
      { shell: '#e2846a', trim: '#5f8fb5', screen: '#2a2440' },
      'stripes',
      '#eef2ec',
      '#d6e4e6',
    ],
  },
};
const looks = Object.assign({}, ...Object.values(stores));
export const productNames = Object.keys(looks);
export const sellerOf = (name) => Object.keys(stores).find((seller) => name in stores[seller]);

/** Scale factors for drawings that would look too small or too large. The bottom of the drawing stays in place. */
const zooms = {
  mug: 1.28,
  vase: 1.06,
  bowl: 1.16,
  teapot: 1.06,
  candle: 1.14,
  handbag: 1.06,
  sneaker: 1.06,
  ring: 1.1,
  serum: 1.1,
  cream: 1.12,
  lipstick: 1.12,
  tea: 1.08,
  honey: 1.2,
  headphones: 1.04,
  camera: 1.1,
  speaker: 1.08,
  robot: 1.04,
};
const oddZooms = { bunny: 0.9, tall: 0.84, pearls: 1.2 };
const zoomOf = (kind, { animal, shape, kind: plant }) =>
  oddZooms[animal ?? shape ?? plant] ?? zooms[kind] ?? 1;

export const drawProduct = (name) => {
  const [kind, colours] = looks[name];
  return drawings[kind](colours);
};
export const lookOf = (name) => {
  const [kind, colours, set, wall, accent] = looks[name];
  return {
    zoom: zoomOf(kind, colours),
    flat: ['watch', 'necklace', 'earrings'].includes(kind),
    set,
    wall,
    accent,
  };
};
