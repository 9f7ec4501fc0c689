import { at, box, type Canvas, dot, line, shape } from './brush';
import { drawHairBehind, drawHairInFront } from './hair';
import type { Look } from './look';
import type { Pose } from './pose';

const SHADE = 'rgba(60, 20, 30, 0.13)';

const torso = new Path2D(
  'M-20,-6 C-30,10 -62,12 -80,34 C-96,56 -94,150 -92,260 L92,260 C94,150 96,56 80,34 C62,12 30,10 20,-6 Z',
);
const bib = new Path2D('M-40,52 Q0,62 40,52 L44,100 Q70,130 70,260 L-70,260 Q-70,130 -44,100 Z');
const straps = new Path2D('M-38,56 Q-40,28 -26,8 M38,56 Q40,28 26,8');
const neck = new Path2D('M-16,-48 L-17,-6 Q0,18 17,-6 L16,-48 Z');
const face = new Path2D('M-41,-10 C-42,-52 42,-52 41,-10 C41,22 24,49 0,49 C-24,49 -41,22 -41,-10 Z');

/** Stands behind the table with the neck at 0, 0. */
export const drawHost = (c: Canvas, look: Look, pose: Pose) => {
  at(c, pose.sway * 4, 0, () => {
    const headAt = { x: pose.sway * 3, y: -66 + pose.nod * 2 };
    const headTurn = { turn: pose.tilt * 0.06 };
    at(c, headAt.x, headAt.y, () => drawHairBehind(c, look), headTurn);
    shape(c, look.skin, neck);
    shape(c, SHADE, neck);
    shape(c, look.top, torso);
    line(c, SHADE, 3, new Path2D('M-20,-6 Q0,24 20,-6'));
    shape(c, look.skin, new Path2D('M-17,-8 Q0,20 17,-8 Z'));
    line(c, look.apron, 11, straps);
    shape(c, look.apron, bib);
    shape(c, 'rgba(255,255,255,0.14)', new Path2D('M-26,128 h52 v26 q-26,18 -52,0 Z'));
    at(c, headAt.x, headAt.y, () => drawHead(c, look, pose), headTurn);
  });
};

const drawHead = (c: Canvas, look: Look, pose: Pose) => {
  for (const side of [-1, 1]) {
    dot(c, look.skin, side * 41, 2, 15, 21);
    dot(c, SHADE, side * 41, 3, 7, 11);
    dot(c, look.accent, side * 42, 15, 6);
  }
  shape(c, look.skin, face);
  for (const side of [-1, 1]) dot(c, 'rgba(232, 90, 90, 0.22)', side * 26, 19, 19, 13);
  for (const side of [-1, 1]) drawEye(c, side, look, pose);
  line(c, 'rgba(90, 30, 30, 0.35)', 3, new Path2D('M-3,12 Q1,17 5,12'));
  drawMouth(c, pose.mouthOpen);
  drawHairInFront(c, look);
  if (look.hasGlasses) line(c, '#3a2b35', 2.6, glasses);
};

const glasses = new Path2D(
  'M-31,-3 a13,12 0 1,0 26,0 a13,12 0 1,0 -26,0 M5,-3 a13,12 0 1,0 26,0 a13,12 0 1,0 -26,0 M-5,-5 Q0,-8 5,-5',
);

const drawEye = (c: Canvas, side: number, look: Look, { eyesClosed, gaze, brows }: Pose) => {
  at(c, side * 18, -3, () => {
    line(
      c,
      look.hair,
      3.6,
      new Path2D(`M-9,${-14 - brows * 4} Q${side * 1},${-19 - brows * 5} 9,${-14 - brows * 4}`),
    );
    if (eyesClosed > 0.6) {
      line(c, '#3a2328', 2.6, new Path2D('M-8,1 Q0,6 8,1'));
      return;
    }
    const open = 1 - eyesClosed;
    dot(c, '#ffffff', 0, 0, 17, 17 * open);
    dot(c, '#3a2328', gaze.x * 3, gaze.y * 2, 11, 12 * open);
    dot(c, '#ffffff', gaze.x * 3 + 2, gaze.y * 2 - 3, 4, 4 * open);
    line(c, '#3a2328', 2.4, new Path2D(`M-9,${-4 * open} Q0,${-12 * open} 9,${-4 * open}`));
  });
};

const drawMouth = (c: Canvas, open: number) => {
  const depth = 9 + open * 13;
  const mouth = new Path2D(
    `M-15,25 Q0,${29 - open * 2} 15,25 Q11,${25 + depth} 0,${26 + depth} Q-11,${25 + depth} -15,25 Z`,
  );
  shape(c, '#7c2634', mouth);
  c.save();
  c.clip(mouth);
  box(c, '#ffffff', -13, 22, 26, 8 + open, 4);
  dot(c, '#ef8079', 0, 30 + depth, 20, 14);
  c.restore();
  line(c, 'rgba(120, 40, 50, 0.6)', 2, new Path2D('M-17,24 Q-16,26 -14,26 M17,24 Q16,26 14,26'));
};

interface Point {
  x: number;
  y: number;
}

/** One soft sleeve from the shoulder past the elbow to the hand. */
export const drawArm = (c: Canvas, { top }: Look, shoulder: Point, elbow: Point, hand: Point) => {
  const sleeve = new Path2D(`M${shoulder.x},${shoulder.y} Q${elbow.x},${elbow.y} ${hand.x},${hand.y}`);
  line(c, SHADE, 39, sleeve);
  line(c, top, 34, sleeve);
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
  box(c, top, -16, -2, 32, 20, 7);
};

/** Fingers over the edge of what the hand holds. */
export const drawHoldingFingers = (c: Canvas, { skin }: Look) => {
  for (const x of [-13, -4, 5, 14]) {
    line(c, skin, 8.5, new Path2D(`M${x},8 L${x},-7`));
    line(c, SHADE, 1.5, new Path2D(`M${x + 4.5},8 L${x + 4.5},-5`));
  }
};
