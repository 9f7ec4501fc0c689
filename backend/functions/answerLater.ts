import type { Hub } from '@backend/hub/hub';

interface LaterAnswer {
  collection: string;
  /** Of the documents that wait for the answer. */
  status: string;
  /** In ms. */
  delay: number;
  /** Gives the document another status. */
  answer(id: string): void;
}

/** Answers each waiting document after a while, also those that waited when the market was closed. */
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
