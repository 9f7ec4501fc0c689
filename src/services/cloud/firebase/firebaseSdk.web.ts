import { initializeApp } from 'firebase/app';
import * as auth from 'firebase/auth';
import * as tree from 'firebase/database';
import * as documents from 'firebase/firestore';
import * as functions from 'firebase/functions';
import * as remoteConfig from 'firebase/remote-config';
import * as files from 'firebase/storage';
import type { FirebaseSdk } from './firebaseCloud';

export const startFirebase = async (webConfiguration: string): Promise<FirebaseSdk> => {
  const app = initializeApp(JSON.parse(webConfiguration));
  return {
    app,
    auth,
    documents,
    firestore: documents.initializeFirestore(app, { ignoreUndefinedProperties: true }),
    files,
    functions,
    remoteConfig,
    tree,
    sendCode: async (phoneNumber, captchaId = '') => {
      const service = auth.getAuth(app);
      const captcha = new auth.RecaptchaVerifier(service, captchaId, { size: 'invisible' });
      return auth.signInWithPhoneNumber(service, phoneNumber, captcha);
    },
    appleCredential: (idToken, nonce) =>
      new auth.OAuthProvider('apple.com').credential({ idToken, rawNonce: nonce }),
    putFile: () => {
      throw new Error('A browser has no file addresses: use put.');
    },
    push: null,
  };
};
