import { useEffect, useState } from 'react';
import { asyncScheduler, throttleTime } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { DocumentSnapshot } from '@/services/cloud';
import { captureException } from '@/services/errors/captureException';
import { firstOfEachId } from './firstOfEachId';
import type { LiveQuery } from './LiveQuery';

/** How often a busy list is drawn again at most, in ms. */
const PERIOD = 2000;

interface LiveWindowOptions<Item> {
  query?: LiveQuery<Item>;
  pageSize: number;
  /** With another number the window begins anew, at the top. */
  run: number;
  isOpen: boolean;
  /** Hears of every value that fills a page. */
  onFullPage(): void;
  /** Takes over the items of a full window, which goes on above them. */
  onFull(items: Item[]): void;
}
interface LiveWindow<Item> {
  run: number;
  boundary?: DocumentSnapshot<unknown>;
  items: Item[];
}

const nothing: never[] = [];

/** What has come to the top of a query since the list took over the documents below. */
export const useLiveWindow = <Item extends { id: string }>({
  query,
  pageSize,
  run,
  isOpen,
  onFullPage,
  onFull,
}: LiveWindowOptions<Item>): Item[] => {
  const [latest, setLatest] = useState<LiveWindow<Item>>({ run, items: nothing });
  const { boundary, items } = latest.run === run ? latest : { items: nothing };
  // A burst pushes the lowest of them out of the window: the list still has to keep those.
  const handOver = usePersistFn((documents: Item[]) => onFull(firstOfEachId([...documents, ...items])));

  useEffect(() => {
    if (!query || !isOpen) return;
    /** The server does not know a document that is still on its way, and could not tell what lies above it. */
    let newestConfirmed: DocumentSnapshot<unknown> | undefined;
    const window$ = query((all) => (boundary ? all.endBefore(boundary) : all).limit(pageSize));
    const listening = window$
      .pipe(throttleTime(PERIOD, asyncScheduler, { leading: true, trailing: true }))
      .subscribe({
        next: ({ docs, querySnapshot }) => {
          newestConfirmed =
            querySnapshot.docs.find(({ metadata }) => !metadata.hasPendingWrites) ?? newestConfirmed;
          if (docs.length === pageSize) onFullPage();
          if (querySnapshot.size < pageSize)
            return setLatest({ run, boundary, items: docs.length ? docs : nothing });
          handOver(docs);
          setLatest({ run, boundary: newestConfirmed ?? boundary, items: nothing });
          newestConfirmed = undefined;
        },
        error: captureException,
      });
    return () => listening.unsubscribe();
  }, [query, pageSize, run, isOpen, boundary, onFullPage, handOver]);

  return items;
};
