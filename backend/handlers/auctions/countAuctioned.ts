import type { Documents } from '@backend/market';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { SendItemStatus } from '@/domain/enums/giveaways';
import { LiveStreamAuctionExtendSendItemStatus, LiveStreamAuctionStatus } from '@/domain/enums/shows';
import type { Stored } from './auctionBids';

/** Whether the auction is running, or its winner can still get the item. */
const isOpen = ({ status, sendItemStatus }: Stored<LiveStreamAuction>) =>
  status !== LiveStreamAuctionStatus.Canceled &&
  (sendItemStatus === LiveStreamAuctionExtendSendItemStatus.NONE ||
    sendItemStatus === SendItemStatus.PROCESSING);

/** Returns how many pieces of a listing the seller's live shows need for the winners of their auctions. */
export const countAuctioned = (documents: Documents, sellerId: string, listingId: string) =>
  documents
    .list('liveStreams', {
      where: [
        ['primary.userId', '==', sellerId],
        ['primary.status.finished', '==', false],
      ],
    })
    .flatMap(({ id }) =>
      documents.list(`liveStreams/${id}/auctions`, { where: [['listingId', '==', listingId]] }),
    )
    .filter(({ data }) => isOpen(data as unknown as Stored<LiveStreamAuction>)).length;
