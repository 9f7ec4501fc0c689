import { useEffect, useState } from 'react';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import type { Profile } from '@/domain/profile/Profile';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Invites the candidate before the camera, and closes the sheet once the candidate is there. */
export const useCallAndGetStatus = (candidate: Profile, onFailed: (failure: unknown) => void) => {
  const { id: liveStreamId, secondary } = useCurrentShowAsLiveStreamDangerously();
  const { livestreamsService } = useServiceFactory();
  const finish = useFinishPurchaseFlow();
  const fail = usePersistFn(onFailed);
  useEffect(() => {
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
  }, [livestreamsService, liveStreamId, candidate, fail]);

  // Until the invitation stands in the show, a show without a guest is no refusal.
  const isInvited = secondary?.userId === candidate.id;
  const [lastInvited, setLastInvited] = useState<Profile>();
  if (isInvited && lastInvited !== candidate) setLastInvited(candidate);

  const answered = isInvited && Boolean(secondary?.device);
  useEffect(() => {
    if (answered) finish();
  }, [answered, finish]);
  return { answered, rejected: lastInvited === candidate && !secondary };
};
