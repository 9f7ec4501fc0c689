import type { FirebaseApp } from 'firebase/app';
import type { Auth } from 'firebase/auth';
import type * as TreeSdk from 'firebase/database';
import type { Firestore } from 'firebase/firestore';
import type * as FunctionsSdk from 'firebase/functions';
import type * as RemoteConfigSdk from 'firebase/remote-config';
import type * as FilesSdk from 'firebase/storage';
import type { Cloud, Push } from '@/services/cloud/cloud';
import { signInProviders } from '@/services/cloud/signInProviders';
import { createFirebaseAuth, type PlatformSignIn } from './firebaseAuth';
import { createFirebaseDocuments } from './firebaseDocuments';
import { explainFunctionFailure } from './firebaseFailures';
import { createFirebaseFiles, type PutFile } from './firebaseFiles';
import { createFirebaseTree } from './firebaseTree';
import type * as AuthSdk from './webAuth';
import type * as DocumentsSdk from './webDocuments';

/** The Firebase SDK as this app uses it: the packages for the web and for the phone app have the same functions. */
export interface FirebaseSdk extends PlatformSignIn {
  app: FirebaseApp;
  auth: typeof AuthSdk;
  authService: Auth;
  documents: typeof DocumentsSdk;
  firestore: Firestore;
  files: typeof FilesSdk;
  functions: typeof FunctionsSdk;
  remoteConfig: typeof RemoteConfigSdk;
  tree: typeof TreeSdk;
  putFile: PutFile;
  push: Push | null;
}

export const createFirebaseCloud = (sdk: FirebaseSdk): Cloud => {
  const { app } = sdk;
  const documents = createFirebaseDocuments(sdk.documents, sdk.firestore);
  const getRemoteConfig = () => sdk.remoteConfig.getRemoteConfig(app);
  let tree: ReturnType<Cloud['database']> | undefined;
  return {
    firestore: () => documents,
    database: () => {
      tree ??= createFirebaseTree(sdk.tree, sdk.tree.getDatabase(app));
      return tree;
    },
    auth: createFirebaseAuth(sdk.auth, sdk.authService, sdk),
    functions: {
      httpsCallable: (name) => {
        const call = sdk.functions.httpsCallable(sdk.functions.getFunctions(app), name);
        return (data) => call(data).catch(explainFunctionFailure);
      },
    },
    remoteConfig: {
      fetchAndActivate: () => sdk.remoteConfig.fetchAndActivate(getRemoteConfig()),
      getNumber: (key) => sdk.remoteConfig.getNumber(getRemoteConfig(), key),
      getString: (key) => sdk.remoteConfig.getString(getRemoteConfig(), key),
    },
    storage: createFirebaseFiles(sdk.files, () => sdk.files.getStorage(app), sdk.putFile),
    push: sdk.push,
    firebaseFull: signInProviders,
    serverNow: sdk.documents.serverTimestamp(),
    databaseServerNow: sdk.tree.serverTimestamp(),
    fieldValueDelete: sdk.documents.deleteField(),
    documentIdPath: sdk.documents.documentId(),
    Timestamp: sdk.documents.Timestamp,
  };
};
