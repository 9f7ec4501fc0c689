import { useCurrentShowRef } from '@/appComponents/currentShow/useCurrentShowRef';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import { isGiveawayAvailableShowRef } from '@/services/giveaways/GiveawayServiceHelper';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';

/** The current show, where it can hold giveaways. It stays the same object while the show's document changes. */
export const useGiveawayShowRef = () => {
  const showRef = useAutoUpdatingRef(useCurrentShowRef(), isShallowEqual).current;
  return isGiveawayAvailableShowRef(showRef) ? showRef : undefined;
};
