import { memo, use, useMemo } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { distinctUntilChanged, map } from 'rxjs';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CommentMention } from '@/domain/show/ShowComment';
import { ActionMenuContext } from '@/flows/showcase/commentMenu/ActionMenuContext';
import { useTapToOpenMenu } from '@/flows/showcase/commentMenu/useTapToOpenMenu';
import { useDoubleTapToUpvote } from '@/flows/showcase/upvotes/useDoubleTapToUpvote';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { CommentCell, type CommentCellProps } from './CommentCell';

type WiredCommentCellProps = Omit<CommentCellProps, 'upvoteCount$' | 'onSelectMention'>;

export const WiredCommentCell = memo((props: WiredCommentCellProps) => {
  const { id } = props.comment;
  const { rpx } = useResponsiveContext();
  const { commentsUpvoteCount$ } = useShowCaseContext();
  const openUserProfile = useOpenUserProfile();
  const hasMenu = use(ActionMenuContext) !== undefined;
  const upvoteCount$ = useMemo(
    () =>
      commentsUpvoteCount$.pipe(
        map((counts) => counts[id] ?? 0),
        distinctUntilChanged(),
      ),
    [commentsUpvoteCount$, id],
  );
  const { opening, keepMenuClosed } = useTapToOpenMenu(props.comment);
  const openMentioned = usePersistFn(({ userId }: CommentMention) => {
    keepMenuClosed();
    void openUserProfile({ uid: userId });
  });
  const upvoting = useDoubleTapToUpvote(props.comment);
  // Don't pass a disabled double tap instead: in browsers it never fails, and the single tap would wait for it forever.
  const gesture = useMemo(
    () => (upvoting ? Gesture.Exclusive(upvoting, opening) : opening),
    [upvoting, opening],
  );
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      {/* Focusable by keyboard, as the gesture treats Enter as a tap. */}
      <View tabIndex={isWeb && hasMenu ? 0 : undefined} collapsable={false} style={{ paddingBottom: rpx(5) }}>
        <CommentCell {...props} upvoteCount$={upvoteCount$} onSelectMention={openMentioned} />
      </View>
    </GestureDetector>
  );
});
