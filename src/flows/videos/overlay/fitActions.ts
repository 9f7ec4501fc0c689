/** Heights of what stands beside a video, from top to bottom; 0 for what it lacks. */
interface ActionHeights {
  upper: number;
  lower: number;
  stack: number;
}

/** Fingers miss buttons that are smaller than this part of their size. */
const SMALLEST = 0.8;

/** Whether buttons and products stand above each other or side by side, and how much smaller than drawn. */
export const fitActions = (room: number, { upper, lower, stack }: ActionHeights) => {
  const scaleOf = (needed: number) => (room > 0 && needed > room ? room / needed : 1);
  const scale = scaleOf(upper + lower + stack);
  if (scale >= SMALLEST) return { isBeside: false, scale };
  return { isBeside: true, scale: scaleOf(Math.max(upper, lower)) };
};
