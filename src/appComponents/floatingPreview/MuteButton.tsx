import { StyleSheet } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { MutedIcon, UnmutedIcon } from '@/components/playback/soundIcons';

export const MuteButton = ({ muted, onPress }: { muted: boolean; onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  const size = rpx(28);
  const Icon = muted ? MutedIcon : UnmutedIcon;
  return (
    <Center.Touchable
      accessibilityRole="button"
      aria-label={muted ? 'Unmute preview' : 'Mute preview'}
      onPress={onPress}
      style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <Icon size={rpx(15)} />
    </Center.Touchable>
  );
};

const styles = StyleSheet.create({ circle: { backgroundColor: 'rgba(0, 0, 0, 0.5)' } });
