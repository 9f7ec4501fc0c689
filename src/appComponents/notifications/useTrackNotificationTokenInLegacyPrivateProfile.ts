import { useEffect } from 'react';
import { combineLatest, defer, EMPTY, switchMap } from 'rxjs';
import { cloud } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { notificationState$ } from '@/services/session/notificationState$';

/** Two devices of one user may register at the same moment: neither loses its entry. */
const register = (uid: string, token: string) =>
  cloud.firestore().runTransaction(async (transaction) => {
    const ref = userPrivateProfileDoc(uid);
    const profile = (await transaction.get(ref)).data();
    const deviceTokens = profile?.deviceTokens ?? [];
    if (!profile || deviceTokens.some((known) => known.token === token)) return;
    const entry = { token, registerTime: cloud.Timestamp.now() };
    transaction.set(ref, { deviceTokens: [...deviceTokens, entry] }, { merge: true });
  });

/** Writes down under which token this device is notified, for each user who signs in on it. */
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
