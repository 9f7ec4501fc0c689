/** Beyond its limits a sheet follows the finger ever more slowly, and never by more than this. */
const GIVE = 48;
/** How far a flick carries on, in seconds of its speed. */
const CARRY = 0.12;

const resisted = (distance: number) => {
  'worklet';
  return GIVE * (1 - 1 / (distance / GIVE + 1));
};

/** The height of a sheet that the finger pulls to `height`. */
export const pulledHeight = (height: number, snapPoints: readonly number[], lowestIndex: number) => {
  'worklet';
  const highest = snapPoints.at(-1) ?? 0;
  const lowest = snapPoints[lowestIndex] ?? 0;
  if (height > highest) return highest + resisted(height - highest);
  return height < lowest ? lowest - resisted(lowest - height) : height;
};

/** Where a sheet comes to rest that is let go at `height` with a speed upwards. */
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
