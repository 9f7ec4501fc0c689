import { map } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { filterWith } from '@/services/observables/filterWith';
import { myUserGroups } from '@/services/session/myUserGroups';
import { sellersImFollowing } from './viewer';

/** If `required` is missing, everybody qualifies; if it is empty, nobody does. */
export const doIQualify = (mine: readonly string[], required?: readonly string[] | null) =>
  !required || required.some((group) => mine.includes(group));

export const canISee = (groups: readonly string[]) => (show: CurrentShow) => {
  switch (show.type) {
    case 'event':
      return doIQualify(groups, show.event.visibilityGroupIds);
    case 'upcomingShow':
      return doIQualify(groups, show.upcomingShow.userGroupIds);
    case 'liveShow':
    case 'replay': {
      const { userGroupIds, primary } = show.liveStream;
      return doIQualify(groups, userGroupIds) && primary.status?.initialized === true;
    }
    case 'promotion':
    case 'seller':
      return true;
  }
};

export const amIFollowing = (followed: readonly string[]) => (show: CurrentShow) => {
  switch (show.type) {
    case 'liveShow':
    case 'replay':
      return followed.includes(show.liveStream.primary.userId);
    case 'upcomingShow':
      return followed.includes(show.upcomingShow.userId);
    default:
      throw new Error(`Should not check for following with ${show.type}`);
  }
};

export const filterShowsWithUserGroups = filterWith(myUserGroups.pipe(map(canISee)));
export const filterFollowing = filterWith(sellersImFollowing.pipe(map(amIFollowing)));

/** Returns the first list, followed by the shows of the second one that it lacks. */
export const joinShows = (first: readonly CurrentShow[], second: readonly CurrentShow[]) => {
  const known = new Set(first.map((show) => showInfo(show).identifier));
  return [...first, ...second.filter((show) => !known.has(showInfo(show).identifier))];
};

/** Removes upcoming shows whose live show is in the list too. */
export const filterUpcomingShowWithExistingLiveStreamId = map((shows: readonly CurrentShow[]) => {
  const live = new Set(shows.map((show) => show.type === 'liveShow' && show.liveStream.id));
  return shows.filter(
    (show) =>
      show.type !== 'upcomingShow' ||
      !show.upcomingShow.liveStreamId ||
      !live.has(show.upcomingShow.liveStreamId),
  );
});
