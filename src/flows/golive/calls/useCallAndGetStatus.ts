import { useEffect, useState } from 'react';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import type { Profile } from '@/domain/profile/Profile';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Invites the candidate before the camera, and closes the sheet once the candidate is there. */
export const useCallAndGetStatus = (candidate: Profile, onFailed: (failure: unknown) => void) => {
  const { id: liveStreamId, secondary } = useCurrentShowAsLiveStreamDangerously();
  const { livestreamsService } = useServiceFactory();
  const finish = useFinishPurchaseFlow();
  const fail = usePersistFn(onFailed);
  const isInvited = secondary?.userId === candidate.id;
  const answered = isInvited && Boolean(secondary?.device);
  const hasAnswered = useAutoUpdatingRef(answered);
  useEffect(() => {
    // Who answered once the host had gone back from this page would be cut off by another invitation.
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

  // Until the invitation stands in the show, a show without a guest is no refusal.
  const [lastInvited, setLastInvited] = useState<Profile>();
  if (isInvited && lastInvited !== candidate) setLastInvited(candidate);

  useEffect(() => {
    if (answered) finish();
  }, [answered, finish]);
  return { answered, rejected: lastInvited === candidate && !secondary };
};
