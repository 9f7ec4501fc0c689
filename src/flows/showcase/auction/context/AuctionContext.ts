import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { BehaviorSubject } from 'rxjs';
import type { AuctionTimerSettings } from '@/domain/auction/auctionTimer';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';

export interface AuctionContextProps {
  activeAuctionId$: BehaviorSubject<string | undefined>;
  auction$: BehaviorSubject<LiveStreamAuction | undefined>;
  /** The newest valid bid. */
  currentBid$: BehaviorSubject<AuctionBid | undefined>;
  /** The countdown of a timed auction is over, and so is the grace period for late bids (`LATE_BID_GRACE`). */
  expired$: BehaviorSubject<boolean>;
  /** Holds undefined unless the current auction has a timer. */
  timerSettings$: BehaviorSubject<AuctionTimerSettings | undefined>;
  countdownTimeInSeconds: SharedValue<number>;
  /** The elapsed share of the duration or closing countdown, from 0 to 1. */
  rest: Readonly<SharedValue<number>>;
}

export const generateAuctionContextProps = (
  timerSettings$: AuctionContextProps['timerSettings$'],
  countdownTimeInSeconds: AuctionContextProps['countdownTimeInSeconds'],
  rest: AuctionContextProps['rest'],
): AuctionContextProps => ({
  activeAuctionId$: new BehaviorSubject<string | undefined>(undefined),
  auction$: new BehaviorSubject<LiveStreamAuction | undefined>(undefined),
  currentBid$: new BehaviorSubject<AuctionBid | undefined>(undefined),
  expired$: new BehaviorSubject(false),
  timerSettings$,
  countdownTimeInSeconds,
  rest,
});

export const AuctionContext = createContext<AuctionContextProps | null>(null);
/** Null outside a show room. */
export const useAuctionContext = () => use(AuctionContext);
