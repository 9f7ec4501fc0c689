/*
 * Holds the words for a show's audience, its auctions and its timers. Audience and timer types
 * take their values from the API, while the statuses of auctions and timers are literals defined
 * here.
 */
import { ShowPermission as WireShowPermission } from '@/api/enums/permissions';
import { CreateTimerRequestTypeEnum } from '@/api/enums/recordTypes';
import type { WordOf } from '@/api/enums/WordOf';

export { ShippingMode } from '@/api/enums/shippingMethods';

/** `None` marks a practice show. */
export const ShowPermission = {
  None: WireShowPermission.NoOne,
  All: WireShowPermission.All,
  Follower: WireShowPermission.Follower,
} as const;
export type ShowPermission = WordOf<typeof ShowPermission>;

export const LiveStreamActionType = { Auction: 'AUCTION' } as const;
export type LiveStreamActionType = WordOf<typeof LiveStreamActionType>;

/**
 * The status of the auction alone. Whether the item has been sent is tracked apart from it, in
 * `sendItemStatus`.
 */
export const LiveStreamAuctionStatus = {
  Ongoing: 'ONGOING',
  Closed: 'CLOSED',
  Canceled: 'CANCELED',
} as const;
export type LiveStreamAuctionStatus = WordOf<typeof LiveStreamAuctionStatus>;

/** What an auction's `sendItemStatus` holds until the item is sent; then it holds a `SendItemStatus`. */
export const LiveStreamAuctionExtendSendItemStatus = { NONE: 'NONE' } as const;
/**
 * Covers only 'NONE'. A type for the whole field must join it with `SendItemStatus`.
 */
export type LiveStreamAuctionExtendSendItemStatus = WordOf<typeof LiveStreamAuctionExtendSendItemStatus>;

export const TimerStatus = { RUNNING: 'RUNNING', TERMINATED: 'TERMINATED' } as const;
export type TimerStatus = WordOf<typeof TimerStatus>;

/**
 * Taken from the enum of the request that creates a timer.
 */
export const TimerType = { DATE_TIME: CreateTimerRequestTypeEnum.DateTime } as const;
export type TimerType = WordOf<typeof TimerType>;
