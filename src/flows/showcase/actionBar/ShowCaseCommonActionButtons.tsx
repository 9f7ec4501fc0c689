import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { ShowcaseSharePlayButton } from '@/flows/shareplay/entries/ShowcaseSharePlayButton';
import { WiredSendLightingBoltActionButton } from '@/flows/showcase/bolts/WiredSendLightingBoltActionButton';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { SwitchCameraActionButton } from './SwitchCameraActionButton';
import { type ActionButtonsOrientation, useCommonActionButtonStyle } from './useCommonActionButtonStyle';
import { WiredHostActionButton } from './WiredHostActionButton';

interface ShowCaseCommonActionButtonsProps {
  orientation: ActionButtonsOrientation;
  withBidButton?: boolean;
}

/** The round buttons that every layout has; their container lays them out. */
export const ShowCaseCommonActionButtons = ({
  orientation,
  withBidButton = false,
}: ShowCaseCommonActionButtonsProps) => {
  const style = useCommonActionButtonStyle(orientation, { withBidButton });
  const isLive = useCurrentShow().type === 'liveShow';
  const channels = useRTMService();
  return (
    <>
      <SwitchCameraActionButton style={style} />
      {isLive && channels && (
        <WiredSendLightingBoltActionButton lightingBoltRTM={channels.lightingBoltRTM} style={style} />
      )}
      <WiredHostActionButton style={style} />
      <ShowcaseSharePlayButton style={style} />
    </>
  );
};
