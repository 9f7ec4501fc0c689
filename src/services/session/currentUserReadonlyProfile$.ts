import { shareReplay } from 'rxjs';
import { docDataWithId } from '@/services/cloud';
import { readonlyProfileDoc } from '@/services/profiles/readonlyProfileDoc';
import { skipForUnauthenticatedUsers } from './skipForUnauthenticatedUsers';

export const currentUserReadonlyProfile$ = skipForUnauthenticatedUsers(
  (uid) => docDataWithId(readonlyProfileDoc(uid)),
  null,
).pipe(shareReplay({ bufferSize: 1, refCount: true }));
