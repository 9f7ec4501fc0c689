import { getApp } from '@react-native-firebase/app';
import * as auth from '@react-native-firebase/auth';
import * as tree from '@react-native-firebase/database';
import * as documents from '@react-native-firebase/firestore';
import * as functions from '@react-native-firebase/functions';
import * as remoteConfig from '@react-native-firebase/remote-config';
import * as files from '@react-native-firebase/storage';
import { Platform } from 'react-native';
import type { FirebaseSdk } from './firebaseCloud';
import { createFirebasePush } from './firebasePush';
import { sendCodeOnAndroid } from './sendCodeOnAndroid';

/** In the phone app the configuration is part of the native build. */
export const startFirebase = async (_webConfiguration: string): Promise<FirebaseSdk> => {
  const app = getApp();
  const authService = auth.getAuth(app);
  const firestore = await documents.initializeFirestore(app, { ignoreUndefinedProperties: true });
  const phoneSdk = {
    app,
    auth,
    authService,
    documents,
    firestore,
    files,
    functions,
    remoteConfig,
    tree,
    sendCode: async (phoneNumber: string) =>
      Platform.OS === 'android'
        ? sendCodeOnAndroid(authService, phoneNumber)
        : auth.signInWithPhoneNumber(authService, phoneNumber),
    appleCredential: auth.AppleAuthProvider.credential,
    putFile: files.putFile,
    push: createFirebasePush(),
  };
  // The functions are the same ones by name and arguments, but each package has types of its own.
  return phoneSdk as unknown as FirebaseSdk;
};
