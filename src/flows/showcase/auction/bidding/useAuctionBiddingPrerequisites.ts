import { useObservable } from '@/services/observables/useObservable';
import { preparationsBeforeBidding$ } from './preparationsBeforeBidding$';

/** Null until they are known. */
export const useAuctionBiddingPrerequisites = () =>
  useObservable(preparationsBeforeBidding$, 'AuctionBiddingPrerequisites', null);
