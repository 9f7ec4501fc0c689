import type { Documents } from '@backend/market';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';

/** Changes an announced show, and the copies of it on people's watch lists. */
export const updateAnnouncement = (
  documents: Documents,
  id: string,
  changes: Pick<UpcomingShow, 'liveStreamId' | 'historyLiveStreamIds'>,
) => {
  documents.update(`upcomingShows/${id}`, changes);
  for (const { id: uid } of documents.list('profiles')) {
    const entry = `privateProfiles/${uid}/watchLists/${id}`;
    if (documents.has(entry)) documents.set(entry, { upcomingShow: changes }, { merge: true });
  }
};
