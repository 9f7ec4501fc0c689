import { addToUserStats } from '@backend/handlers/profiles/addToUserStats';
import type { Documents } from '@backend/market';
import type { LiveStream } from '@/domain/show/LiveStream';

const HOUR = 3_600_000;

/** Adds the length of a show that ends now to its host's hours. Expects the show as it was before its end. */
export const countHoursLive = (documents: Documents, { primary, startedAt }: Partial<LiveStream>) => {
  if (!primary || !startedAt || primary.status?.finished) return;
  addToUserStats(documents, primary.userId, 'hoursLive', (Date.now() - startedAt.toMillis()) / HOUR);
};
