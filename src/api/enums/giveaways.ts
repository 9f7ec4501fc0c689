import type { WordOf } from './WordOf';

export const GiveawayItemWithIdStatusEnum = {
  Created: 'created',
  SellerPickedWinner: 'sellerPickedWinner',
  WinnerDeclined: 'winnerDeclined',
  Canceled: 'canceled',
  Finished: 'finished',
} as const;
export type GiveawayItemWithIdStatusEnum = WordOf<typeof GiveawayItemWithIdStatusEnum>;

export const SendItemStatus = {
  Processing: 'PROCESSING',
  Canceled: 'CANCELED',
  Confirmed: 'CONFIRMED',
  Rejected: ' REJECTED',
} as const;
export type SendItemStatus = WordOf<typeof SendItemStatus>;
export {
  SendItemStatus as GiveawaySendItemItemStatusEnum,
  SendItemStatus as LiveStreamAuctionSendItemItemStatusEnum,
  SendItemStatus as NormalSendItemItemStatusEnum,
};
