import { getApp } from '@react-native-firebase/app';
import * as auth from '@react-native-firebase/auth';
import * as tree from '@react-native-firebase/database';
import * as documents from '@react-native-firebase/firestore';
import * as functions from '@react-native-firebase/functions';
import * as remoteConfig from '@react-native-firebase/remote-config';
import * as files from '@react-native-firebase/storage';
import { Platform } from 'react-native';
import { recognisedCode$ } from '@/services/signIn/recognisedCode$';
import type { FirebaseSdk } from './firebaseCloud';
import { createFirebasePush } from './firebasePush';

/**
 * Android may read the message by itself, or know the number and send none. `signInWithPhoneNumber` would then sign in
 * behind the page that asks for the code, and the code would count as expired: here the page gets it.
 * `true` lets a second message go out within a minute. Without it the SDK never answers the second call.
 */
const sendCodeOnAndroid = (authService: ReturnType<typeof auth.getAuth>, phoneNumber: string) =>
  new Promise((resolve, reject) => {
    let isSent = false;
    recognisedCode$.next('');
    auth
      .verifyPhoneNumber(authService, phoneNumber, true)
      .on('state_changed', ({ state, verificationId, code, error }) => {
        if (state === 'error') return reject(error);
        // A number that needs no message is proved by the SDK's own record, whatever is typed. The package looks there only
        // without an id, and what it tells as one is the phone number.
        const isKnown = !isSent && state === 'verified' && !code;
        const messageId = isKnown ? null : verificationId;
        const proofOf = (typed: string) => auth.PhoneAuthProvider.credential(messageId, typed);
        resolve({ confirm: (typed: string) => auth.signInWithCredential(authService, proofOf(typed)) });
        isSent = true;
        // Not before whoever has asked for the code knows of this answer.
        if (state === 'verified') setTimeout(() => recognisedCode$.next(isKnown ? '000000' : (code ?? '')));
      });
  });

/** On phones the configuration is part of the native build. */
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
