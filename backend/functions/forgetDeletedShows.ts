import { announceNextShow } from '@backend/handlers/shows/announceNextShow';
import { watchListEntriesOf } from '@backend/handlers/shows/updateAnnouncement';
import type { Hub } from '@backend/hub/hub';
import { asapScheduler, observeOn } from 'rxjs';

const announcement = /^upcomingShows\/(?<id>[^/]+)$/;

/** Apps delete only the document of an upcoming show: this removes its copies from watch lists and stores. */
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
