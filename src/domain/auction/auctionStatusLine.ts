import { SendItemStatus } from '@/domain/enums/giveaways';
import { LiveStreamAuctionExtendSendItemStatus, LiveStreamAuctionStatus } from '@/domain/enums/shows';
import type { AuctionBid, LiveStreamAuction } from './LiveStreamAuction';

type Auction = Pick<LiveStreamAuction, 'status' | 'sendItemStatus' | 'startingPrice'>;

/** The status line of an auction. The banner appends the bidder's name. */
export interface AuctionStatusLine {
  label: string;
  /** Missing once the item has been offered to the winner, also if they declined. */
  price?: number;
}

const sendLabels = {
  [SendItemStatus.PROCESSING]: 'Send to: ',
  [SendItemStatus.REJECTED]: 'Declined by: ',
  [SendItemStatus.CANCELED]: 'Canceled for: ',
  [SendItemStatus.CONFIRMED]: 'Received by: ',
};

export const auctionStatusLine = (
  { status, sendItemStatus, startingPrice }: Auction,
  currentBid: Pick<AuctionBid, 'bidPrice'> | undefined,
): AuctionStatusLine => {
  if (sendItemStatus !== LiveStreamAuctionExtendSendItemStatus.NONE)
    return { label: sendLabels[sendItemStatus] };
  if (!currentBid) return { label: 'Starting bid ▶︎ ', price: startingPrice };
  const label = status === LiveStreamAuctionStatus.Closed ? 'Winner bid ▶ ' : 'Top bid ▶︎ ';
  return { label, price: currentBid.bidPrice };
};

const emojis = {
  [LiveStreamAuctionExtendSendItemStatus.NONE]: '👍',
  [SendItemStatus.PROCESSING]: '👍',
  [SendItemStatus.REJECTED]: '😟',
  [SendItemStatus.CANCELED]: '😟',
  [SendItemStatus.CONFIRMED]: '🤝',
};

/** Whether the winner has accepted the item, as an emoji. */
export const statusEmoji = ({ sendItemStatus }: Pick<Auction, 'sendItemStatus'>) => emojis[sendItemStatus];
