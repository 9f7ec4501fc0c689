import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { upvotableStream } from './upvotableStream';
import { useUpvoteComment } from './useUpvoteComment';

/** The double tap with which a viewer upvotes this comment; undefined where comments can't be upvoted. */
export const useDoubleTapToUpvote = ({ id, userId }: { id: string; userId: string }) => {
  const stream = upvotableStream(useCurrentShow());
  const chatUpvoteRTM = useRTMService()?.chatUpvoteRTM;
  const upvoteComment = useUpvoteComment();
  const upvote = usePersistFn(async () => {
    if (!stream || !chatUpvoteRTM) return;
    await upvoteComment({ ...stream, commentId: id, userId, chatUpvoteRTM });
    AnalyticEvents.default.commentsUpvoteTriggered({ via: 'doubleTap' });
  });
  const isPossible = Boolean(stream && chatUpvoteRTM);
  return useMemo(
    () => (isPossible ? Gesture.Tap().numberOfTaps(2).runOnJS(true).onEnd(upvote) : undefined),
    [isPossible, upvote],
  );
};
