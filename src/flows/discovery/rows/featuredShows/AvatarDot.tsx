import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { Shadow2Style } from '@/components/look/Shadow2Style';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** How much a ring adds to an avatar. Dots without a ring reserve it too, so that all small dots are equally wide. */
export const RING = 2;

interface AvatarDotProps {
  show: CurrentShow;
  activeSize: number;
  inactiveSize: number;
  isActive: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const AvatarDot = ({ show, activeSize, inactiveSize, isActive, onPress, style }: AvatarDotProps) => {
  const { avatar, seller, title, activeLiveStreamId, upcoming } = showInfo(show);
  const size = isActive ? activeSize : inactiveSize;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`Scroll to ${title}`}
      aria-current={isActive}
      onPress={onPress}
      style={[styles.dot, { width: size + RING, height: size + RING }, style]}
    >
      <WiredAvatar
        avatar={avatar}
        size={size}
        type={activeLiveStreamId ? 'live' : upcoming ? 'upcomingShow' : 'noShows'}
        fallback={seller && <DefaultAvatar profile={seller} textStyle={styles.initials} />}
        style={isActive ? Shadow2Style : styles.faint}
      />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  dot: { alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.4 },
  initials: { fontSize: 9 },
});
