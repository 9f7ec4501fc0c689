import { type Observable, of } from 'rxjs';
import type { Cloud, RemoteConfig } from '@/services/cloud/cloud';
import { signInProviders } from '@/services/cloud/signInProviders';
import { CloudError } from '@/wire/cloudError';
import { DOCUMENT_ID } from '@/wire/documents';
import { compare, DELETE_FIELD, type Fields, SERVER_NOW, Timestamp } from '@/wire/values';
import { createLocalConnection, type LocalConnection } from './connection';
import { createLine, type Line, type Link } from './line';
import { createListen } from './listeners';
import { createLiveDocuments, type LiveDocuments } from './liveDocuments';
import { createLocalAuth, forgetful, type KeptText } from './localAuth';
import { createLocalDocuments } from './localDocuments';
import { createLocalFiles } from './localFiles';
import { createLocalPush } from './localPush';
import { createRunTransaction } from './localTransactions';
import { createLocalTree } from './localTree';

export interface LocalCloud extends Cloud {
  connection: LocalConnection;
  close(): void;
}
interface Options {
  /** Remembers the signed-in user; without it a restart signs out. */
  kept?: KeptText;
  filesUrl?: string;
  /** Whether the app is visible. Push messages that arrive while it isn't wait in the tray. */
  isVisible$?: Observable<boolean>;
}

/** The whole cloud over one link to the local backend. */
export const createLocalCloud = (
  link: Link,
  { kept = forgetful, filesUrl = '', isVisible$ = of(true) }: Options = {},
): LocalCloud => {
  const line = createLine(link);
  const auth = createLocalAuth(line, kept);
  const connection = createLocalConnection(line);
  const listen = createListen(line);
  const live = createLiveDocuments(line, listen);
  const documents = { ...createLocalDocuments(live), runTransaction: createRunTransaction(line) };
  const tree = createLocalTree(line, listen);
  return {
    firestore: () => documents,
    database: () => tree,
    auth,
    functions: createLocalFunctions(line),
    remoteConfig: createLocalRemoteConfig(live),
    storage: createLocalFiles(filesUrl, async () => auth.currentUser?.getIdToken()),
    push: createLocalPush(line, isVisible$),
    firebaseFull: signInProviders,
    serverNow: SERVER_NOW,
    databaseServerNow: { '.sv': 'timestamp' },
    fieldValueDelete: DELETE_FIELD,
    documentIdPath: DOCUMENT_ID,
    Timestamp,
    connection,
    close: line.close,
  };
};

const createLocalFunctions = (line: Line): Cloud['functions'] => ({
  httpsCallable: (name) => async (data) => {
    try {
      return { data: await line.request('callFunction', { name, data: data ?? null }) };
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
