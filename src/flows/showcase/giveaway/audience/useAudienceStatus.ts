import { useEffect } from 'react';
import { filter } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';
import { audienceStatus } from '@/domain/giveaway/giveawayStates';
import { useGiveawayShowRef } from '@/flows/showcase/giveaway/data/useGiveawayShowRef';
import { useGiveawayStream } from '@/flows/showcase/giveaway/data/useGiveawayStream';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** The unmet conditions for entering. Checked again when the page is visible again, as the viewer may have shared. */
const useWiredGiveawayUnmatchedConditions = (giveawayId: string) => {
  const showRef = useGiveawayShowRef();
  const { giveawayServiceHelper } = useServiceFactory();
  const isVisible$ = useIsPageVisible$();
  useEffect(() => {
    if (!showRef) return;
    const returns = isVisible$
      .pipe(filter(Boolean))
      .subscribe(() => giveawayServiceHelper.notifyUnmatchedConditionsMayChanged(showRef, giveawayId));
    return () => returns.unsubscribe();
  }, [isVisible$, giveawayServiceHelper, showRef, giveawayId]);
  return useGiveawayStream(
    giveawayId,
    (giveaways, ref) => giveaways.getGiveawayUnmatchedConditions(ref, giveawayId),
    [],
  );
};

const useWiredIsCurrentUserEnteredGiveaway = (giveawayId: string) =>
  useGiveawayStream(
    giveawayId,
    (giveaways, ref) => giveaways.getIsCurrentUserJoinedGiveaway(ref, giveawayId),
    false,
  );

export const useAudienceStatus = (giveawayId: string) =>
  audienceStatus(
    useWiredGiveawayUnmatchedConditions(giveawayId),
    useWiredIsCurrentUserEnteredGiveaway(giveawayId),
  );
