import type { Documents } from '@backend/market';
import { Timestamp } from '@/wire/values';

/** Updates the copy of the seller's next upcoming show in the store's document. */
export const announceNextShow = (documents: Documents, sellerId: string) => {
  const [next] = documents.list('upcomingShows', {
    where: [
      ['userId', '==', sellerId],
      ['available', '==', true],
      ['startsAt', '>', Timestamp.now()],
    ],
    order: [['startsAt', 'asc']],
    limit: 1,
  });
  documents.update(`stores/${sellerId}`, {
    upcomingShow: next && { ...next.data, id: next.id },
    upcomingShowId: next?.id,
  });
};
