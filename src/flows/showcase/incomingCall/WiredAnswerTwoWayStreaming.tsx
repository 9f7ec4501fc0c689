import { firstValueFrom } from 'rxjs';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { getProfileNickname } from '@/domain/profile/getProfileNickname';
import { useGoOnAir } from '@/flows/showcase/context/useGoOnAir';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { AnswerTwoWayStreaming } from './AnswerTwoWayStreaming';

/** Rings on every device on which the called viewer watches, until the call is answered or ended. */
export const WiredAnswerTwoWayStreaming = () => {
  const { id: liveStreamId, title, primary, secondary } = useCurrentShowAsLiveStreamDangerously();
  const { livestreamsService } = useServiceFactory();
  const me = useCurrentUserId();
  const device = useDeviceId();
  const goOnAir = useGoOnAir('guest');

  const describeCall = async () => ({
    showType: 'liveShow',
    showId: liveStreamId,
    title,
    userId: primary.userId,
    userName: getProfileNickname(primary.profile),
    guestId: me,
    guestNick: getProfileNickname((await firstValueFrom(currentUserProfile$)) ?? {}),
  });
  const answer = async () => {
    // Go on air before the request: the server may connect the call even if the response is lost.
    goOnAir();
    await livestreamsService.liveStreamApiControllerConnectTwoWayStream({
      liveStreamId,
      connectTwoWayStreamRequest: { device },
    });
    AnalyticEvents.default.showcaseSellerVideoCallRequestGuestAccepted(await describeCall());
  };
  const decline = async () => {
    await livestreamsService.liveStreamApiControllerEndTwoWayStream({ liveStreamId });
    AnalyticEvents.default.showcaseSellerVideoCallRequestGuestDeclined(await describeCall());
  };
  return (
    <AnswerTwoWayStreaming
      visible={!!me && secondary?.userId === me && !secondary.device && primary.device !== device}
      storeName={primary.profile.storeFrontName}
      storeAvatar={primary.profile.avatar}
      onAnswer={answer}
      onDecline={decline}
    />
  );
};
