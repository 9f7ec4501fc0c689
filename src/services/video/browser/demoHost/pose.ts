/** The host's pose at one moment. Values such as `mouthOpen` go from 0 to 1. */
export interface Pose {
  sway: number;
  nod: number;
  tilt: number;
  eyesClosed: number;
  /** Where the eyes look: -1 left or up, 1 right or down. */
  gaze: { x: number; y: number };
  brows: number;
  mouthOpen: number;
  /** How far the product is out from under the table; a little over 1 while it arrives. */
  lift: number;
  product: number;
  productTurn: number;
  /** How far the free hand is raised, and how it turns. */
  raised: number;
  handTurn: number;
}

const SECONDS_PER_PRODUCT = 7;

const clamp = (value: number) => Math.min(1, Math.max(0, value));
const smooth = (value: number) => clamp(value) ** 2 * (3 - 2 * clamp(value));
/** Rises from the first to the second moment and falls from the third to the last. */
const during = (time: number, [from, full, until, end]: [number, number, number, number]) =>
  smooth((time - from) / (full - from)) * smooth((end - time) / (end - until));
/** Goes from 0 to 1, and overshoots a little before it settles. */
const springy = (value: number) => 1 + 2.4 * (clamp(value) - 1) ** 3 + 1.4 * (clamp(value) - 1) ** 2;

export const poseAt = (seconds: number): Pose => {
  const product = Math.floor(seconds / SECONDS_PER_PRODUCT);
  const shown = seconds % SECONDS_PER_PRODUCT;
  const greets = product % 2 === 0;
  const talks = during(seconds % 4.3, [0, 0.2, 3.1, 3.4]);
  const looksAtProduct = during(shown, [0.2, 0.5, 1.5, 1.9]);
  const blinks = Math.max(
    during(seconds % 3.7, [3, 3.07, 3.1, 3.2]),
    during(seconds % 8.9, [4, 4.07, 4.1, 4.2]),
  );
  return {
    sway: Math.sin(seconds * 0.9) * 0.7 + Math.sin(seconds * 0.37) * 0.3,
    nod: talks * Math.sin(seconds * 5.1) * 0.5 + Math.sin(seconds * 1.3) * 0.5,
    tilt: Math.sin(seconds * 0.8 + 1) * 0.6 + looksAtProduct * 0.8,
    eyesClosed: blinks,
    gaze: { x: looksAtProduct, y: looksAtProduct * 0.5 },
    brows: Math.max(looksAtProduct, talks * Math.max(0, Math.sin(seconds * 1.9))),
    mouthOpen: talks * (0.2 + 0.8 * Math.abs(Math.sin(seconds * 8.3) * Math.sin(seconds * 5.2 + 1))),
    lift: springy(shown / 0.9) * smooth((SECONDS_PER_PRODUCT - shown) / 0.5),
    product,
    productTurn: Math.sin(seconds * 2.2) * 0.09,
    raised: during(shown, [2.4, 3, 5, 5.7]) * (greets ? 1 : 0.6),
    handTurn: greets ? Math.sin(seconds * 9) * 0.28 : Math.sin(seconds * 3) * 0.2,
  };
};
