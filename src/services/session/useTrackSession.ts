import { useEffect } from 'react';
import { catchError, combineLatest, defer, EMPTY, type Observable, switchMap } from 'rxjs';
import { serverNow } from '@/services/cloud';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { clearSessionId } from '@/services/identity/clearSessionId';
import { deviceId$ } from '@/services/identity/deviceId$';
import { getSessionId } from '@/services/identity/getSessionId';
import { currentUserId$ } from './currentUserId$';
import { notificationState$ } from './notificationState$';
import { sessionDoc } from './sessionDoc';

const debug = makeDebug('session-tracker', isDebugEnabled('sessionTracker'));

/** Writes the signed-in user's session document, again whenever the user or the push permission changes. */
export const trackedSession$: Observable<void> = combineLatest([
  currentUserId$,
  deviceId$,
  notificationState$,
]).pipe(
  switchMap(([uid, deviceId, notification]) => {
    if (notification.type === 'pending') return EMPTY;
    if (!uid) return defer(clearSessionId).pipe(catchError(ignore));
    return defer(() => Promise.all([getSessionId(), import('./sessionRecord')])).pipe(
      switchMap(([{ sessionId, newSession }, { sessionRecord }]) => {
        const record = {
          ...sessionRecord(deviceId, notification),
          ...(newSession && { loggedInAt: serverNow }),
        };
        debug('save user session data: %O', record);
        return sessionDoc(uid, sessionId).set(record, { merge: true });
      }),
      catchError(ignore),
    );
  }),
);
const ignore = (failure: unknown) => {
  onErrorIgnore(failure);
  return EMPTY;
};

export const useTrackSession = () => {
  useEffect(() => {
    const tracking = trackedSession$.subscribe({ error: onErrorIgnore });
    return () => tracking.unsubscribe();
  }, []);
};
