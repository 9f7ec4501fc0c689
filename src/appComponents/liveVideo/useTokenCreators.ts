import { useEffect, useMemo, useState } from 'react';
import { filter, merge, mergeWith, scan, timer } from 'rxjs';
import { type APIErrorWrapper, StatusCode } from '@/api/errors';
import type { ChannelToken, ShowMessageTokens } from '@/api/models/shows';
import { useCheckIsBroadcasting } from '@/appComponents/currentShow/useCheckIsBroadcasting';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { backInTouch$ } from '@/services/async/backInTouch$';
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

/** In ms. The wait before a failed request is repeated. It doubles after each failure. */
const FIRST_WAIT = 10_000;
const LONGEST_WAIT = 60_000;

/** Whether the same request may succeed later: the connection was lost, or the server was down or busy. */
const isPassing = (failure: unknown) =>
  !isRefusal(failure) || (failure as APIErrorWrapper).status === StatusCode.RESOURCE_EXHAUSTED;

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

  const [tries, setTries] = useState(0);
  /** The creators whose request has failed, if it may succeed later. */
  const [failed, setFailed] = useState<TokenCreators>();
  const handleFailure = (of: TokenCreators, error: unknown, showFailure: () => void) => {
    if (isPassing(error)) setFailed(of);
    // Of several tries, alert only the first.
    if (!isPassing(error) || !tries) showFailure();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: `timesRenewed` and `tries` trigger new requests
  const creators = useMemo(() => {
    switch (type) {
      case 'liveShow': {
        const request = requestOnce(
          () =>
            livestreamsService.liveStreamApiControllerGenerateTokens({
              liveStreamId: identifier,
              generateTokenRequest: { deviceId, publish },
              gatedShowPassword,
            }),
          (kind, error) => handleFailure(created, error, () => handleLiveStreamError(kind, error)),
        );
        const created: TokenCreators = {
          createRtcToken: async () => (await request('rtc')).rtc,
          createRtmTokens: () => request('rtm'),
        };
        return created;
      }
      case 'upcomingShow': {
        const request = requestOnce(
          () =>
            upcomingShowService.upcomingShowApiControllerGenerateTokens({
              upcomingShowId: identifier,
              upcomingShowGenerateTokenRequest: { deviceId },
            }),
          (kind, error) =>
            handleFailure(created, error, () => onErrorJoinShow('upcoming', identifier, kind, error)),
        );
        const created: TokenCreators = { createRtmTokens: () => request('rtm') };
        return created;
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
    tries,
    livestreamsService,
    upcomingShowService,
  ]);

  useEffect(() => {
    if (!failed || failed !== creators) return;
    const wait = Math.min(FIRST_WAIT * 2 ** tries, LONGEST_WAIT);
    const waiting = merge(backInTouch$, timer(wait)).subscribe(() => setTries(tries + 1));
    return () => waiting.unsubscribe();
  }, [failed, creators, tries]);
  return creators;
};
