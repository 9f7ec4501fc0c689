import { useObservable } from '@/services/observables/useObservable';
import { preparationsBeforeBidding$ } from './preparationsBeforeBidding$';

/** Whether the user must still add a card or an address; null until that is known. */
export const useAuctionBiddingPrerequisites = () =>
  useObservable(preparationsBeforeBidding$, 'AuctionBiddingPrerequisites', null);
