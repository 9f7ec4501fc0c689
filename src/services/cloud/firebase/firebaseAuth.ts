import type * as Sdk from 'firebase/auth';
import type { Auth, Credential, User } from '@/services/cloud/cloud';
import type { ProviderProof } from '@/wire/protocol';
import { explainSignInFailure } from './firebaseFailures';
import type * as AuthSdk from './webAuth';

/** Requests a text message with a sign-in code. Each platform has its own check against bots. */
export type SendCode = (phoneNumber: string, captchaId?: string) => Promise<Sdk.ConfirmationResult>;

/** The parts of sign-in that differ between the packages for the web and for the phone app. */
export interface PlatformSignIn {
  sendCode: SendCode;
  appleCredential(idToken: string, nonce: string): Sdk.AuthCredential;
}

export const createFirebaseAuth = (sdk: typeof AuthSdk, auth: Sdk.Auth, platform: PlatformSignIn): Auth => {
  const known = new WeakMap<Sdk.User, User>();
  /** One object for each of the SDK's users, so that they can be compared. */
  const toUser = (user: Sdk.User): User => {
    const ours = known.get(user) ?? createUser(sdk, user);
    known.set(user, ours);
    return ours;
  };
  const toCredential = async (signingIn: Promise<Sdk.UserCredential>): Promise<Credential> => {
    const credential = await signingIn.catch(explainSignInFailure);
    const { isNewUser = false, providerId = null } = sdk.getAdditionalUserInfo(credential) ?? {};
    return { user: toUser(credential.user), additionalUserInfo: { isNewUser, providerId } };
  };
  const toAuthCredential = (proof: ProviderProof) =>
    proof.providerId === 'apple.com'
      ? platform.appleCredential(proof.idToken, proof.nonce)
      : sdk.FacebookAuthProvider.credential(proof.accessToken);
  return {
    get currentUser() {
      return auth.currentUser && toUser(auth.currentUser);
    },
    get settings() {
      return auth.settings;
    },
    onAuthStateChanged: (observer) => {
      const { next, error, complete } = typeof observer === 'function' ? { next: observer } : observer;
      return sdk.onAuthStateChanged(auth, (user) => next(user && toUser(user)), error, complete);
    },
    signOut: () => sdk.signOut(auth),
    signInWithCustomToken: (token) => toCredential(sdk.signInWithCustomToken(auth, token)),
    signInWithEmailAndPassword: (email, password) =>
      toCredential(sdk.signInWithEmailAndPassword(auth, email, password)),
    signInWithCredential: (proof) => toCredential(sdk.signInWithCredential(auth, toAuthCredential(proof))),
    signInWithPhoneNumber: async (phoneNumber, captchaId) => {
      const confirmation = await platform.sendCode(phoneNumber, captchaId).catch(explainSignInFailure);
      return { confirm: (code) => toCredential(confirmation.confirm(code)) };
    },
  };
};

const createUser = (sdk: typeof AuthSdk, user: Sdk.User): User => ({
  get uid() {
    return user.uid;
  },
  get email() {
    return user.email;
  },
  get phoneNumber() {
    return user.phoneNumber;
  },
  get displayName() {
    return user.displayName;
  },
  get providerId() {
    return user.providerId;
  },
  getIdToken: (forceRefresh) => user.getIdToken(forceRefresh).catch(explainSignInFailure),
  getIdTokenResult: (forceRefresh) => user.getIdTokenResult(forceRefresh).catch(explainSignInFailure),
  unlink: async (providerId) => {
    await sdk.unlink(user, providerId);
  },
  updateEmail: (email) => sdk.updateEmail(user, email),
  updateProfile: (profile) => sdk.updateProfile(user, profile).catch(explainSignInFailure),
});
