import { useCurrentShowRef } from '@/appComponents/currentShow/useCurrentShowRef';
import { isGiveawayAvailableShowRef } from '@/services/giveaways/GiveawayServiceHelper';

/** The current show, or undefined if it can't have giveaways. */
export const useGiveawayShowRef = () => {
  const showRef = useCurrentShowRef();
  return isGiveawayAvailableShowRef(showRef) ? showRef : undefined;
};
