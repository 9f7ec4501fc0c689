import type { CurrentShow } from './CurrentShow';

/** An announced show whose start time has passed, on air or not. */
export const isPastShow = (show: CurrentShow) =>
  show.type === 'upcomingShow' && show.upcomingShow.startsAt.toMillis() < Date.now();
