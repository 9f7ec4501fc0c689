import { combineLatest, ignoreElements, map, merge, NEVER, Observable, share, switchMap } from 'rxjs';
import { isAppInForeground$ } from '@/services/async/isAppInForeground$';
import { cloud, type TreeSnapshot } from '@/services/cloud';
import { currentUserId$ } from '@/services/session/currentUserId$';

const valueAt = (path: string) =>
  new Observable<unknown>((subscriber) => {
    const branch = cloud.database().ref(path);
    const listener = (snapshot: TreeSnapshot) => subscriber.next(snapshot.val());
    branch.on('value', listener);
    return () => branch.off('value', listener);
  });

/**
 * Android's SDK closes a connection after a minute without use, and `.info/connected` doesn't count as use: a listener
 * on this empty path keeps it open. If the access rules refuse that, each return to the foreground and each sign-in
 * reopens it.
 */
const keepInUse$ = combineLatest([isAppInForeground$, currentUserId$]).pipe(
  switchMap(([isAppInForeground]) => (isAppInForeground ? valueAt('lineInUse') : NEVER)),
  ignoreElements(),
  share(),
);

/** Whether the realtime database can be reached. */
export const isConnected$ = merge(
  valueAt('.info/connected').pipe(map((value) => value === true)),
  keepInUse$,
);
