/** In shows a second: enough to go on, however short the way. */
const FLICK = 0.5;
/** In shows: enough to go on, however slow the finger. */
const FAR = 0.25;

/** Beyond the first and the last show the row follows the finger ever more slowly. */
export const pulledPlace = (place: number, last: number) => {
  'worklet';
  const inside = Math.min(Math.max(place, 0), last);
  return inside + (place - inside) / 3;
};

/** One swipe goes one show far. Whoever flicks back at its end has thought better of it. */
export const restingIndex = (from: number, place: number, velocity: number, last: number) => {
  'worklet';
  const way = Math.sign(place - from);
  const goesOn = Math.abs(velocity) > FLICK ? Math.sign(velocity) === way : Math.abs(place - from) > FAR;
  return goesOn ? Math.min(Math.max(from + way, 0), last) : from;
};
