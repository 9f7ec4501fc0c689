import type { Documents } from '@backend/market';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { announceNextShow } from './announceNextShow';
import { updateAnnouncement } from './updateAnnouncement';

/**
 * Removes a finished show from the upcoming shows, even if it was held early. Its seller's page then shows the next
 * one.
 */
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
