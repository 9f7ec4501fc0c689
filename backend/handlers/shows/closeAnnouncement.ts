import type { Documents } from '@backend/market';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { announceNextShow } from './announceNextShow';
import { updateAnnouncement } from './updateAnnouncement';

/** Takes a finished show off the upcoming ones, even if it was held early: its seller's page shows the next one. */
export const closeAnnouncement = (documents: Documents, id: string, liveStreamId: string) => {
  const show: Partial<UpcomingShow> | undefined = documents.get(`upcomingShows/${id}`);
  // Ignore an abandoned green room: the upcoming show may have been started from another one.
  if (!show?.userId || show.liveStreamId !== liveStreamId) return;
  updateAnnouncement(documents, id, {
    available: false,
    historyLiveStreamIds: [...new Set(show.historyLiveStreamIds).add(liveStreamId)],
  });
  announceNextShow(documents, show.userId);
};
