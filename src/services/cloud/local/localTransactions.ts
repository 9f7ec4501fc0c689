import type { DocumentDatabase, Transaction } from '@/services/cloud/cloud';
import { isRefusal } from '@/wire/cloudError';
import type { Write } from '@/wire/documents';
import { copyOf } from '@/wire/values';
import { toSnapshot } from './localDocuments';
import type { RpcClient } from './rpcClient';

const TRIES = 5;

/** Runs the transaction again if a document that it has read changes before its writes arrive. */
export const createRunTransaction = (rpc: RpcClient): DocumentDatabase['runTransaction'] => {
  const runOnce = async <T>(run: (transaction: Transaction) => Promise<T>) => {
    const writes: Write[] = [];
    const versions: Record<string, number> = {};
    const result = await run({
      get: async (ref) => {
        const { data, version } = await rpc.request('readDocument', { path: ref.path });
        versions[ref.path] = version;
        const document = data ? { id: ref.id, data } : undefined;
        return toSnapshot(ref, document, { documents: [], unconfirmed: new Set(), fromCache: false });
      },
      set: ({ path }, data, options) => {
        writes.push({ path, kind: 'set', data: copyOf({ ...data }), merge: options?.merge });
      },
    });
    await rpc.request('commit', { writes, versions });
    return result;
  };
  return async (run) => {
    for (let triesLeft = TRIES; ; triesLeft--) {
      try {
        return await runOnce(run);
      } catch (failure) {
        if (triesLeft <= 1 || !isRefusal(failure, 'aborted')) throw failure;
      }
    }
  };
};
