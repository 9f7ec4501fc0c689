import { type ReactElement, useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  type WithSpringConfig,
  withSpring,
} from 'react-native-reanimated';
import { WiredCommentCell } from '@/flows/showcase/comments/WiredCommentCell';
import { PictureBurst } from './PictureBurst';
import type { UpvotedComment } from './Upvote';

const SPRING: WithSpringConfig = { velocity: 5 };

const useAppearance = (initialScale: number) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withSpring(1, SPRING);
  }, [progress]);
  return useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ scale: initialScale + (1 - initialScale) * progress.value }],
  }));
};

const Picture = ({ children }: { children: ReactElement }) => (
  <>
    <PictureBurst />
    <Animated.View style={useAppearance(2)}>{children}</Animated.View>
  </>
);
const wrapPicture = (picture: ReactElement) => <Picture>{picture}</Picture>;

/** The comment that was just upvoted. It pops in with a spring animation. */
export const ModdedCommentCell = ({ comment }: Pick<UpvotedComment, 'comment'>) => (
  <Animated.View style={useAppearance(0.8)}>
    <WiredCommentCell comment={comment} storeSellerId={undefined} firstAvatarWrapper={wrapPicture} />
  </Animated.View>
);
