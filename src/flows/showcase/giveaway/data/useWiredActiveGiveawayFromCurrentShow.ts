import { distinctUntilChanged, of } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useGiveawayShowRef } from './useGiveawayShowRef';

/** The giveaway that is open for entries, as it was when first seen: a new entrant redraws no tile. */
export const useWiredActiveGiveawayFromCurrentShow = () => {
  const showRef = useGiveawayShowRef();
  const { giveawayServiceHelper } = useServiceFactory();
  return useObservable(
    () =>
      showRef
        ? giveawayServiceHelper.activeGiveaway(showRef).pipe(distinctUntilChanged((a, b) => a?.id === b?.id))
        : of(null),
    `active-giveaway-${JSON.stringify(showRef)}`,
    null,
  );
};
