import { useEffect, useState } from 'react';
import { asyncScheduler, throttleTime } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { DocumentSnapshot } from '@/services/cloud';
import { captureException } from '@/services/errors/captureException';
import { firstOfEachId } from './firstOfEachId';
import type { LiveQuery } from './LiveQuery';

/** The shortest time between two updates of a busy list, in ms. */
const PERIOD = 2000;

interface LiveWindowOptions<Item> {
  query?: LiveQuery<Item>;
  pageSize: number;
  /** A new number restarts the window at the top. */
  run: number;
  isOpen: boolean;
  /** Called for every update that fills a page. */
  onFullPage(): void;
  /** Called when the window is full: the list takes over these items, and the window continues above them. */
  onFull(items: Item[]): void;
}
interface LiveWindow<Item> {
  run: number;
  boundary?: DocumentSnapshot<unknown>;
  items: Item[];
}

const nothing: never[] = [];

/** Returns the items that are new at the top of a query since the list took over the documents below. */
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
  // Many new documents at once push older ones out of the window: the list has to keep those too.
  const handOver = usePersistFn((documents: Item[]) => onFull(firstOfEachId([...documents, ...items])));

  useEffect(() => {
    if (!query || !isOpen) return;
    /** The window can only continue above a document that the server knows, so not above one that is being written. */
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
