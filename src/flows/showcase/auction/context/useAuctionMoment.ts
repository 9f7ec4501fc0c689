import { use, useCallback, useSyncExternalStore } from 'react';
import { merge } from 'rxjs';
import type { AuctionMoment } from '@/domain/auction/bidButtonState';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AuctionContext } from './AuctionContext';

const useRoomsAuction = () => {
  const context = use(AuctionContext);
  if (!context) throw new Error('There is no AuctionContextProvider around this component');
  return context;
};

/** The auction's current state. The caller re-renders with each change. */
export const useAuctionMoment = () => {
  const context = useRoomsAuction();
  const [auction] = useBehaviorSubject(context.auction$);
  const [currentBid] = useBehaviorSubject(context.currentBid$);
  const [expired] = useBehaviorSubject(context.expired$);
  return { auction, currentBid, expired };
};

/** Derives one value from the auction. The caller re-renders only when that value changes, not with every bid. */
export const useAuctionValue = <T extends boolean | string | undefined>(
  select: (moment: AuctionMoment & { auction: LiveStreamAuction | undefined }) => T,
) => {
  const { auction$, currentBid$, expired$ } = useRoomsAuction();
  const subscribe = useCallback(
    (onChange: () => void) => {
      const subscription = merge(auction$, currentBid$, expired$).subscribe(onChange);
      return () => subscription.unsubscribe();
    },
    [auction$, currentBid$, expired$],
  );
  return useSyncExternalStore(subscribe, () =>
    select({ auction: auction$.value, currentBid: currentBid$.value, expired: expired$.value }),
  );
};
