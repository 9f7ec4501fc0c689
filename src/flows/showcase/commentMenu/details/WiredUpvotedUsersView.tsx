import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { distinctUntilChanged, filter, map, merge, skip } from 'rxjs';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useActionMenu } from '@/flows/showcase/commentMenu/ActionMenuContext';
import { UpvotedUsersView } from './UpvotedUsersView';
import { type UpvotableShowType, type Upvoter, useUpvotedUsers } from './useUpvotedUsers';

const MOST = 50;

interface WiredUpvotedUsersViewProps {
  type: UpvotableShowType;
  streamId: string;
  commentId: string;
  style?: StyleProp<ViewStyle>;
  onUserPress: (user: Upvoter) => void;
}

/** The users who have upvoted the comment, fetched again after every upvote. */
export const WiredUpvotedUsersView = (props: WiredUpvotedUsersViewProps) => {
  const { type, streamId, commentId, style, onUserPress } = props;
  const { rpx } = useResponsiveContext();
  const { commentsUpvoteCount$ } = useShowCaseContext();
  const { upvoted$ } = useActionMenu();
  const [{ result }, refetch] = useUpvotedUsers(streamId, commentId, MOST, type);
  useEffect(() => {
    const counted = commentsUpvoteCount$.pipe(
      map((counts) => counts[commentId] ?? 0),
      distinctUntilChanged(),
      skip(1),
    );
    const mine = upvoted$.pipe(filter((upvoted) => upvoted === commentId));
    const listening = merge(counted, mine).subscribe(() => void refetch());
    return () => listening.unsubscribe();
  }, [commentsUpvoteCount$, upvoted$, commentId, refetch]);

  return result?.upvoters.length ? (
    <UpvotedUsersView total={result.total} users={result.upvoters} style={style} onUserPress={onUserPress} />
  ) : (
    <View pointerEvents="none" style={[{ height: rpx(28) }, style]} />
  );
};
