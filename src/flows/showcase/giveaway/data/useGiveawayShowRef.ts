import { useCurrentShowRef } from '@/appComponents/currentShow/useCurrentShowRef';
import { isGiveawayAvailableShowRef } from '@/services/giveaways/GiveawayServiceHelper';

/** The current show, where it can hold giveaways. */
export const useGiveawayShowRef = () => {
  const showRef = useCurrentShowRef();
  return isGiveawayAvailableShowRef(showRef) ? showRef : undefined;
};
