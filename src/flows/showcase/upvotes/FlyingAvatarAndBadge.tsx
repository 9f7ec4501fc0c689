import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import type { Upvote } from './Upvote';

interface FlyingAvatarAndBadgeProps {
  count: number;
  upvoters: Upvote['latestUpvoters'];
}

/** The number of upvotes and the latest upvoters' avatars, which rise and fade out. */
export const FlyingAvatarAndBadge = ({ count, upvoters }: FlyingAvatarAndBadgeProps) => {
  const { primaryLightColor } = useTheme().colors;
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(2, { duration: 2000, easing: Easing.linear });
  }, [progress]);
  const flight = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.3, 1.5, 2], [0, 1, 1, 0]),
    transform: [{ translateY: interpolate(progress.value, [0, 0.3, 2], [0, -50, -150]) }],
  }));
  return (
    <Animated.View pointerEvents="none" style={[styles.row, flight]}>
      <Typography.Text semiBold size={16} lineHeight={30} color={primaryLightColor} style={styles.count}>
        {`x${count}`}
      </Typography.Text>
      {upvoters.slice(0, 3).map(({ avatar, firstName, lastNameInitial }) => (
        <UserOrNFTAvatar
          key={avatar ?? firstName}
          profile={{ avatar, firstName, lastName: lastNameInitial }}
          size={30}
        />
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    left: '50%',
    width: 100,
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  count: { marginRight: 7 },
});
