import { at, box, type Canvas, dot, fade, line, shape } from './brush';
import { drawHairBehind, drawHairInFront } from './hair';
import type { Look } from './look';
import type { Pose } from './pose';

const SHADE = 'rgba(50, 20, 40, 0.14)';
const INK = '#2c1a22';

const torso = new Path2D(
  'M-20,-6 C-30,10 -62,12 -80,34 C-96,56 -94,150 -92,260 L92,260 C94,150 96,56 80,34 C62,12 30,10 20,-6 Z',
);
const neckline = new Path2D('M-20,-6 Q0,24 20,-6');
const throat = new Path2D('M-17,-8 Q0,20 17,-8 Z');
const bib = new Path2D('M-40,52 Q0,62 40,52 L44,100 Q70,130 70,260 L-70,260 Q-70,130 -44,100 Z');
const straps = new Path2D('M-38,56 Q-40,28 -26,8 M38,56 Q40,28 26,8');
const neck = new Path2D('M-16,-48 L-17,-6 Q0,18 17,-6 L16,-48 Z');
const face = new Path2D('M-41,-10 C-42,-52 42,-52 41,-10 C41,22 24,49 0,49 C-24,49 -41,22 -41,-10 Z');
const beard = new Path2D(
  'M-42,-4 C-42,32 -24,55 0,55 C24,55 42,32 42,-4 C38,14 26,20 0,18 C-26,20 -38,14 -42,-4 Z',
);
const nose = new Path2D('M2,1 Q7,11 -1,13');
const glasses = new Path2D(
  'M-32,-3 a14,13 0 1,0 28,0 a14,13 0 1,0 -28,0 M4,-3 a14,13 0 1,0 28,0 a14,13 0 1,0 -28,0 M-4,-5 Q0,-8 4,-5',
);

/** Draws the host with the neck at 0, 0. The table is drawn over the lower part afterwards. */
export const drawHost = (c: Canvas, look: Look, pose: Pose) => {
  const head = { x: pose.sway * 3, y: -66 + pose.nod * 2 };
  const headTurn = { turn: pose.tilt * 0.06 };
  at(c, head.x, head.y, () => drawHairBehind(c, look), headTurn);
  shape(c, look.skin, neck);
  shape(c, SHADE, neck);
  shape(c, look.top, torso);
  shape(
    c,
    fade(c, [-90, 40, 90, 120], 'rgba(255,255,255,0.14)', 'rgba(255,255,255,0)', 'rgba(40,10,50,0.2)'),
    torso,
  );
  shape(c, look.skin, throat);
  line(c, SHADE, 4, neckline);
  if (look.apron) {
    line(c, look.apron, 10, straps);
    shape(c, look.apron, bib);
    box(c, 'rgba(255,255,255,0.13)', -26, 128, 52, 40, [4, 4, 18, 18]);
  }
  at(c, head.x, head.y, () => drawHead(c, look, pose), headTurn);
};

const drawHead = (c: Canvas, look: Look, pose: Pose) => {
  for (const side of [-1, 1]) {
    dot(c, look.skin, side * 41, 2, 15, 21);
    dot(c, SHADE, side * 41, 3, 7, 11);
    if (look.earrings) dot(c, look.earrings, side * 43, 20, 8, 14);
  }
  shape(c, look.skin, face);
  shape(
    c,
    fade(c, [-40, -30, 40, 40], 'rgba(255,255,255,0.12)', 'rgba(255,255,255,0)', 'rgba(90,20,40,0.13)'),
    face,
  );
  for (const side of [-1, 1]) dot(c, 'rgba(232, 80, 80, 0.2)', side * 26, 17, 20, 14);
  if (look.hasBeard) shape(c, look.hair, beard);
  for (const side of [-1, 1]) drawEye(c, side, look, pose);
  line(c, 'rgba(80, 20, 30, 0.4)', 3, nose);
  drawMouth(c, pose.mouthOpen);
  drawHairInFront(c, look);
  if (look.hasGlasses) line(c, INK, 3, glasses);
};

const drawEye = (c: Canvas, side: number, look: Look, { eyesClosed, gaze, brows }: Pose) => {
  const browColour = look.hairStyle === 'scarf' ? INK : look.hair;
  at(c, side * 18 + gaze.x * 3, -3 + gaze.y * 2, () => {
    line(
      c,
      browColour,
      4,
      new Path2D(`M-9,${-16 - brows * 4} Q${side},${-21 - brows * 5} 9,${-16 - brows * 4}`),
    );
    if (eyesClosed > 0.6) line(c, INK, 3, new Path2D('M-7,1 Q0,6 7,1'));
    else {
      dot(c, INK, 0, 0, 12, 15 * (1 - eyesClosed));
      dot(c, '#ffffff', 2, -3, 4.5);
    }
  });
};

const drawMouth = (c: Canvas, open: number) => {
  const bottom = 34 + open * 13;
  const mouth = new Path2D(
    `M-16,24 Q0,${28 - open * 2} 16,24 Q12,${bottom} 0,${bottom + 1} Q-12,${bottom} -16,24 Z`,
  );
  shape(c, '#6b2030', mouth);
  c.save();
  c.clip(mouth);
  box(c, '#ffffff', -14, 20, 28, 10 + open, 4);
  dot(c, '#ef8079', 0, bottom + 5, 20, 14);
  c.restore();
};

interface Point {
  x: number;
  y: number;
}

/** One soft sleeve from the shoulder past the elbow to the hand. */
export const drawArm = (c: Canvas, { top }: Look, shoulder: Point, elbow: Point, hand: Point) => {
  const sleeve = new Path2D(`M${shoulder.x},${shoulder.y} Q${elbow.x},${elbow.y} ${hand.x},${hand.y}`);
  line(c, SHADE, 43, sleeve);
  line(c, top, 38, sleeve);
};

/** An open hand that points up from the wrist at 0, 0. */
export const drawOpenHand = (c: Canvas, { skin, top }: Look) => {
  line(c, skin, 15, new Path2D('M0,6 L0,-10'));
  dot(c, skin, 0, -16, 26, 26);
  line(
    c,
    skin,
    7.5,
    new Path2D('M-8,-22 L-12,-38 M-2,-24 L-4,-43 M5,-24 L5,-42 M10,-20 L14,-35 M-9,-12 L-21,-22'),
  );
  box(c, top, -18, -2, 36, 20, 8);
};

/** Fingers over the edge of what the hand holds. */
export const drawHoldingFingers = (c: Canvas, { skin }: Look) => {
  for (const x of [-13, -4, 5, 14]) {
    line(c, skin, 8.5, new Path2D(`M${x},8 L${x},-7`));
    line(c, SHADE, 1.5, new Path2D(`M${x + 4.5},8 L${x + 4.5},-5`));
  }
};
