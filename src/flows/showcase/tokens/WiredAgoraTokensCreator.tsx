import { type PropsWithChildren, useEffect } from 'react';
import { from } from 'rxjs';
import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useTokenCreators } from '@/appComponents/liveVideo/useTokenCreators';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { RTMServiceProvider, useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';
import { RandomSelectorRTMServiceConnector } from '@/flows/showcase/randomPicker/RandomSelectorRTMServiceConnector';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

interface WiredAgoraTokensCreatorProps {
  show: CurrentShow;
  gatedShowPassword?: string;
}

const RandomPickerLink = ({ show }: { show: CurrentShow }) => {
  const channel = useRTMService()?.randomSelectorModalStateRTM;
  return channel && <RandomSelectorRTMServiceConnector show={show} rtmService={channel} />;
};

/** Opens a show room's video and message channels while the room is on view. */
export const WiredAgoraTokensCreator = ({
  show,
  gatedShowPassword,
  children,
}: PropsWithChildren<WiredAgoraTokensCreatorProps>) => {
  const { rtcToken$ } = useShowCaseContext();
  const creators = useTokenCreators({ show, isNested: useIsCurrentShowNested(), gatedShowPassword });
  const visibleCreators = useIsShowCaseNotVisible() ? undefined : creators;
  const createRtcToken = visibleCreators?.createRtcToken;

  useEffect(() => {
    if (!createRtcToken) return;
    const subscription = from(createRtcToken()).subscribe({
      next: (token) => rtcToken$.next(token),
      error: onErrorIgnore, // the viewer has been told
    });
    return () => subscription.unsubscribe();
  }, [createRtcToken, rtcToken$]);

  return (
    <RTMServiceProvider show={show} createTokens={visibleCreators?.createRtmTokens}>
      <RandomPickerLink show={show} />
      {children}
    </RTMServiceProvider>
  );
};
