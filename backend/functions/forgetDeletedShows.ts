import { watchListEntriesOf } from '@backend/handlers/shows/updateAnnouncement';
import type { Hub } from '@backend/hub/hub';
import type { Documents } from '@backend/market';
import { asapScheduler, observeOn } from 'rxjs';
import { Timestamp } from '@/wire/values';

const announcement = /^upcomingShows\/(?<id>[^/]+)$/;

/** A store's document carries a copy of the show that comes next. */
const announceNextShow = (documents: Documents, sellerId: string) => {
  const [next] = documents.list('upcomingShows', {
    where: [
      ['userId', '==', sellerId],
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

/** Owners delete an announced show by its document alone: its copies go with it. */
export const forgetDeletedShows = ({ documents }: Pick<Hub, 'documents'>) => {
  documents.commits$.pipe(observeOn(asapScheduler)).subscribe((paths) => {
    for (const path of paths) {
      const id = announcement.exec(path)?.groups?.id;
      if (!id || documents.has(path)) continue;
      for (const entry of watchListEntriesOf(documents, id)) documents.delete(entry);
      for (const store of documents.list('stores', { where: [['upcomingShowId', '==', id]] }))
        announceNextShow(documents, store.id);
    }
  });
};
