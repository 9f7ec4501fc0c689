import { useEffect } from 'react';
import {
  BehaviorSubject,
  combineLatest,
  debounceTime,
  filter,
  firstValueFrom,
  interval,
  merge,
  skip,
  startWith,
} from 'rxjs';
import { inTurn } from '@/services/async/inTurn';
import { returnToForeground$ } from '@/services/async/returnToForeground$';
import { userActivity$ } from '@/services/async/userActivity$';
import { makeDebug } from '@/services/debug';
import { pollForAWhile } from '@/services/rest/pollForAWhile';
import { unconfirmedRequests } from '@/services/rest/unconfirmedRequests';
import { refreshAuthToken } from '@/services/session/authToken$';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { isCurrentUserGuest } from '@/services/session/isCurrentUserGuest';
import { logout } from '@/services/session/logout';
import { openRooms$ } from '@/services/video/onAir$';
import { answerOtherWindows, isBuyingElsewhere } from './otherWindows';
import { unmergedGuest } from './unmergedGuest';

const debug = makeDebug('guest-checkout');

const MINUTE = 60_000;
/**
 * After this time without activity, the next user may be another person, who must not see the guest's address or card.
 */
const TIME_TO_COME_BACK = 10 * MINUTE;

const screenCount$ = new BehaviorSubject(0);
let lastActivity = 0;
const hasLeft = () => Math.abs(Date.now() - lastActivity) >= TIME_TO_COME_BACK;
const isBuying = () => screenCount$.value > 0 && !hasLeft();

/** Resolves once no product, checkout, receipt or live show is open. Await it before interrupting the user. */
export const afterBuying = () =>
  firstValueFrom(
    combineLatest([screenCount$, openRooms$]).pipe(
      debounceTime(0),
      filter(([screenCount, rooms]) => screenCount === 0 && rooms.length === 0),
    ),
  );

/** Also true between a guest's phone sign-in and the merge of both accounts, when the receipt is still the guest's. */
const isGuest = async (uid: string) =>
  uid === currentUserId() && (uid === unmergedGuest.current?.phoneUid || (await isCurrentUserGuest()));

/**
 * Signs out the current user if it is a guest. A guest whose recent order has got no response stays signed in: the
 * order may be paid, and as a new guest the buyer would pay again.
 */
const signOutInTurn = inTurn(async () => {
  try {
    const uid = currentUserId();
    if (!uid || !(await isGuest(uid))) return;
    if ((await unconfirmedRequests.hasAny(uid, TIME_TO_COME_BACK)) || (await isBuyingElsewhere())) return;
    // The guest may have created an account in another window. Only a new token shows that; when offline, the old token
    // is used.
    await pollForAWhile(refreshAuthToken);
    if (!(await isGuest(uid))) return;
    await logout();
    unmergedGuest.current = undefined;
  } catch (failure) {
    debug.error('Error clear guest user: %s', failure);
  }
});
let signingOut = Promise.resolve();

/** Resolves once a guest's sign-out is finished. Await it before a purchase, which must not start as that guest. */
export const guestCleared = () => signingOut;

/** Signs out a guest who isn't buying any more. */
export const signOutIdleGuest = () => {
  if (isBuying()) return;
  if (!screenCount$.value) unmergedGuest.current = undefined;
  signingOut = signOutInTurn();
};

const stay = () => {
  lastActivity = Date.now();
};
const onActivity = () => {
  // After a long pause, this may be another person.
  if (hasLeft()) signOutIdleGuest();
  stay();
};

/** Signs out a guest who closed the app while buying, or who hasn't used it for a while. */
export const useClearGuestUser = () =>
  useEffect(() => {
    const looks = merge(returnToForeground$, interval(MINUTE))
      .pipe(startWith(undefined))
      .subscribe(signOutIdleGuest);
    looks.add(userActivity$.subscribe(onActivity));
    looks.add(currentUserId$.pipe(skip(1)).subscribe(stay));
    looks.add(answerOtherWindows(isBuying));
    return () => looks.unsubscribe();
  }, []);

/** Signs out a guest after the last screen with this hook has closed, unless another such screen replaces it. */
export const useClearGuestUserOnUnmounted = () =>
  useEffect(() => {
    screenCount$.next(screenCount$.value + 1);
    return () => {
      screenCount$.next(screenCount$.value - 1);
      setTimeout(() => screenCount$.value || signOutIdleGuest());
    };
  }, []);
