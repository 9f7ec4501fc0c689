import { useEffect } from 'react';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { useShowcaseRouteParams } from '@/flows/showcase/context/useShowcaseRouteParams';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useIsCurrentUserAnonymous } from '@/services/session/useIsCurrentUserAnonymous';

/** The latest start for each viewer and show. Only the room that started last reports the stop. */
const latestRuns = new Map<string, number>();
const runOf = (uid: string, liveStreamId: string) => `${uid}_${liveStreamId}`;

/** Reports to the server when this viewer starts and stops watching. */
export const useTrackWatchingLiveStream = () => {
  const { livestreamsService } = useServiceFactory();
  const { id: liveStreamId, title, primary } = useCurrentShowAsLiveStreamDangerously();
  const { videoOnly, commentsOnly } = useShowcaseRouteParams();
  const uid = useCurrentUserId();
  const profile = useCurrentUserProfile();
  const isAnonymous = useIsCurrentUserAnonymous();
  const isAppActive = useIsAppActive();
  const areChannelsOpen = useRTMService() !== undefined;
  const deviceId = useDeviceId();
  const linkId = useCurrentShareLinkId();
  const hostName = fullDisplayName(primary.profile);
  const isNamed = Boolean(profile?.firstName && profile.lastName);
  const isWatching = !isAnonymous && isNamed && isAppActive && areChannelsOpen && !videoOnly && !commentsOnly;

  useEffect(() => {
    if (!uid || !isWatching) return;
    const run = Math.random();
    latestRuns.set(runOf(uid, liveStreamId), run);
    let hasStarted = false;
    livestreamsService
      .liveStreamApiControllerStartWatching({ liveStreamId, startWatchRequest: { deviceId } })
      .then(() => {
        hasStarted = true;
      })
      .catch(onErrorIgnore);
    AnalyticEvents.default.liveShowWatchStarted({
      showId: liveStreamId,
      title,
      userId: primary.userId,
      userName: hostName,
      buyerId: uid,
      buyerName: profile ? fullDisplayName(profile) : undefined,
      linkId,
    });
    return () => {
      const uidNow = currentUserId();
      if (!hasStarted || !uidNow || latestRuns.get(runOf(uidNow, liveStreamId)) !== run) return;
      livestreamsService.liveStreamApiControllerStopWatching({ liveStreamId }).catch(onErrorIgnore);
    };
  }, [
    uid,
    isWatching,
    liveStreamId,
    title,
    primary.userId,
    hostName,
    profile,
    deviceId,
    linkId,
    livestreamsService,
  ]);
};
