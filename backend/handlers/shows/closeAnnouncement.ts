import type { Documents } from '@backend/market';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { announceNextShow } from './announceNextShow';
import { updateAnnouncement } from './updateAnnouncement';

/** A show that was held before its hour no longer comes: its seller's page and link go on to the next one. */
export const closeAnnouncement = (documents: Documents, id: string, liveStreamId: string) => {
  const show: Partial<UpcomingShow> | undefined = documents.get(`upcomingShows/${id}`);
  // A green room that was left behind may have given way to another one.
  if (!show?.userId || show.liveStreamId !== liveStreamId) return;
  updateAnnouncement(documents, id, {
    available: false,
    historyLiveStreamIds: [...new Set(show.historyLiveStreamIds).add(liveStreamId)],
  });
  announceNextShow(documents, show.userId);
};
