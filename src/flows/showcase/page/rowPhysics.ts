/** A swipe that is faster than this moves on, however short it is. In shows per second. */
const FLICK = 0.5;
/** A slower swipe moves on if it is longer than this. In shows. */
const FAR = 0.25;

/** Beyond the first and the last show, the row moves only a third as far as the finger. */
export const pulledPlace = (place: number, last: number) => {
  'worklet';
  const inside = Math.min(Math.max(place, 0), last);
  return inside + (place - inside) / 3;
};

/** Returns the show at which a swipe ends, at most one further. Flicking back at the end cancels the swipe. */
export const restingIndex = (from: number, place: number, velocity: number, last: number) => {
  'worklet';
  const way = Math.sign(place - from);
  const goesOn = Math.abs(velocity) > FLICK ? Math.sign(velocity) === way : Math.abs(place - from) > FAR;
  return goesOn ? Math.min(Math.max(from + way, 0), last) : from;
};
