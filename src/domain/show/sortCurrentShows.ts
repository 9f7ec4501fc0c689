import type { CurrentShow } from './CurrentShow';
import { showInfo } from './showInfo';

const startOf = (show: CurrentShow) => showInfo(show).relevantDate?.getTime() ?? Number.MAX_VALUE;

/** Shows without a date come last. */
export const sortCurrentShowsByStartTime = (shows: CurrentShow[]) =>
  [...shows].sort((a, b) => startOf(a) - startOf(b));

/** Puts the shows that are on air first, and otherwise keeps the order. */
export const sortCurrentShowsByIsLive = (shows: CurrentShow[]) => {
  const isLive = (show: CurrentShow) => Boolean(showInfo(show).activeLiveStreamId);
  return [...shows.filter(isLive), ...shows.filter((show) => !isLive(show))];
};
