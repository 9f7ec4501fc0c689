import { drawProduct, lookOf } from './catalog.mjs';
import {
  across,
  blur,
  dark,
  group,
  inHands,
  inside,
  light,
  line,
  linear,
  oval,
  path,
  radial,
  random,
  times,
  turn,
  volume,
} from './pen.mjs';

/** The badges that stores give to their viewers: shape, colours of the enamel and the metal, product in the middle. */
export const badges = {
  'first-firing': ['scallop', '#3f7d62', '#e8b04a', 'rainy-day-teapot'],
  'green-thumb': ['shield', '#e9c9a6', '#b9793f', 'blooming-cactus'],
  'ember-hunter': ['hexagon', '#40256b', '#ffb347', 'ember-drake'],
  'tide-watcher': ['circle', '#2c6f9e', '#c9d4de', 'harbor-wave'],
  'first-in-line': ['circle', '#e2573b', '#f1f1f4', 'ember-runner'],
  'night-reader': ['circle', '#27345e', '#e8b04a', 'evening-poems'],
  'slow-morning': ['scallop', '#f0b35a', '#9a5b34', 'hilltop-honey'],
  'bear-hug': ['scallop', '#f39a9f', '#fff1dc', 'barnaby-bear'],
  'high-score': ['hexagon', '#5b49d6', '#9ff0d0', 'cherry-handheld'],
};

const MIDDLE = 200;
const point = (angle, radius) => [
  MIDDLE + radius * Math.sin((angle * Math.PI) / 180),
  MIDDLE - radius * Math.cos((angle * Math.PI) / 180),
];
const polygon = (corners, radius) => {
  const at = (i) => point((360 / corners) * i, radius);
  const halfway = (i) => at(i).map((value, axis) => (value + at(i + 1)[axis]) / 2);
  const sides = Array.from({ length: corners }, (_, i) => {
    const [near, far] = [halfway(i), halfway(i + 1)].map((end) =>
      end.map((value, axis) => at(i + 1)[axis] + (value - at(i + 1)[axis]) * 0.3),
    );
    return `${i ? 'L' : 'M'}${near} Q${at(i + 1)} ${far}`;
  });
  return `${sides.join(' ')}Z`;
};
const outlines = {
  circle: (r) => `M${MIDDLE - r} ${MIDDLE}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0Z`,
  hexagon: (r) => polygon(6, r * 1.08),
  scallop: (r) => {
    const petals = 14;
    const arcs = Array.from(
      { length: petals },
      (_, i) => `A${r * 0.22} ${r * 0.22} 0 0 1 ${point((360 / petals) * (i + 1), r * 0.95)}`,
    );
    return `M${point(0, r * 0.95)} ${arcs.join(' ')}Z`;
  },
  shield: (r) =>
    `M${MIDDLE} ${MIDDLE - r * 1.04}Q${MIDDLE + r * 0.5} ${MIDDLE - r * 0.82} ${MIDDLE + r * 0.93} ${MIDDLE - r * 0.8}` +
    `Q${MIDDLE + r * 1.06} ${MIDDLE + r * 0.55} ${MIDDLE} ${MIDDLE + r * 1.08}` +
    `Q${MIDDLE - r * 1.06} ${MIDDLE + r * 0.55} ${MIDDLE - r * 0.93} ${MIDDLE - r * 0.8}` +
    `Q${MIDDLE - r * 0.5} ${MIDDLE - r * 0.82} ${MIDDLE} ${MIDDLE - r * 1.04}Z`,
};

const rays = (colour) =>
  times(16, (i) =>
    turn(i * 22.5, MIDDLE, MIDDLE, path(`M200 200L182 0H218Z`, light(colour, 0.35), { opacity: 0.45 })),
  );
const glints = () =>
  times(7, () => {
    const [x, y] = point(random(0, 360), random(96, 128));
    const size = random(3, 7);
    return path(
      `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`,
      '#ffffff',
      { opacity: 0.85 },
    );
  });

/** An enamel pin, 400 by 400, on a transparent background. */
export const drawBadge = (name) => {
  const [shape, enamel, metal, product] = badges[name];
  const outline = outlines[shape];
  const field = outline(146);
  const { zoom } = lookOf(product);
  return [
    group(
      { filter: volume({ depth: 9, shade: 0.45, shine: 0.75 }) },
      path(
        outline(180),
        linear([0, 0, 1, 1], light(metal, 0.55), metal, dark(metal, 0.35), light(metal, 0.2)),
      ),
    ),
    line(outline(164), across(dark(metal, 0.4), light(metal, 0.5), dark(metal, 0.3)), 3, { opacity: 0.7 }),
    path(field, radial([0.42, 0.34, 0.75], light(enamel, 0.3), enamel, dark(enamel, 0.35))),
    inside(
      field,
      rays(enamel),
      glints(),
      oval(206, 290, 92, 13, dark(enamel, 0.8), { opacity: 0.5, filter: blur(7) }),
      inHands(() =>
        group(
          { transform: `translate(200 288) scale(${0.45 * zoom}) translate(-300 -484)` },
          drawProduct(product),
        ),
      ),
    ),
    line(field, dark(metal, 0.45), 4, { opacity: 0.65 }),
    inside(field, path('M40 130Q150 20 330 70L300 110Q160 80 70 190Z', '#ffffff', { opacity: 0.16 })),
  ].join('');
};
