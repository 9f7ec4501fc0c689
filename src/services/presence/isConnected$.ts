import { combineLatest, ignoreElements, map, merge, NEVER, Observable, share, switchMap } from 'rxjs';
import { isInFront$ } from '@/services/async/isInFront$';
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
 * Android closes a line that nobody has used for a minute, and only a use opens it again. The state below is none.
 * Where the rules refuse this empty branch, each return to the app and each sign-in still is a use.
 */
const keepInUse$ = combineLatest([isInFront$, currentUserId$]).pipe(
  switchMap(([isInFront]) => (isInFront ? valueAt('lineInUse') : NEVER)),
  ignoreElements(),
  share(),
);

/** Whether the realtime database can be reached. */
export const isConnected$ = merge(
  valueAt('.info/connected').pipe(map((value) => value === true)),
  keepInUse$,
);
