import { useMemo, useRef, useState } from 'react';
import { filter, mergeWith, scan } from 'rxjs';
import type { ChannelToken, ShowMessageTokens } from '@/api/models/shows';
import { useCheckIsBroadcasting } from '@/appComponents/currentShow/useCheckIsBroadcasting';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useOnBackInTouch } from '@/services/async/useOnBackInTouch';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isRefusal } from '@/services/rest/isRefusal';
import { joinedShows$ } from '@/services/shows/joinedShows$';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import { onErrorJoinShow } from './onErrorJoinShow';
import { useHandleLiveStreamCreateTokenError } from './useHandleLiveStreamCreateTokenError';

interface TokenCreators {
  /** Requests the token for the video channel, which only live shows have. */
  createRtcToken?: () => Promise<ChannelToken>;
  createRtmTokens: () => Promise<ShowMessageTokens>;
}
interface TokenCreatorsOptions {
  show: CurrentShow;
  /** Whether the show is previewed on another page. */
  isNested?: boolean;
  gatedShowPassword?: string;
}
type ShowFailure = (kind: Parameters<typeof onErrorJoinShow>[2], error: unknown) => void;

/** All callers share one request. A failure is kept too, and shown only once. */
const requestOnce = <Tokens>(send: () => Promise<Tokens>, showFailure: ShowFailure) => {
  let response: Promise<Tokens> | undefined;
  return (kind: Parameters<ShowFailure>[0]) => {
    response ??= send().catch((error) => {
      showFailure(kind, error);
      throw new Error('[useTokenCreators] creating token for unsupported show');
    });
    return response;
  };
};

/**
 * Functions that request the tokens for a show's video and message channels; undefined for shows without channels. The
 * calling component must belong to a single show.
 */
export const useTokenCreators = ({
  show,
  isNested = false,
  gatedShowPassword,
}: TokenCreatorsOptions): TokenCreators | undefined => {
  const { livestreamsService, upcomingShowService } = useServiceFactory();
  const deviceId = useDeviceId();
  const publish = useCheckIsBroadcasting()(show);
  const { type } = show;
  const { identifier } = showInfo(show);
  const handleLiveStreamError = useHandleLiveStreamCreateTokenError(show, isNested);
  const timesRenewed = useLocalObservable(
    () =>
      joinedShows$.pipe(
        filter((liveStreamId) => liveStreamId === identifier),
        mergeWith(tokensEnd$),
        scan((times) => times + 1, 0),
      ),
    [identifier],
    0,
  );

  // If a request got no response because the connection was lost, it is repeated once the connection is back.
  const hasNoResponse = useRef(false);
  const [timesBack, setTimesBack] = useState(0);
  useOnBackInTouch(() => {
    if (hasNoResponse.current) setTimesBack((times) => times + 1);
    hasNoResponse.current = false;
  });
  const notingSilence =
    (showFailure: ShowFailure): ShowFailure =>
    (kind, error) => {
      hasNoResponse.current = !isRefusal(error);
      showFailure(kind, error);
    };

  // biome-ignore lint/correctness/useExhaustiveDependencies: `timesRenewed` and `timesBack` trigger new requests
  return useMemo(() => {
    switch (type) {
      case 'liveShow': {
        const request = requestOnce(
          () =>
            livestreamsService.liveStreamApiControllerGenerateTokens({
              liveStreamId: identifier,
              generateTokenRequest: { deviceId, publish },
              gatedShowPassword,
            }),
          notingSilence(handleLiveStreamError),
        );
        return {
          createRtcToken: async () => (await request('rtc')).rtc,
          createRtmTokens: () => request('rtm'),
        };
      }
      case 'upcomingShow': {
        const request = requestOnce(
          () =>
            upcomingShowService.upcomingShowApiControllerGenerateTokens({
              upcomingShowId: identifier,
              upcomingShowGenerateTokenRequest: { deviceId },
            }),
          notingSilence((kind, error) => onErrorJoinShow('upcoming', identifier, kind, error)),
        );
        return { createRtmTokens: () => request('rtm') };
      }
      default:
        return undefined;
    }
  }, [
    type,
    identifier,
    deviceId,
    publish,
    gatedShowPassword,
    timesRenewed,
    timesBack,
    livestreamsService,
    upcomingShowService,
  ]);
};
