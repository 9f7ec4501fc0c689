import { type Observable, of } from 'rxjs';
import type { GiveawayServiceHelper, GiveawayShowRef } from '@/services/giveaways/GiveawayServiceHelper';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useGiveawayShowRef } from './useGiveawayShowRef';

/** The latest value of a stream about one giveaway; `initial` until then, or if the show can't have giveaways. */
export const useGiveawayStream = <Value>(
  giveawayId: string,
  streamOf: (giveaways: GiveawayServiceHelper, showRef: GiveawayShowRef) => Observable<Value>,
  initial: Value,
) => {
  const showRef = useGiveawayShowRef();
  const { giveawayServiceHelper } = useServiceFactory();
  return useLocalObservable(
    () => (showRef ? streamOf(giveawayServiceHelper, showRef) : of(initial)),
    [giveawayServiceHelper, showRef, giveawayId],
    initial,
  );
};
