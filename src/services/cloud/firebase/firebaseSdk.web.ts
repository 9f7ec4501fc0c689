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

/**
 * In ms. A puzzle counts as closed only if it stays hidden for this long: a correct solution hides it too, and the
 * captcha calls back a moment later.
 */
const CLOSED_FOR = 1000;

const isPuzzleShown = () =>
  Array.from(document.querySelectorAll('iframe[src*="/bframe"]')).some(
    (frame) => getComputedStyle(frame).visibility === 'visible',
  );

/** Rejects when the user closes the captcha's puzzle. Its iframe is only hidden then, and the SDK waits for ever. */
const unlessClosed = <Result>(sending: Promise<Result>, isSolved: () => boolean) => {
  let looking: ReturnType<typeof setInterval> | undefined;
  const closed = new Promise<never>((_, reject) => {
    let lastShown: number | undefined;
    looking = setInterval(() => {
      if (isPuzzleShown()) lastShown = Date.now();
      else if (lastShown && Date.now() - lastShown > CLOSED_FOR && !isSolved())
        reject(new Error('No code was sent. Please try again.'));
    }, 300);
  });
  return Promise.race([sending, closed]).finally(() => clearInterval(looking));
};

export const startFirebase = async (webConfiguration: string): Promise<FirebaseSdk> => {
  const app = initializeApp(JSON.parse(webConfiguration));
  // `getAuth` would also set up pop-ups and redirects. Mobile browsers would then wait for another host before the
  // first page shows.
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
      // An element can hold only one captcha, but the user may press again or ask for another code.
      const place = document.getElementById(captchaId)?.appendChild(document.createElement('div'));
      let isSolved = false;
      const callback = () => {
        isSolved = true;
      };
      const captcha = new RecaptchaVerifier(authService, place ?? captchaId, { size: 'invisible', callback });
      return unlessClosed(signInWithPhoneNumber(authService, phoneNumber, captcha), () => isSolved);
    },
    appleCredential: (idToken, nonce) =>
      new OAuthProvider('apple.com').credential({ idToken, rawNonce: nonce }),
    putFile: () => {
      throw new Error('A browser has no file addresses: use put.');
    },
    push: null,
  };
};
