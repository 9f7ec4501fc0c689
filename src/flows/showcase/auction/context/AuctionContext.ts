import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { BehaviorSubject } from 'rxjs';
import type { AuctionTimerSettings } from '@/domain/auction/auctionTimer';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';

export interface AuctionContextProps {
  activeAuctionId$: BehaviorSubject<string | undefined>;
  auction$: BehaviorSubject<LiveStreamAuction | undefined>;
  /** The newest one that counts. */
  currentBid$: BehaviorSubject<AuctionBid | undefined>;
  /** A timed auction's countdown and tail have run out. */
  expired$: BehaviorSubject<boolean>;
  /** Present while the auction is timed. */
  timerSettings$: BehaviorSubject<AuctionTimerSettings | undefined>;
  countdownTimeInSeconds: SharedValue<number>;
  /** The share of the running phase that has passed. */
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
/** Nothing outside a show room. */
export const useAuctionContext = () => use(AuctionContext);
