import {
  asyncScheduler,
  delay,
  distinctUntilChanged,
  filter,
  map,
  merge,
  type Observable,
  throttleTime,
} from 'rxjs';
import { cloud, collectionQuery, type Query, type QuerySnapshot } from '@/services/cloud';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

/** In ms. The API may know of a change a moment later than the app. */
const API_DELAY = 1000;

const delayUntilApiServerMayReceivedTheChanging = <Data>(snapshots$: Observable<QuerySnapshot<Data>>) =>
  snapshots$.pipe(
    filter(({ metadata }) => !metadata.hasPendingWrites),
    delay(API_DELAY),
  );

const follow = <Value, Fallback>(
  queryOf: (uid: string) => Query,
  markOf: (snapshot: QuerySnapshot) => Value,
  fallback: Fallback,
) =>
  skipForUnauthenticatedUsers(
    (uid) => collectionQuery(queryOf(uid)).pipe(delayUntilApiServerMayReceivedTheChanging, map(markOf)),
    fallback,
  ).pipe(distinctUntilChanged());

const firstId = ({ docs }: QuerySnapshot) => docs[0]?.id ?? null;
const ofBuyer = (collection: string) => (uid: string) =>
  cloud.firestore().collection(collection).where('buyerId', '==', uid);
const followings = (uid: string) =>
  cloud.firestore().collection('profiles').doc(uid).collection('followings').orderBy('timestamp', 'desc');

/**
 * Emits when other coupons may be available: after the buyer's first order, and whenever the buyer follows a seller or
 * redeems a coupon. Later orders emit only if their id happens to sort before all others.
 */
export const relatedCouponsMayChanged$: Observable<void> = merge(
  follow((uid) => ofBuyer('orders')(uid).limit(1), firstId, null),
  follow((uid) => followings(uid).limit(1), firstId, null),
  follow(ofBuyer('redeemedCoupons'), ({ docs }) => docs.length, 0),
).pipe(
  throttleTime(0, asyncScheduler),
  map(() => undefined),
);
