import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { usePersistFn } from '@/services/async/usePersistFn';
import { FlyingAvatarAndBadge } from './FlyingAvatarAndBadge';
import { ModdedCommentCell } from './ModdedCommentCell';
import type { UpvotedComment } from './Upvote';
import { upvotableStream } from './upvotableStream';
import { usePinnedUpvote } from './usePinnedUpvote';
import { useStoredUpvotes } from './useStoredUpvotes';

/** Shows the comment that was just upvoted, above the list. Before a show starts, the most upvoted one stays there. */
export const ChatUpvoteView = () => {
  const stream = upvotableStream(useCurrentShow());
  const [top, setTop] = useState<UpvotedComment>();
  const keepHighest = usePersistFn((upvoted: UpvotedComment) =>
    setTop((leading) => (upvoted.totalUpvotes >= (leading?.totalUpvotes ?? 0) ? upvoted : leading)),
  );
  useStoredUpvotes(stream, keepHighest);
  const pinned = usePinnedUpvote();
  const isUpcoming = stream?.type === 'upcomingShow';
  useEffect(() => {
    if (pinned && isUpcoming) keepHighest(pinned);
  }, [pinned, isUpcoming, keepHighest]);

  const comment = (pinned ?? top)?.comment;
  return (
    <View pointerEvents="box-none">
      {comment && <ModdedCommentCell key={comment.id} comment={comment} />}
      {pinned && (
        <FlyingAvatarAndBadge
          key={`flight-${pinned.docId}`}
          count={pinned.totalUpvotes}
          upvoters={pinned.latestUpvoters}
        />
      )}
    </View>
  );
};
