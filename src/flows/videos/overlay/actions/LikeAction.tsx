import { memo, useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { type AnyVideo, AnyVideoType, type VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';
import { AnyVideoAction, type AnyVideoActionButtonProps } from '@/flows/videos/overlay/AnyVideoActionButton';
import { useLikeOrderReview } from './useLikeOrderReview';

const BoltIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.White,
  shapes: (color) => <Path d="M13.8 2 4.9 13.4h5.9L9.6 22l9.5-12.2h-6.3z" fill={color} />,
});

/** Only shown for reviews: other videos can't be liked. */
export const LikeAction = memo(({ video, ...button }: AnyVideoActionButtonProps & { video: AnyVideo }) =>
  video.type === AnyVideoType.Review ? <ReviewLike {...button} video={video} /> : null,
);

const ReviewLike = ({
  video,
  style,
  ...button
}: AnyVideoActionButtonProps & { video: VideoMessageInfo & { type: 'review' } }) => {
  const { rpx } = useResponsiveContext();
  const { likeCount, isLiked, isLoading, onPress } = useLikeOrderReview(video);
  return (
    <Animated.View style={[styles.block, { width: rpx(50) }, useDropIn(likeCount), style]}>
      {likeCount > 0 && (
        <View
          style={[styles.pill, { borderRadius: rpx(7), paddingHorizontal: rpx(5), marginBottom: rpx(4) }]}
        >
          <Typography.Text
            semiBold
            align="center"
            size={rpx(8)}
            lineHeight={rpx(14)}
            color={Colors.Black}
            numberOfLines={1}
          >
            {`${likeCount} Likes`}
          </Typography.Text>
        </View>
      )}
      <AnyVideoAction
        {...button}
        label={isLiked ? 'Take back the like' : 'Like'}
        disabled={isLoading}
        onPress={() => void onPress()}
      >
        {isLoading ? (
          <ActivityIndicator color={Colors.White} />
        ) : (
          <BoltIcon size={rpx(24)} fill={isLiked ? Colors.Lime : Colors.White} />
        )}
      </AnyVideoAction>
    </Animated.View>
  );
};

/** An animation that drops a view in from above, and repeats whenever `value` changes. */
const useDropIn = (value: unknown) => {
  const arrival = useSharedValue(0);
  // Before the first paint: the new value must not be visible at its place already.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `value` only triggers the animation
  useLayoutEffect(() => {
    arrival.value = 0;
    arrival.value = withTiming(1);
    return () => cancelAnimation(arrival);
  }, [value, arrival]);
  return useAnimatedStyle(() => ({
    opacity: arrival.value,
    transform: [{ translateY: interpolate(arrival.value, [0, 1], [-20, 0]) }],
  }));
};

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  pill: { backgroundColor: Colors.White },
});
