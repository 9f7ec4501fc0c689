import { initializeApp } from 'firebase/app';
import {
  browserLocalPersistence,
  browserSessionPersistence,
  indexedDBLocalPersistence,
  initializeAuth,
  OAuthProvider,
  RecaptchaVerifier,
  signInWithPhoneNumber,
} from 'firebase/auth';
import * as tree from 'firebase/database';
import { initializeFirestore } from 'firebase/firestore';
import * as functions from 'firebase/functions';
import * as remoteConfig from 'firebase/remote-config';
import * as files from 'firebase/storage';
import type { FirebaseSdk } from './firebaseCloud';
import * as auth from './webAuth';
import * as documents from './webDocuments';

export const startFirebase = async (webConfiguration: string): Promise<FirebaseSdk> => {
  const app = initializeApp(JSON.parse(webConfiguration));
  // `getAuth` would add pop-ups and redirects, and phones' browsers wait for another host to serve these before the first page.
  const authService = initializeAuth(app, {
    persistence: [indexedDBLocalPersistence, browserLocalPersistence, browserSessionPersistence],
  });
  return {
    app,
    auth,
    authService,
    documents,
    firestore: initializeFirestore(app, { ignoreUndefinedProperties: true }),
    files,
    functions,
    remoteConfig,
    tree,
    sendCode: async (phoneNumber, captchaId = '') => {
      // An element takes a single captcha, and people press again or ask for another code.
      const place = document.getElementById(captchaId)?.appendChild(document.createElement('div'));
      const captcha = new RecaptchaVerifier(authService, place ?? captchaId, { size: 'invisible' });
      return signInWithPhoneNumber(authService, phoneNumber, captcha);
    },
    appleCredential: (idToken, nonce) =>
      new OAuthProvider('apple.com').credential({ idToken, rawNonce: nonce }),
    putFile: () => {
      throw new Error('A browser has no file addresses: use put.');
    },
    push: null,
  };
};
