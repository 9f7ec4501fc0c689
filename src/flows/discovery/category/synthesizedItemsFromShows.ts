import { formatShowStartTimeGroupTitle } from '@/domain/dates/formatShowStartTime';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { isAvailableShow } from '@/flows/discovery/rows/availableShows/fetchAvailableShows';

/** A row of the grid: the header of a day, or shows side by side. */
export type CategoryItem = { type: 'header'; title: string } | { type: 'shows'; shows: CurrentShow[] };

const LIVE = 'live';

/** Groups the shows by day, in order of first appearance. Live shows form a group without a header. */
export const synthesizedItemsFromShows = (shows: CurrentShow[], columns: number): CategoryItem[] => {
  const groups = new Map<string, CurrentShow[]>();
  for (const show of shows.filter(isAvailableShow)) {
    const title =
      show.type === 'liveShow'
        ? LIVE
        : formatShowStartTimeGroupTitle(show.upcomingShow.startsAt?.toDate(), { format: 'long' });
    if (title) groups.set(title, [...(groups.get(title) ?? []), show]);
  }
  return [...groups].flatMap(([title, members]) => {
    const lines = Array.from(
      { length: Math.ceil(members.length / columns) },
      (_, line): CategoryItem => ({
        type: 'shows',
        shows: members.slice(line * columns, (line + 1) * columns),
      }),
    );
    return title === LIVE ? lines : [{ type: 'header', title }, ...lines];
  });
};
