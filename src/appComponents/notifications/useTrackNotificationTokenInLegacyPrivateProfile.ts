import { useEffect } from 'react';
import { combineLatest, defer, EMPTY, switchMap } from 'rxjs';
import { cloud } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { notificationState$ } from '@/services/session/notificationState$';

/** In a transaction, so that no entry is lost if two of the user's devices register at the same time. */
const register = (uid: string, token: string) =>
  cloud.firestore().runTransaction(async (transaction) => {
    const ref = userPrivateProfileDoc(uid);
    const profile = (await transaction.get(ref)).data();
    const deviceTokens = profile?.deviceTokens ?? [];
    if (!profile || deviceTokens.some((known) => known.token === token)) return;
    const entry = { token, registerTime: cloud.Timestamp.now() };
    transaction.set(ref, { deviceTokens: [...deviceTokens, entry] }, { merge: true });
  });

/** Adds this device's push token to the private profile of each user who signs in on it. */
export const useTrackNotificationTokenInLegacyPrivateProfile = () => {
  useEffect(() => {
    const tracking = combineLatest([currentUserId$, notificationState$])
      .pipe(
        switchMap(([uid, state]) =>
          uid && state.type === 'granted'
            ? defer(() => register(uid, state.token).catch(onErrorIgnore))
            : EMPTY,
        ),
      )
      .subscribe();
    return () => tracking.unsubscribe();
  }, []);
};
