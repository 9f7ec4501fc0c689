import { useMemo } from 'react';
import type { ChannelToken, ShowMessageTokens } from '@/api/models/shows';
import { useCheckIsBroadcasting } from '@/appComponents/currentShow/useCheckIsBroadcasting';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { onErrorJoinShow } from './onErrorJoinShow';

interface TokenCreators {
  /** Opens the video channel; live shows alone have one. */
  createRtcToken?: () => Promise<ChannelToken>;
  createRtmTokens: () => Promise<ShowMessageTokens>;
}
interface TokenCreatorsOptions {
  show: CurrentShow;
  gatedShowPassword?: string;
}
type TokenKind = Parameters<typeof onErrorJoinShow>[2];

/** One request serves all who ask. A failure is kept as well, and shown once. */
const askOnce = <Tokens>(
  ask: () => Promise<Tokens>,
  showFailure: (kind: TokenKind, error: unknown) => void,
) => {
  let answer: Promise<Tokens> | undefined;
  return (kind: TokenKind) => {
    answer ??= ask().catch((error) => {
      showFailure(kind, error);
      throw new Error('[useTokenCreators] creating token for unsupported show');
    });
    return answer;
  };
};

/** What a show room opens its channels with; nothing for shows without any. The owner of the creators serves one show. */
export const useTokenCreators = ({
  show,
  gatedShowPassword,
}: TokenCreatorsOptions): TokenCreators | undefined => {
  const { livestreamsService, upcomingShowService } = useServiceFactory();
  const deviceId = useDeviceId();
  const publish = useCheckIsBroadcasting()(show);
  const { type } = show;
  const { identifier } = showInfo(show);

  return useMemo(() => {
    switch (type) {
      case 'liveShow': {
        const ask = askOnce(
          () =>
            livestreamsService.liveStreamApiControllerGenerateTokens({
              liveStreamId: identifier,
              generateTokenRequest: { deviceId, publish },
              gatedShowPassword,
            }),
          (kind, error) => onErrorJoinShow('live', identifier, kind, error),
        );
        return { createRtcToken: async () => (await ask('rtc')).rtc, createRtmTokens: () => ask('rtm') };
      }
      case 'upcomingShow': {
        const ask = askOnce(
          () =>
            upcomingShowService.upcomingShowApiControllerGenerateTokens({
              upcomingShowId: identifier,
              upcomingShowGenerateTokenRequest: { deviceId },
            }),
          (kind, error) => onErrorJoinShow('upcoming', identifier, kind, error),
        );
        return { createRtmTokens: () => ask('rtm') };
      }
      default:
        return undefined;
    }
  }, [type, identifier, deviceId, publish, gatedShowPassword, livestreamsService, upcomingShowService]);
};
