import { CloudError, isRefusal } from '@/wire/cloudError';
import { applyWrite, type Document, type Write } from '@/wire/documents';
import { idOf, parentOf } from '@/wire/paths';
import { copyOf, encode, type Fields, Timestamp } from '@/wire/values';
import type { Listen } from './listeners';
import { type Target, withOwnWrites } from './ownWrites';
import type { RpcClient } from './rpcClient';

export interface Found {
  documents: Document[];
  /** Ids of the documents with a write that the server hasn't confirmed yet. */
  unconfirmed: Set<string>;
  fromCache: boolean;
}

/** The documents as this device sees them: the server's state, with the device's own unconfirmed writes on top. */
export interface LiveDocuments {
  listen(target: Target, next: (found: Found) => void, refused: (failure: Error) => void): () => void;
  read(target: Target, source?: 'default' | 'server' | 'cache'): Promise<Found>;
  write(write: Write): Promise<void>;
}

export const createLiveDocuments = (rpc: RpcClient, listen: Listen): LiveDocuments => {
  /** The last known state of each document on the server, by path; undefined for one that does not exist. */
  const seen = new Map<string, Fields | undefined>();
  const unconfirmed: Write[] = [];
  const redraws = new Set<() => void>();
  const redrawAll = () => {
    for (const redraw of [...redraws]) redraw();
  };

  const remember = (target: Target, documents: Document[]) => {
    if ('path' in target) seen.set(target.path, documents[0]?.data);
    else for (const { id, data } of documents) seen.set(`${target.query.collection}/${id}`, data);
  };
  const show = (target: Target, documents: Document[], fromCache: boolean): Found => ({
    ...withOwnWrites(target, documents, unconfirmed, (path) => seen.get(path)),
    fromCache,
  });

  const readCache = (target: Target): Found => {
    const isWanted = (path: string) =>
      'path' in target ? path === target.path : parentOf(path) === target.query.collection;
    const known = [...seen].flatMap(([path, data]) =>
      data && isWanted(path) ? [{ id: idOf(path), data }] : [],
    );
    const found = show(target, known, true);
    if ('path' in target && !found.documents.length && !seen.has(target.path))
      throw new CloudError('unavailable', `Not on this device, and the backend is not asked: ${target.path}`);
    return found;
  };

  const readServer = async (target: Target): Promise<Found> => {
    // `request` would wait for a lost connection. `requestNow` fails immediately, and the cache may have the documents.
    const send = rpc.isLost ? rpc.requestNow : rpc.request;
    const readDocument = async (path: string) => {
      const { data } = await send('readDocument', { path });
      return data ? [{ id: idOf(path), data }] : [];
    };
    const documents = await ('path' in target ? readDocument(target.path) : send('readQuery', target));
    remember(target, documents);
    return show(target, documents, false);
  };

  return {
    listen: (target, next, refused) => {
      let documents: Document[] | undefined;
      let last = '';
      const redraw = () => {
        if (!documents) return;
        const found = show(target, documents, false);
        const text = JSON.stringify([encode(found.documents), [...found.unconfirmed]]);
        if (text === last) return;
        last = text;
        next(found);
      };
      const onReceived = (now: Document[]) => {
        documents = now;
        remember(target, now);
        redraw();
      };
      const end = (failure: Error) => {
        redraws.delete(redraw);
        refused(failure);
      };
      redraws.add(redraw);
      const stop =
        'path' in target
          ? listen('listenToDocument', target, onReceived, end)
          : listen('listenToQuery', target, onReceived, end);
      return () => {
        redraws.delete(redraw);
        stop();
      };
    },

    read: async (target, source = 'default') => {
      if (source === 'cache') return readCache(target);
      try {
        return await readServer(target);
      } catch (failure) {
        if (source === 'server' || !isRefusal(failure, 'unavailable')) throw failure;
        const found = readCache(target);
        // The server may have documents that this device doesn't know.
        if (!found.documents.length) throw failure;
        return found;
      }
    },

    write: async (given) => {
      const write = copyOf(given);
      const { path } = write;
      const before = seen.get(path);
      unconfirmed.push(write);
      redrawAll();
      try {
        await rpc.request('commit', { writes: [write] });
        // Without a listener the server doesn't send the new state, so apply the write here.
        const isWhole = write.kind === 'set' && !write.merge;
        if (seen.get(path) === before && (seen.has(path) || isWhole))
          seen.set(path, applyWrite(before, write, Timestamp.now()));
      } finally {
        unconfirmed.splice(unconfirmed.indexOf(write), 1);
        redrawAll();
      }
    },
  };
};
