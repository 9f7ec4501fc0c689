import { combineLatest, map, merge, type Observable, of, ReplaySubject, share, switchMap, take } from 'rxjs';
import { type AuctionTimerSettings, type ClockSample, timerSettingsOf } from '@/domain/auction/auctionTimer';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { cloud, collectionDataWithId, collectionDataWithIdWithoutCache } from '@/services/cloud';
import { memorize } from '@/services/observables/memorize';
import { clock$, readClock } from './syncTimestamp';

export const auctionsOf = (liveStreamId: string) =>
  cloud.firestore().collection('liveStreams').doc(liveStreamId).collection<LiveStreamAuction>('auctions');

/** The newest bids, without removed ones and those of blocked users. */
export const countedBids = (liveStreamId: string, auctionId: string, limit: number) =>
  auctionsOf(liveStreamId)
    .doc(auctionId)
    .collection<AuctionBid>('bids')
    .where('isValid', '==', true)
    .where('isUserBlocked', '==', false)
    .orderBy('createdAt', 'desc')
    .limit(limit);

export interface CurrentAuction {
  auction?: LiveStreamAuction;
  currentBid?: AuctionBid;
  timerSettings?: AuctionTimerSettings;
}

const follow$ = (
  liveStreamId: string,
  getClock$: () => Observable<ClockSample>,
  listen = collectionDataWithId,
): Observable<CurrentAuction> =>
  listen(auctionsOf(liveStreamId).orderBy('createdAt', 'desc').limit(1)).pipe(
    switchMap(([auction]): Observable<CurrentAuction> => {
      if (!auction || auction.status === LiveStreamAuctionStatus.Canceled) return of({});
      return combineLatest([getClock$(), listen(countedBids(liveStreamId, auction.id, 1))]).pipe(
        map(([clock, [currentBid]]) => ({
          auction,
          currentBid,
          timerSettings: timerSettingsOf(auction.timer, clock),
        })),
      );
    }),
  );

/**
 * Emits a show's newest auction with its leading bid, or an empty object if there is none or it was cancelled.
 * The countdown stops while the device sleeps, so time and bids are read again after each interruption.
 */
export const currentAuction$ = memorize((liveStreamId: string) => {
  // Uses the clock as last known: right after a reconnect, a request for the time may take long.
  const catchUp$ = follow$(liveStreamId, () => of(readClock()), collectionDataWithIdWithoutCache).pipe(
    take(1),
  );
  return merge(follow$(liveStreamId, clock$), backInTouch$.pipe(switchMap(() => catchUp$))).pipe(
    share({ connector: () => new ReplaySubject(1) }),
  );
});
