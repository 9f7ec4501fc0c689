import { across, blur, dark, group, inside, light, line, oval, path, radial, random, times } from './pen.mjs';

/** A smooth line through points. */
const smooth = (points, tension = 1) =>
  points
    .slice(1)
    .map(([x, y], i) => {
      const [bx, by] = points[i - 1] ?? points[i];
      const [fx, fy] = points[i];
      const [ax, ay] = points[i + 2] ?? [x, y];
      const t = tension / 6;
      return `C${fx + (x - bx) * t} ${fy + (y - by) * t} ${x - (ax - fx) * t} ${y - (ay - fy) * t} ${x} ${y}`;
    })
    .join(' ');
const from = (points, tension) => `M${points[0].join(' ')} ${smooth(points, tension)}`;

/** The outline of a round body, such as a vase. `profile` lists [y, radius] from the top down. */
const outline = (cx, profile, { tilt = 0.13, tension = 1 } = {}) => {
  const [topY, topR] = profile[0];
  const [endY, endR] = profile[profile.length - 1];
  const left = profile.map(([y, r]) => [cx - r, y]);
  const right = profile.map(([y, r]) => [cx + r, y]).reverse();
  return `${from(left, tension)} A${endR} ${endR * tilt} 0 0 0 ${cx + endR} ${endY} ${smooth(right, tension)} A${topR} ${topR * tilt} 0 0 1 ${cx - topR} ${topY} Z`;
};

const finishes = {
  matte: (colour) =>
    across(
      light(colour, 0.06),
      [0.26, light(colour, 0.16)],
      [0.56, colour],
      [0.9, dark(colour, 0.34)],
      dark(colour, 0.24),
    ),
  gloss: (colour) =>
    across(
      dark(colour, 0.1),
      [0.2, light(colour, 0.16)],
      [0.42, colour],
      [0.82, dark(colour, 0.38)],
      [0.95, dark(colour, 0.26)],
      dark(colour, 0.1),
    ),
  metal: (colour) =>
    across(
      dark(colour, 0.3),
      [0.12, light(colour, 0.65)],
      [0.26, colour],
      [0.46, light(colour, 0.75)],
      [0.62, dark(colour, 0.12)],
      [0.86, dark(colour, 0.5)],
      light(colour, 0.3),
    ),
};

/** A round body with light and shadow. `more` is drawn on its surface, and clipped to the outline. */
export const turned = (
  cx,
  profile,
  colour,
  { finish = 'matte', tilt = 0.13, tension = 1, more = [] } = {},
) => {
  const d = outline(cx, profile, { tilt, tension });
  const widest = Math.max(...profile.map(([, r]) => r));
  const streak = profile.map(([y, r]) => [cx - r * 0.58, y + r * 0.1]);
  const [bottom, foot] = profile[profile.length - 1];
  return (
    path(d, finishes[finish](colour)) +
    inside(
      d,
      more,
      oval(cx + foot * 0.2, bottom + 8, widest * 1.1, widest * 0.2, dark(colour, 0.7), {
        opacity: 0.4,
        filter: blur(widest * 0.1),
      }),
      line(from(streak, tension), '#ffffff', widest * (finish === 'matte' ? 0.2 : 0.1), {
        opacity: finish === 'matte' ? 0.2 : 0.55,
        filter: blur(finish === 'matte' ? widest * 0.1 : widest * 0.025),
      }),
    )
  );
};

/** The open mouth of a vessel, seen from a little above. */
export const mouth = (cx, y, r, colour, { tilt = 0.13, wall = 7, filling } = {}) =>
  oval(cx, y, r, r * tilt, across(light(colour, 0.5), light(colour, 0.2))) +
  oval(cx, y + 1, r - wall, (r - wall) * tilt, across(dark(colour, 0.55), dark(colour, 0.2))) +
  (filling ? oval(cx, y + 4, r - wall - 3, (r - wall) * tilt - 3, filling) : '');

export const specks = (x, y, width, height, colour, count = 70, size = 2.4) =>
  group(
    { fill: colour },
    times(count, () =>
      oval(x + random(0, width), y + random(0, height), random(0.7, size), random(0.7, size), colour, {
        opacity: random(0.35, 0.9).toFixed(2),
      }),
    ),
  );

/** The lower edge of a glaze that has dripped down. */
export const drip = (x, width, top, y, waves, depth) => {
  const step = width / waves;
  const edge = Array.from({ length: waves + 1 }, (_, i) => [
    x + width - i * step,
    y + (i % 2 ? depth : 0) * random(0.5, 1.1),
  ]);
  return `M${x} ${top} H${x + width} V${edge[0][1]} ${smooth(edge, 1.3)} Z`;
};

export const ball = (cx, cy, r, colour) =>
  oval(
    cx,
    cy,
    r,
    r,
    radial(
      [0.36, 0.3, 0.75],
      light(colour, 0.55),
      [0.4, colour],
      [0.85, dark(colour, 0.3)],
      dark(colour, 0.2),
    ),
  );
