import { shareReplay } from 'rxjs';
import { docDataWithId } from '@/services/cloud';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { skipForUnauthenticatedUsers } from './skipForUnauthenticatedUsers';

export const currentUserPrivateProfile$ = skipForUnauthenticatedUsers(
  (uid) => docDataWithId(userPrivateProfileDoc(uid)),
  null,
).pipe(shareReplay({ bufferSize: 1, refCount: true }));
