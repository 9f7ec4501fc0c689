import type { Documents } from '@backend/market';
import { LATE_BID_GRACE, naturalEndOf } from '@/domain/auction/auctionTimer';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';

export type Stored<Record> = Omit<Record, 'id'>;

export const newestBid = (documents: Documents, auction: string, onlyCounted: boolean) => {
  const [newest] = documents.list(`${auction}/bids`, {
    where: onlyCounted
      ? [
          ['isValid', '==', true],
          ['isUserBlocked', '==', false],
        ]
      : [],
    order: [['createdAt', 'desc']],
    limit: 1,
  });
  return newest && ({ ...newest.data, id: newest.id } as AuctionBid);
};

/**
 * Whether the time for bids is over. The last bid leaves time for a counterbid, even if the host has removed that last
 * bid.
 */
export const isTimeUp = (
  { timer }: Pick<LiveStreamAuction, 'timer'>,
  lastBid: Stored<AuctionBid> | undefined,
  now: number,
) => {
  if (!timer) return false;
  const naturalEnd = naturalEndOf({
    startedAt: timer.startAt.toMillis(),
    durationInSeconds: timer.durationSeconds,
  });
  const counterbidUntil = lastBid ? lastBid.createdAt.toMillis() + timer.countdownSeconds * 1000 : 0;
  return now > Math.max(naturalEnd, counterbidUntil) + LATE_BID_GRACE;
};
