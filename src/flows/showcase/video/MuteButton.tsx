import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { MicOffIcon, MicOnIcon, MutedIcon, UnmutedIcon } from '@/components/playback/soundIcons';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { useDeviceId } from '@/services/identity/useDeviceId';

interface MuteButtonProps {
  muted: boolean;
  onToggle?: () => void;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

const useIsStreamingDevice = () => {
  const show = useCurrentShow();
  const deviceId = useDeviceId();
  if (show.type !== 'liveShow') return false;
  const { primary, secondary } = show.liveStream;
  return [primary.device, secondary?.device].includes(deviceId);
};

/** Shows a loudspeaker to viewers, and a microphone to the host and guest. */
export const MuteButton = memo(({ muted, onToggle, iconSize, style }: MuteButtonProps) => {
  const { rpx } = useResponsiveContext();
  const announceUserInteracted = useAnnounceUserInteracted();
  const isStreaming = useIsStreamingDevice();
  const size = iconSize ?? rpx(isStreaming ? 50 : 18);
  const [Off, On] = isStreaming ? [MicOffIcon, MicOnIcon] : [MutedIcon, UnmutedIcon];
  const icon = muted ? <Off width={size} height={size} /> : <On width={size} height={size} />;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={muted ? 'Unmute' : 'Mute'}
      onPress={() => {
        onToggle?.();
        announceUserInteracted();
      }}
      style={style}
    >
      {isStreaming ? icon : <View style={[styles.round, { width: rpx(50), height: rpx(50) }]}>{icon}</View>}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
