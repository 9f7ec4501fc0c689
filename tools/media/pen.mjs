/**
 * Functions that draw SVG pictures. Shapes are strings; the gradients, filters and clip paths to which they refer are
 * collected until `picture` puts everything together.
 */

let definitions = [];
let dice = 1;

const define = (tag, attributes, inner) => {
  const id = `d${definitions.length}`;
  definitions.push(`<${tag} id="${id}" ${attributes}>${inner}</${tag}>`);
  return `url(#${id})`;
};

/** Seeds `random`, so that a picture is the same every time it is drawn. */
export const seedDice = (text) => {
  dice = [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 2147483647, 7);
};
export const random = (from = 0, to = 1) => {
  dice = (dice * 48271) % 2147483647;
  return from + (dice / 2147483647) * (to - from);
};

/** SVG effects stop at the edge. So `picture` draws this much more on each side, which `render` cuts off. */
export const BLEED = 60;
export const picture = (width, height, draw, size = 1) => {
  definitions = [];
  const body = draw();
  const [wide, high] = [width + 2 * BLEED, height + 2 * BLEED];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${wide * size}" height="${high * size}" viewBox="${-BLEED} ${-BLEED} ${wide} ${high}"><defs>${definitions.join('')}</defs>${body}</svg>`;
};

// Colours

const channels = (colour) => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
const mix = (a, b, share) => {
  const other = channels(b);
  const mixed = channels(a).map((c, i) => Math.round(c + (other[i] - c) * share));
  return `#${mixed.map((c) => c.toString(16).padStart(2, '0')).join('')}`;
};
/** Mixes in a warm white or a dark violet: pure white and black would make every colour dull. */
export const light = (colour, share = 0.3) => mix(colour, '#fffaf0', share);
export const dark = (colour, share = 0.3) => mix(colour, '#24123a', share * 0.8);

// Paints

const stops = (colours) =>
  colours
    .map((stop, i) => {
      const [at, colour, opacity = 1] = Array.isArray(stop) ? stop : [i / (colours.length - 1), stop];
      return `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
    })
    .join('');
/** A gradient from one point of the shape's bounding box to another, in coordinates from 0 to 1. */
export const linear = ([x1, y1, x2, y2], ...colours) =>
  define('linearGradient', `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`, stops(colours));
export const across = (...colours) => linear([0, 0, 1, 0], ...colours);
export const down = (...colours) => linear([0, 0, 0, 1], ...colours);
export const radial = ([cx, cy, r], ...colours) =>
  define('radialGradient', `cx="${cx}" cy="${cy}" r="${r}"`, stops(colours));
export const pattern = (width, height, inner, transform = '') =>
  define(
    'pattern',
    `width="${width}" height="${height}" patternUnits="userSpaceOnUse" patternTransform="${transform}"`,
    inner,
  );

// Effects

const WIDE = 'x="-40%" y="-40%" width="180%" height="180%" color-interpolation-filters="sRGB"';
export const blur = (amount) => define('filter', WIDE, `<feGaussianBlur stdDeviation="${amount}"/>`);

/**
 * Light falls from the upper left: the near edge glows and the far edge darkens, so a flat shape looks
 * three-dimensional.
 */
export const volume = ({ depth = 14, shade = 0.5, shine = 0.5, tint = '#2a1238' } = {}) =>
  define(
    'filter',
    WIDE,
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${depth * 0.75}" result="soft"/>
<feOffset in="soft" dx="${-depth * 0.8}" dy="${-depth}" result="up"/>
<feComposite in="SourceAlpha" in2="up" operator="out" result="far"/>
<feFlood flood-color="${tint}" flood-opacity="${shade}"/><feComposite in2="far" operator="in" result="shadow"/>
<feOffset in="soft" dx="${depth * 0.6}" dy="${depth * 0.75}" result="under"/>
<feComposite in="SourceAlpha" in2="under" operator="out" result="near"/>
<feFlood flood-color="#ffffff" flood-opacity="${shine}"/><feComposite in2="near" operator="in" result="glow"/>
<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shadow"/><feMergeNode in="glow"/></feMerge>`,
  );

export const clip = (d) => define('clipPath', '', `<path d="${d}"/>`);

// Shapes

const attributes = (given) =>
  Object.entries(given)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}="${value}"`)
    .join(' ');
export const path = (d, fill, more = {}) => `<path d="${d}" ${attributes({ fill, ...more })}/>`;
export const line = (d, stroke, strokeWidth, more = {}) =>
  path(d, 'none', { stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', ...more });
export const oval = (cx, cy, rx, ry = rx, fill = '#000000', more = {}) =>
  `<ellipse ${attributes({ cx, cy, rx, ry, fill, ...more })}/>`;
export const box = (x, y, width, height, r, fill, more = {}) =>
  `<rect ${attributes({ x, y, width, height, rx: r, fill, ...more })}/>`;
export const group = (given, ...inner) => `<g ${attributes(given)}>${inner.flat(9).join('')}</g>`;
export const turn = (angle, x, y, ...inner) => group({ transform: `rotate(${angle} ${x} ${y})` }, ...inner);
export const scale = (by, x, y, ...inner) =>
  group({ transform: `translate(${x} ${y}) scale(${by}) translate(${-x} ${-y})` }, ...inner);
export const inside = (d, ...inner) => group({ clipPath: clip(d) }, ...inner);
/** The same thing several times; the function gets 0, 1, 2 … */
export const times = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

let held = false;
/** Where an object touches the ground: a dark line beneath it and a wide, soft shadow to the lower right. */
export const ground = (cx, cy, rx) =>
  held
    ? ''
    : oval(cx + rx * 0.16, cy + rx * 0.05, rx * 1.18, rx * 0.15, '#2b1338', {
        opacity: 0.3,
        filter: blur(rx * 0.09),
      }) + oval(cx, cy, rx * 0.98, Math.max(4, rx * 0.05), '#1b0a26', { opacity: 0.5, filter: blur(4) });
/** Draws something that is held in hands, without the shadow of `ground`. */
export const inHands = (draw) => {
  held = true;
  try {
    return draw();
  } finally {
    held = false;
  }
};
