import { useEffect } from 'react';
import { filter } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';
import { audienceStatus } from '@/domain/giveaway/giveawayStates';
import { useGiveawayShowRef } from '@/flows/showcase/giveaway/data/useGiveawayShowRef';
import { useGiveawayStream } from '@/flows/showcase/giveaway/data/useGiveawayStream';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Checks again whenever the page comes into view: the viewer may have been away to share. */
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
