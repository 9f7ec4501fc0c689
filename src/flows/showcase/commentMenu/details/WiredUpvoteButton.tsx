import { useReducer } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useActionMenu } from '@/flows/showcase/commentMenu/ActionMenuContext';
import { GradientButton } from '@/flows/showcase/commentMenu/GradientButton';
import { useCanUpvoteComment } from '@/flows/showcase/upvotes/useCanUpvoteComment';
import { type UpvotableComment, useUpvoteComment } from '@/flows/showcase/upvotes/useUpvoteComment';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';

type WiredUpvoteButtonProps = UpvotableComment & { style?: StyleProp<ViewStyle> };

/** Leaves a gap of its own height if the comment can't be upvoted. */
export const WiredUpvoteButton = ({ style, ...comment }: WiredUpvoteButtonProps) => {
  const { rpx } = useResponsiveContext();
  const { dismissActionMenu } = useActionMenu();
  const upvoteComment = useUpvoteComment({ showLoadingIndicator: false });
  const canUpvote = useCanUpvoteComment(comment.streamId, comment.commentId, comment.userId);
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  const upvote = usePersistFn(async () => {
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'upvote' });
    await upvoteComment(comment);
    AnalyticEvents.default.commentsUpvoteTriggered({ via: 'menu' });
    drawAgain();
    dismissActionMenu();
  });
  return canUpvote ? (
    <GradientButton text="Upvote" onPress={upvote} style={style} />
  ) : (
    <View pointerEvents="none" style={{ height: rpx(24) }} />
  );
};
