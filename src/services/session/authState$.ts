import { Observable, shareReplay } from 'rxjs';
import { cloud, type User } from '@/services/cloud';

/** Who is signed in, asked of the sign-in service once for the whole run. */
export const authState$ = new Observable<User | null>((subscriber) =>
  cloud.auth.onAuthStateChanged({
    next: (user) => subscriber.next(user),
    error: (failure) => subscriber.error(failure),
    complete: () => subscriber.complete(),
  }),
).pipe(shareReplay(1));
