import { SendItemStatus } from '@/domain/enums/giveaways';
import { LiveStreamAuctionExtendSendItemStatus, LiveStreamAuctionStatus } from '@/domain/enums/shows';
import type { LiveStreamAuction } from './LiveStreamAuction';

type Auction = Pick<LiveStreamAuction, 'status' | 'sendItemStatus' | 'winnerBid'>;

export type ManageAction =
  | { type: 'finish' }
  /** Without a bid there is no winner, so the auction is cancelled instead of finished. */
  | { type: 'cancel'; isTimeOver: boolean }
  | { type: 'sendItem'; isReady: boolean };

/** What a host can do next with an auction, if anything. */
export const manageAction = (
  { status, sendItemStatus, winnerBid }: Auction,
  hasBids: boolean,
  expired: boolean,
): ManageAction | undefined => {
  switch (status) {
    case LiveStreamAuctionStatus.Ongoing:
      return hasBids ? { type: 'finish' } : { type: 'cancel', isTimeOver: expired };
    case LiveStreamAuctionStatus.Closed:
      return isUnsold(sendItemStatus) ? { type: 'sendItem', isReady: winnerBid !== undefined } : undefined;
    case LiveStreamAuctionStatus.Canceled:
      return undefined;
  }
};

/**
 * Whether the item can still be sold. False for a status from a newer server: the winner may have paid. The status of a
 * declined item begins with a blank, which a newer server may leave out.
 */
const isUnsold = (status: Auction['sendItemStatus']) => {
  const { CANCELED, REJECTED } = SendItemStatus;
  return [LiveStreamAuctionExtendSendItemStatus.NONE, CANCELED, REJECTED, REJECTED.trim()].includes(status);
};

export const canCancelAuction = ({ status, sendItemStatus }: Omit<Auction, 'winnerBid'>) =>
  status === LiveStreamAuctionStatus.Ongoing ||
  (status === LiveStreamAuctionStatus.Closed && isUnsold(sendItemStatus));

export type StatusTone = 'plain' | 'waiting' | 'good' | 'bad';
export interface StatusWord {
  text: string;
  tone: StatusTone;
}

const finished: StatusWord = { text: 'FINISHED ▶ ', tone: 'plain' };
const outcomes: Record<Auction['sendItemStatus'], StatusWord[]> = {
  [LiveStreamAuctionExtendSendItemStatus.NONE]: [{ text: 'FINISHED', tone: 'plain' }],
  [SendItemStatus.PROCESSING]: [finished, { text: 'SENT', tone: 'waiting' }],
  [SendItemStatus.CONFIRMED]: [finished, { text: 'COMPLETED', tone: 'good' }],
  [SendItemStatus.REJECTED]: [finished, { text: 'DECLINED', tone: 'bad' }],
  [SendItemStatus.CANCELED]: [finished, { text: 'CANCELED', tone: 'plain' }],
};

/** The auction's status as separate words, each with its own tone. */
export const auctionStatusWords = ({ status, sendItemStatus }: Omit<Auction, 'winnerBid'>): StatusWord[] => {
  if (status === LiveStreamAuctionStatus.Ongoing) return [{ text: 'ONGOING', tone: 'waiting' }];
  if (status === LiveStreamAuctionStatus.Canceled) return [{ text: 'CANCEL', tone: 'bad' }];
  return outcomes[sendItemStatus] ?? [];
};
