import { Observable, shareReplay } from 'rxjs';
import { cloud, type User } from '@/services/cloud';

/** The signed-in user, or null. All subscribers share one listener for as long as the app runs. */
export const authState$ = new Observable<User | null>((subscriber) =>
  cloud.auth.onAuthStateChanged({
    next: (user) => subscriber.next(user),
    error: (failure) => subscriber.error(failure),
    complete: () => subscriber.complete(),
  }),
).pipe(shareReplay(1));
