import { useEffect, useMemo, useReducer, useRef } from 'react';
import { filter, merge, mergeWith, Subject, scan, switchMap, timer } from 'rxjs';
import type { ChannelToken, ShowMessageTokens } from '@/api/models/shows';
import { useCheckIsBroadcasting } from '@/appComponents/currentShow/useCheckIsBroadcasting';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useStableRef } from '@/services/observables/useStableRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isTemporary } from '@/services/rest/isTemporary';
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

/** In ms. The wait before a failed request is repeated. It doubles after each further failure. */
const FIRST_WAIT = 10_000;
const LONGEST_WAIT = 60_000;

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

  const failuresInARow = useRef(0);
  /** Emits the token creators whose request has failed for a temporary reason. */
  const failed$ = useStableRef(() => new Subject<TokenCreators>());
  const [timesRepeated, repeat] = useReducer((times: number) => times + 1, 0);
  const requestFor = <Tokens>(
    creators: () => TokenCreators,
    send: () => Promise<Tokens>,
    showFailure: ShowFailure,
  ) =>
    requestOnce(
      async () => {
        const tokens = await send();
        failuresInARow.current = 0;
        return tokens;
      },
      (kind, error) => {
        if (!isTemporary(error)) return showFailure(kind, error);
        // Of several failures in a row, alert only the first.
        if (!failuresInARow.current++) showFailure(kind, error);
        failed$.next(creators());
      },
    );

  // biome-ignore lint/correctness/useExhaustiveDependencies: `timesRenewed` and `timesRepeated` trigger new requests
  const creators = useMemo(() => {
    switch (type) {
      case 'liveShow': {
        const request = requestFor(
          () => created,
          () =>
            livestreamsService.liveStreamApiControllerGenerateTokens({
              liveStreamId: identifier,
              generateTokenRequest: { deviceId, publish },
              gatedShowPassword,
            }),
          handleLiveStreamError,
        );
        const created: TokenCreators = {
          createRtcToken: async () => (await request('rtc')).rtc,
          createRtmTokens: () => request('rtm'),
        };
        return created;
      }
      case 'upcomingShow': {
        const request = requestFor(
          () => created,
          () =>
            upcomingShowService.upcomingShowApiControllerGenerateTokens({
              upcomingShowId: identifier,
              upcomingShowGenerateTokenRequest: { deviceId },
            }),
          (kind, error) => onErrorJoinShow('upcoming', identifier, kind, error),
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
    timesRepeated,
    livestreamsService,
    upcomingShowService,
  ]);

  useEffect(() => {
    const repeating = failed$
      .pipe(
        filter((failed) => failed === creators),
        switchMap(() => {
          const wait = Math.min(FIRST_WAIT * 2 ** (failuresInARow.current - 1), LONGEST_WAIT);
          return merge(backInTouch$, timer(wait));
        }),
      )
      .subscribe(repeat);
    return () => repeating.unsubscribe();
  }, [failed$, creators]);
  return creators;
};
