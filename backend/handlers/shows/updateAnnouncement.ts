import type { Documents } from '@backend/market';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';

/** The paths of an announced show's copies on the users' watch lists. */
export const watchListEntriesOf = (documents: Documents, id: string) =>
  documents
    .list('profiles')
    .map(({ id: uid }) => `privateProfiles/${uid}/watchLists/${id}`)
    .filter((entry) => documents.has(entry));

/** Changes an announced show, and its copies on the users' watch lists. */
export const updateAnnouncement = (documents: Documents, id: string, changes: Partial<UpcomingShow>) => {
  documents.update(`upcomingShows/${id}`, changes);
  for (const entry of watchListEntriesOf(documents, id))
    documents.set(entry, { upcomingShow: changes }, { merge: true });
};
