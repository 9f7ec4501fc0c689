/** Heights of the two button groups and the product stack beside a video, from top to bottom; 0 if missing. */
interface ActionHeights {
  upper: number;
  lower: number;
  stack: number;
}

/** The smallest scale at which the buttons are still easy to hit. */
const SMALLEST = 0.8;

/** Returns whether buttons and products go side by side instead of in one column, and the scale that fits them. */
export const fitActions = (room: number, { upper, lower, stack }: ActionHeights) => {
  const scaleOf = (needed: number) => (room > 0 && needed > room ? room / needed : 1);
  const scale = scaleOf(upper + lower + stack);
  if (scale >= SMALLEST) return { isBeside: false, scale };
  return { isBeside: true, scale: scaleOf(Math.max(upper, lower)) };
};
