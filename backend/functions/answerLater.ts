import type { Hub } from '@backend/hub/hub';

interface LaterAnswer {
  collection: string;
  /** The status of the documents that wait for an answer. */
  status: string;
  /** In ms. */
  delay: number;
  /** Must change the document's status or delete the document, so that it isn't answered again. */
  answer(id: string): void;
}

/** Answers each document with this status after the delay, also those that were left waiting before a restart. */
export const answerLater = ({ documents }: Pick<Hub, 'documents'>, later: LaterAnswer) => {
  const { collection, status, delay, answer } = later;
  const prefix = `${collection}/`;
  const answerIfWaiting = (path: string) => {
    if (documents.get(path)?.status === status) answer(path.slice(prefix.length));
  };
  const plan = (paths: Iterable<string>) => {
    for (const path of paths)
      if (path.startsWith(prefix) && documents.get(path)?.status === status)
        setTimeout(answerIfWaiting, delay, path).unref();
  };
  plan(documents.list(collection).map(({ id }) => prefix + id));
  documents.commits$.subscribe(plan);
};
