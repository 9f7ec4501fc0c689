import { combineLatest, map, type Observable, of, switchMap } from 'rxjs';
import { type AuctionTimerSettings, timerSettingsOf } from '@/domain/auction/auctionTimer';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { syncTimestamp } from './syncTimestamp';

export const auctionsOf = (liveStreamId: string) =>
  cloud.firestore().collection('liveStreams').doc(liveStreamId).collection<LiveStreamAuction>('auctions');

/** The bids that count, the newest first. */
export const countedBids$ = (liveStreamId: string, auctionId: string, limit: number) =>
  collectionDataWithId(
    auctionsOf(liveStreamId)
      .doc(auctionId)
      .collection<AuctionBid>('bids')
      .where('isValid', '==', true)
      .where('isUserBlocked', '==', false)
      .orderBy('createdAt', 'desc')
      .limit(limit),
  );

export interface AuctionNews {
  auction?: LiveStreamAuction;
  currentBid?: AuctionBid;
  timerSettings?: AuctionTimerSettings;
}

/** A show's newest auction with its leading bid. One that was cancelled leaves none, not the one before. */
export const auctionNews$ = (liveStreamId: string): Observable<AuctionNews> =>
  collectionDataWithId(auctionsOf(liveStreamId).orderBy('createdAt', 'desc').limit(1)).pipe(
    switchMap(([auction]): Observable<AuctionNews> => {
      if (!auction || auction.status === LiveStreamAuctionStatus.Canceled) return of({});
      return combineLatest([syncTimestamp(), countedBids$(liveStreamId, auction.id, 1)]).pipe(
        map(([clock, [currentBid]]) => ({
          auction,
          currentBid,
          timerSettings: timerSettingsOf(auction.timer, clock),
        })),
      );
    }),
  );
