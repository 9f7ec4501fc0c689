import type { Hub } from '@backend/hub/hub';

interface DelayedHandling {
  collection: string;
  /** The status of the documents to handle. */
  status: string;
  /** In ms. */
  delay: number;
  /** Must change the document's status or delete the document, so that it isn't handled again. */
  handle(id: string): void;
}

/** Handles each document with this status after the delay, also those that were left waiting before a restart. */
export const handleLater = ({ documents }: Pick<Hub, 'documents'>, later: DelayedHandling) => {
  const { collection, status, delay, handle } = later;
  const prefix = `${collection}/`;
  const handleIfWaiting = (path: string) => {
    if (documents.get(path)?.status === status) handle(path.slice(prefix.length));
  };
  const plan = (paths: Iterable<string>) => {
    for (const path of paths)
      if (path.startsWith(prefix) && documents.get(path)?.status === status)
        setTimeout(handleIfWaiting, delay, path).unref();
  };
  plan(documents.list(collection).map(({ id }) => prefix + id));
  documents.commits$.subscribe(plan);
};
