import { distinctUntilChanged, of } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useGiveawayShowRef } from './useGiveawayShowRef';

/** The giveaway that is open for entries. Changes to it are ignored, so that new entrants don't re-render the tiles. */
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
