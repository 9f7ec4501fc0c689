/*
 * Gathers the API's values for giveaways and sent items under the domain's own keys. The values
 * stay those of the API, so they can be compared with its data without a conversion. The states of
 * a giveaway decide in `giveawayStates` who may still act on it.
 */
import { GiveawayItemWithIdStatusEnum, SendItemStatus as WireSendItemStatus } from '@/api/enums/giveaways';
import {
  GiveawaySendItemItemTypeEnum,
  LiveStreamAuctionSendItemItemTypeEnum,
  NormalSendItemItemTypeEnum,
} from '@/api/enums/recordTypes';
import { ShowType } from '@/api/enums/shows';
import type { WordOf } from '@/api/enums/WordOf';

/**
 * Only `created` admits entries. The host can pick a winner in `created` and `winnerDeclined`, and
 * can also cancel in `sellerPickedWinner`; `canceled` and `finished` allow none of these.
 */
export const GiveawayItemStatus = {
  created: GiveawayItemWithIdStatusEnum.Created,
  sellerPickedWinner: GiveawayItemWithIdStatusEnum.SellerPickedWinner,
  winnerDeclined: GiveawayItemWithIdStatusEnum.WinnerDeclined,
  canceled: GiveawayItemWithIdStatusEnum.Canceled,
  finished: GiveawayItemWithIdStatusEnum.Finished,
} as const;
export type GiveawayItemStatus = WordOf<typeof GiveawayItemStatus>;

export const GiveawayItemSourceType = {
  liveStream: ShowType.LiveStream,
  upcomingShow: ShowType.UpcomingShow,
} as const;
export type GiveawayItemSourceType = WordOf<typeof GiveawayItemSourceType>;

export const SendItemStatus = {
  PROCESSING: WireSendItemStatus.Processing,
  CONFIRMED: WireSendItemStatus.Confirmed,
  REJECTED: WireSendItemStatus.Rejected,
  CANCELED: WireSendItemStatus.Canceled,
} as const;
export type SendItemStatus = WordOf<typeof SendItemStatus>;

/**
 * Joins one value from each of three API enums, so that a single type covers the three kinds.
 */
export const SendItemType = {
  normal: NormalSendItemItemTypeEnum.Normal,
  giveaway: GiveawaySendItemItemTypeEnum.Giveaway,
  liveStreamAuction: LiveStreamAuctionSendItemItemTypeEnum.LiveStreamAuction,
} as const;
export type SendItemType = WordOf<typeof SendItemType>;
