/** How far a sheet can be pulled beyond its limits. The further it is, the more it resists. */
const GIVE = 48;
/** How far a sheet moves on after a flick: its speed times this many seconds. */
const CARRY = 0.12;

const resisted = (distance: number) => {
  'worklet';
  return GIVE * (1 - 1 / (distance / GIVE + 1));
};

/** Returns the height of a sheet that the finger pulls to `height`: beyond the limits the sheet resists. */
export const pulledHeight = (height: number, snapPoints: readonly number[], lowestIndex: number) => {
  'worklet';
  const highest = snapPoints.at(-1) ?? 0;
  const lowest = snapPoints[lowestIndex] ?? 0;
  if (height > highest) return highest + resisted(height - highest);
  return height < lowest ? lowest - resisted(lowest - height) : height;
};

/** Returns the index of the snap point where a sheet stops if released at `height`. `speed` is positive upwards. */
export const restingIndex = (
  height: number,
  speed: number,
  snapPoints: readonly number[],
  lowestIndex: number,
) => {
  'worklet';
  const aim = height + speed * CARRY;
  let nearest = lowestIndex;
  for (let index = lowestIndex + 1; index < snapPoints.length; index++)
    if (Math.abs((snapPoints[index] ?? 0) - aim) < Math.abs((snapPoints[nearest] ?? 0) - aim))
      nearest = index;
  return nearest;
};
