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
import { presses$ } from '@/services/async/presses$';
import { returnToForeground$ } from '@/services/async/returnToForeground$';
import { makeDebug } from '@/services/debug';
import { askForAWhile } from '@/services/rest/askForAWhile';
import { openTries } from '@/services/rest/openTries';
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
/** Whoever comes later is somebody else, who must find neither address nor card. */
const TIME_TO_COME_BACK = 10 * MINUTE;

const screenCount$ = new BehaviorSubject(0);
let lastPress = 0;
const hasLeft = () => Math.abs(Date.now() - lastPress) >= TIME_TO_COME_BACK;
const isBuying = () => screenCount$.value > 0 && !hasLeft();

/** For what would open over a product, a checkout, a receipt or a live show: resolves once none is open. */
export const afterBuying = () =>
  firstValueFrom(
    combineLatest([screenCount$, openRooms$]).pipe(
      debounceTime(0),
      filter(([screenCount, rooms]) => screenCount === 0 && rooms.length === 0),
    ),
  );

/** Also who has only proved a phone number so far: the receipt on the screen is still the guest's. */
const isGuest = async (uid: string) =>
  uid === currentUserId() && (uid === unmergedGuest.current?.phoneUid || (await isCurrentUserGuest()));

/** Signs a guest out, and nobody else. Whoever may have just paid without an answer stays: another guest would pay again. */
const clearInTurn = inTurn(async () => {
  try {
    const uid = currentUserId();
    if (!uid || !(await isGuest(uid))) return;
    if ((await openTries.hasAny(uid, TIME_TO_COME_BACK)) || (await isBuyingElsewhere())) return;
    // The guest may have got an account in another window. Without a connection, what is known here must do.
    await askForAWhile(refreshAuthToken);
    if (!(await isGuest(uid))) return;
    await logout();
    unmergedGuest.current = undefined;
  } catch (failure) {
    debug.error('Error clear guest user: %s', failure);
  }
});
let clearing = Promise.resolve();

/** Whoever buys next must not do so as the guest who is being signed out. */
export const guestCleared = () => clearing;

/** Ends the visit of a guest who is not buying any more. */
export const clearGuest = () => {
  if (isBuying()) return;
  if (!screenCount$.value) unmergedGuest.current = undefined;
  clearing = clearInTurn();
};

const stay = () => {
  lastPress = Date.now();
};
const onPress = () => {
  // This press may be the next person's.
  if (hasLeft()) clearGuest();
  stay();
};

/** Ends the visit of a guest who has closed the app while buying, or has gone away from it. */
export const useClearGuestUser = () =>
  useEffect(() => {
    const looks = merge(returnToForeground$, interval(MINUTE))
      .pipe(startWith(undefined))
      .subscribe(clearGuest);
    looks.add(presses$.subscribe(onPress));
    looks.add(currentUserId$.pipe(skip(1)).subscribe(stay));
    looks.add(answerOtherWindows(isBuying));
    return () => looks.unsubscribe();
  }, []);

/** A guest stays signed in while any screen that calls this is open: one of them may give way to another. */
export const useClearGuestUserOnUnmounted = () =>
  useEffect(() => {
    screenCount$.next(screenCount$.value + 1);
    return () => {
      screenCount$.next(screenCount$.value - 1);
      setTimeout(() => screenCount$.value || clearGuest());
    };
  }, []);
