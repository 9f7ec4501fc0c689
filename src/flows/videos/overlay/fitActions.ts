/** Heights of the two button groups and the product stack beside a video, from top to bottom; 0 if missing. */
interface ActionHeights {
  upper: number;
  lower: number;
  stack: number;
}

/** The smallest scale at which the buttons are still easy to hit. */
const SMALLEST = 0.8;

/**
 * Returns whether the two button groups and the product stack must be side by side instead of one below the other, and
 * the scale at which they fit into the height `room`.
 */
export const fitActions = (room: number, { upper, lower, stack }: ActionHeights) => {
  const scaleOf = (needed: number) => (room > 0 && needed > room ? room / needed : 1);
  const scale = scaleOf(upper + lower + stack);
  if (scale >= SMALLEST) return { isBeside: false, scale };
  return { isBeside: true, scale: scaleOf(Math.max(upper, lower)) };
};
