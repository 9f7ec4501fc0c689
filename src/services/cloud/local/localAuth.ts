import {
  asapScheduler,
  BehaviorSubject,
  distinctUntilChanged,
  filter,
  NEVER,
  type Observable,
  observeOn,
} from 'rxjs';
import type { Auth, Credential } from '@/services/cloud/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { isRefusal } from '@/wire/cloudError';
import type { SignInWay } from '@/wire/protocol';
import { LocalUser } from './localUser';
import type { RpcClient } from './rpcClient';

/** Stores the refresh token on the device, so that the user is still signed in after a restart. */
export interface TokenStorage {
  read(): Promise<string | null>;
  write(text: string | null): Promise<void>;
  /** Emits the stored token after another window of the browser has changed it. */
  changes$: Observable<string | null>;
}
export const noTokenStorage: TokenStorage = {
  read: async () => null,
  write: async () => {},
  changes$: NEVER,
};

export const createLocalAuth = (rpc: RpcClient, tokenStorage: TokenStorage): Auth => {
  /** Undefined until it is known whether somebody is signed in. */
  const user$ = new BehaviorSubject<LocalUser | null | undefined>(undefined);

  const remembered = tokenStorage.read();
  void remembered.then((refreshToken) => refreshToken ?? user$.next(null));

  const forget = async (refreshToken: string) => {
    if ((await tokenStorage.read()) === refreshToken) await tokenStorage.write(null);
    user$.next(null);
  };
  /** Whether another window of this browser has signed in somebody else, whose stored token must stay. */
  const isOtherUserStored = async ({ uid, refreshToken: own }: LocalUser) => {
    const refreshToken = await tokenStorage.read();
    if (!refreshToken || refreshToken === own || rpc.isLost) return false;
    const latest = await rpc.request('renewIdToken', { refreshToken }).catch(() => undefined);
    return latest !== undefined && latest.user.uid !== uid;
  };
  const forgetInvalid = async (user: LocalUser, failure: unknown) => {
    if (user === user$.value && isRefusal(failure, 'auth/user-token-expired'))
      await forget(user.refreshToken);
  };

  /** A new connection has no user: sign in before any other request. */
  rpc.introduceBy(async () => {
    const user = user$.value;
    // Another window may have changed the user while this one was suspended.
    const stored = user === undefined ? await remembered : await tokenStorage.read();
    const refreshToken = stored ?? user?.refreshToken;
    if (!refreshToken) return;
    try {
      const signedIn = await rpc.requestNow('signIn', { way: 'refresh', refreshToken });
      if (user?.refreshToken === refreshToken) user.renewWith(signedIn);
      else user$.next(new LocalUser(rpc, signedIn, forgetInvalid));
    } catch (failure) {
      if (!isRefusal(failure, 'unavailable')) await forget(refreshToken);
    }
  });

  const signIn = async (way: SignInWay): Promise<Credential> => {
    const signedIn = await rpc.request('signIn', way);
    await tokenStorage.write(signedIn.refreshToken);
    const user = new LocalUser(rpc, signedIn, forgetInvalid);
    user$.next(user);
    const { isNewUser, providerId } = signedIn;
    return { user, additionalUserInfo: { isNewUser, providerId } };
  };

  const endSession = async (refreshToken: string | undefined) => {
    if (!refreshToken || rpc.isLost) return;
    await rpc.request('signOut', { refreshToken }).catch((failure) => {
      // If the connection is lost, the server has already forgotten its user.
      if (!isRefusal(failure, 'unavailable')) throw failure;
    });
  };

  /** The windows of a browser share the sign-in: signs out or changes the user when another window has done so. */
  const follow = async (refreshToken: string | null) => {
    const own = user$.value?.refreshToken;
    if (!refreshToken) {
      user$.next(null);
      await endSession(own);
    } else if (refreshToken !== own) {
      const signedIn = await rpc.request('signIn', { way: 'refresh', refreshToken });
      // Meanwhile, that user may have signed out again.
      if ((await tokenStorage.read()) === refreshToken)
        user$.next(new LocalUser(rpc, signedIn, forgetInvalid));
    }
  };
  tokenStorage.changes$.subscribe((refreshToken) => void follow(refreshToken).catch(onErrorIgnore));

  return {
    settings: { appVerificationDisabledForTesting: false },
    get currentUser() {
      return user$.value ?? null;
    },
    onAuthStateChanged: (observer) => {
      const changes$ = user$.pipe(
        filter((user) => user !== undefined),
        distinctUntilChanged((before, after) => before?.uid === after?.uid),
        observeOn(asapScheduler),
      );
      const subscription = changes$.subscribe(observer);
      return () => subscription.unsubscribe();
    },
    signOut: async () => {
      const user = user$.value;
      const refreshToken = user?.refreshToken;
      if (!user || !(await isOtherUserStored(user))) await tokenStorage.write(null);
      user$.next(null);
      await endSession(refreshToken);
    },
    signInWithCustomToken: (token) => signIn({ way: 'customToken', token }),
    signInWithEmailAndPassword: (email, password) => signIn({ way: 'password', email, password }),
    signInWithCredential: (proof) => signIn({ way: 'provider', proof }),
    signInWithPhoneNumber: async (phoneNumber) => {
      await rpc.request('sendSmsCode', { phoneNumber });
      return { confirm: (code) => signIn({ way: 'smsCode', phoneNumber, code }) };
    },
  };
};
