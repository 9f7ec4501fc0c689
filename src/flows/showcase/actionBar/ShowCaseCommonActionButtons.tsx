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
  return (
    <>
      <SwitchCameraActionButton style={style} />
      <WiredHostActionButton style={style} />
    </>
  );
};
