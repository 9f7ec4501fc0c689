import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { Center } from '@/components/layout/Center';
import { useTheme } from '@/components/look/useTheme';
import type { Profile } from '@/domain/profile/Profile';

const SIDE = 180;
const PICTURE = 100;
/** How long a ring takes from the picture to the edge, in ms. */
const SPREAD = 1800;

const Ring = ({ delay }: { delay: number }) => {
  const { primaryDarkColor } = useTheme().colors;
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withDelay(
      delay,
      withRepeat(withTiming(1, { duration: SPREAD, easing: Easing.out(Easing.quad) }), -1),
    );
    return () => cancelAnimation(progress);
  }, [progress, delay]);
  const spreading = useAnimatedStyle(() => ({
    opacity: 0.35 * (1 - progress.value),
    transform: [{ scale: (PICTURE + (SIDE - PICTURE) * progress.value) / SIDE }],
  }));
  return <Animated.View style={[styles.ring, { backgroundColor: primaryDarkColor }, spreading]} />;
};

/** The avatar of the called viewer. While `animating`, rings spread from it. */
export const AnimatingAvatar = ({ current, animating }: { current: Profile; animating: boolean }) => (
  <Center style={styles.square}>
    {animating && [0, SPREAD / 2].map((delay) => <Ring key={delay} delay={delay} />)}
    <UserOrNFTAvatar profile={current} size={PICTURE} defaultAvatarTextStyle={styles.initials} />
  </Center>
);

const styles = StyleSheet.create({
  square: { width: SIDE, height: SIDE, marginTop: 70, alignSelf: 'center' },
  ring: { ...StyleSheet.absoluteFill, borderRadius: SIDE / 2 },
  initials: { fontSize: 32 },
});
