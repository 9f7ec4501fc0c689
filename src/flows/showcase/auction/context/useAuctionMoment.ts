import { use } from 'react';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AuctionContext } from './AuctionContext';

/** The auction as it stands now, for what is drawn anew with it. */
export const useAuctionMoment = () => {
  const context = use(AuctionContext);
  if (!context) throw new Error('There is no AuctionContextProvider around this component');
  const [auction] = useBehaviorSubject(context.auction$);
  const [currentBid] = useBehaviorSubject(context.currentBid$);
  const [expired] = useBehaviorSubject(context.expired$);
  return { auction, currentBid, expired };
};
