/** In shows a second: enough to go on, however short the way. */
const FLICK = 0.6;

/** Beyond the first and the last show the row follows the finger ever more slowly. */
export const pulledPlace = (place: number, last: number) => {
  'worklet';
  const inside = Math.min(Math.max(place, 0), last);
  return inside + (place - inside) / 3;
};

/** One swipe goes one show far: past the middle, or by a flick. A flick back the same way changes nothing. */
export const restingIndex = (from: number, place: number, velocity: number, last: number) => {
  'worklet';
  const way = Math.sign(place - from);
  const goesOn = Math.abs(velocity) > FLICK ? Math.sign(velocity) === way : Math.abs(place - from) > 0.5;
  return goesOn ? Math.min(Math.max(from + way, 0), last) : from;
};
