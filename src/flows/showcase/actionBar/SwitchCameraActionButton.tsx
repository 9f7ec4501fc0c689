import type { StyleProp, ViewStyle } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useTheme } from '@/components/look/useTheme';
import { ActionButton } from '@/flows/showcase/auction/ActionButton';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { flipCamera } from '@/services/video/flipCamera';

const SwitchCameraIcon = drawIcon({
  grid: [24, 24],
  size: [26, 26],
  shapes: (color) => (
    <>
      <LinePath
        d="M3.5 9a1.8 1.8 0 0 1 1.8-1.8h2.2l1.5-2.4h6l1.5 2.4h2.2A1.8 1.8 0 0 1 20.5 9v8.4a1.8 1.8 0 0 1-1.8 1.8H5.3a1.8 1.8 0 0 1-1.8-1.8Z"
        color={color}
        width={1.7}
      />
      <LinePath
        d="M8.7 12.3a3.5 3.5 0 0 1 6.5-.5M15.3 13.7a3.5 3.5 0 0 1-6.5.5M15.5 9.8v2.1h-2.1M8.5 16.2v-2.1h2.1"
        color={color}
        width={1.5}
      />
    </>
  ),
});

/** True if this device broadcasts the show, as its host or as a guest. */
export const useEnableSwitchCameraAvailable = () => {
  const show = useCurrentShow();
  const device = useDeviceId();
  const userId = useCurrentUserId();
  if (show.type !== 'liveShow') return false;
  const { primary, secondary } = show.liveStream;
  return [primary, secondary].some(
    (streamer) => streamer && streamer.device === device && streamer.userId === userId,
  );
};

export const SwitchCameraActionButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { primaryLightColor } = useTheme().colors;
  if (!useEnableSwitchCameraAvailable()) return null;
  return (
    <ActionButton iconOnly onPress={() => flipCamera.next()} style={style}>
      <SwitchCameraIcon fill={primaryLightColor} role="img" aria-label="Switch camera" />
    </ActionButton>
  );
};
