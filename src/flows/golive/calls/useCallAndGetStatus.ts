import { useEffect, useState } from 'react';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import type { Profile } from '@/domain/profile/Profile';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Invites the candidate to join the show on video, and closes the sheet once they have joined. */
export const useCallAndGetStatus = (candidate: Profile, onFailed: (failure: unknown) => void) => {
  const { id: liveStreamId, secondary } = useCurrentShowAsLiveStreamDangerously();
  const { livestreamsService } = useServiceFactory();
  const finish = useFinishPurchaseFlow();
  const fail = usePersistFn(onFailed);
  const isInvited = secondary?.userId === candidate.id;
  const answered = isInvited && Boolean(secondary?.device);
  const hasAnswered = useAutoUpdatingRef(answered);
  useEffect(() => {
    // If the host opens this page again, the candidate may have joined already. A new invitation would cut them off.
    if (hasAnswered.current) return;
    let isCalling = true;
    livestreamsService
      .liveStreamApiControllerCreateTwoWayStream({
        liveStreamId,
        createTwoWayStreamRequest: { secondaryUserId: candidate.id },
      })
      .catch((failure) => isCalling && fail(failure));
    return () => {
      isCalling = false;
    };
  }, [livestreamsService, liveStreamId, candidate, fail, hasAnswered]);

  // A show without a guest means that the candidate has declined, but only once the invitation has reached the show.
  const [lastInvited, setLastInvited] = useState<Profile>();
  if (isInvited && lastInvited !== candidate) setLastInvited(candidate);

  useEffect(() => {
    if (answered) finish();
  }, [answered, finish]);
  return { answered, rejected: lastInvited === candidate && !secondary };
};
