import { type Observable, of } from 'rxjs';
import type { Cloud, RemoteConfig } from '@/services/cloud/cloud';
import { signInProviders } from '@/services/cloud/signInProviders';
import { CloudError } from '@/wire/cloudError';
import { DOCUMENT_ID } from '@/wire/documents';
import { compare, DELETE_FIELD, type Fields, SERVER_NOW, Timestamp } from '@/wire/values';
import { createLocalConnection, type LocalConnection } from './connection';
import { createListen } from './listeners';
import { createLiveDocuments, type LiveDocuments } from './liveDocuments';
import { createLocalAuth, noTokenStorage, type TokenStorage } from './localAuth';
import { createLocalDocuments } from './localDocuments';
import { createLocalFiles } from './localFiles';
import { createLocalPush } from './localPush';
import { createRunTransaction } from './localTransactions';
import { createLocalTree } from './localTree';
import { createRpcClient, type RpcClient, type Transport } from './rpcClient';

export interface LocalCloud extends Cloud {
  connection: LocalConnection;
  close(): void;
}
interface Options {
  /** Remembers the signed-in user; without it a restart signs out. */
  tokenStorage?: TokenStorage;
  filesUrl?: string;
  /** Whether the app is visible. While it is hidden, push messages wait in the tray. */
  isVisible$?: Observable<boolean>;
}

/** The whole cloud over one transport to the local backend. */
export const createLocalCloud = (
  transport: Transport,
  { tokenStorage = noTokenStorage, filesUrl = '', isVisible$ = of(true) }: Options = {},
): LocalCloud => {
  const rpc = createRpcClient(transport);
  const auth = createLocalAuth(rpc, tokenStorage);
  const connection = createLocalConnection(rpc);
  const listen = createListen(rpc);
  const live = createLiveDocuments(rpc, listen);
  const documents = { ...createLocalDocuments(live), runTransaction: createRunTransaction(rpc) };
  const tree = createLocalTree(rpc, listen);
  return {
    firestore: () => documents,
    database: () => tree,
    auth,
    functions: createLocalFunctions(rpc),
    remoteConfig: createLocalRemoteConfig(live),
    storage: createLocalFiles(filesUrl, async () => auth.currentUser?.getIdToken()),
    push: createLocalPush(rpc, isVisible$),
    firebaseFull: signInProviders,
    serverNow: SERVER_NOW,
    databaseServerNow: { '.sv': 'timestamp' },
    fieldValueDelete: DELETE_FIELD,
    documentIdPath: DOCUMENT_ID,
    Timestamp,
    connection,
    close: rpc.close,
  };
};

const createLocalFunctions = (rpc: RpcClient): Cloud['functions'] => ({
  httpsCallable: (name) => async (data) => {
    try {
      return { data: await rpc.request('callFunction', { name, data: data ?? null }) };
    } catch (failure) {
      throw failure instanceof CloudError
        ? new CloudError(`functions/${failure.code}`, failure.message)
        : failure;
    }
  },
});

/** The values are the fields of one document, so that seed data can set them. */
const createLocalRemoteConfig = (live: LiveDocuments): RemoteConfig => {
  let active: Fields = {};
  return {
    fetchAndActivate: async () => {
      const { documents } = await live.read({ path: 'config/remoteConfig' }, 'server');
      const fetched = documents[0]?.data ?? {};
      const isNew = compare(fetched, active) !== 0;
      active = fetched;
      return isNew;
    },
    getNumber: (key) => Number(active[key]) || 0,
    getString: (key) => String(active[key] ?? ''),
  };
};
