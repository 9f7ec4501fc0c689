import type { CurrentShow } from './CurrentShow';
import { showInfo } from './showInfo';

/** An announced show keeps this id when it goes on air, unlike its `identifier`. */
export const lastingShowId = (show: CurrentShow) => {
  const { liveStream, identifier } = showInfo(show);
  return liveStream?.upcomingShow?.id ?? identifier;
};
