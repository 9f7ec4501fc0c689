import { ErrorReasons } from '@/api/errors';
import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { findErrorInfo } from '@/services/errors/findErrorInfo';
import { onErrorJoinShow } from './onErrorJoinShow';

/**
 * Opens the gate page if the viewer lacks the show's token or membership, and alerts any other error. A nested show
 * alerts a missing token too, instead of opening the page.
 */
export const useHandleLiveStreamCreateTokenError = (show: CurrentShow, isNested: boolean) => {
  const navigation = useKesNavigation();
  return usePersistFn((tokenKind: Parameters<typeof onErrorJoinShow>[2], error: unknown) => {
    const { identifier: liveStreamId, isNftGated, isPatreonGated } = showInfo(show);
    const params = { liveStreamId };
    if (!isNested && isNftGated && findErrorInfo(error, ErrorReasons.NFT_PERMISSION_DENIED))
      navigation.push('_wallet', { screen: 'chooseWallet', params });
    else if (isPatreonGated && findErrorInfo(error, ErrorReasons.PATREON_PERMISSION_DENIED))
      navigation.push('_patreon', { screen: 'loginPatreon', params });
    else onErrorJoinShow('live', liveStreamId, tokenKind, error);
  });
};
