import { useEffect } from 'react';
import type { MostUpvotedComment } from '@/api/models/shows';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { ShowComment } from '@/domain/show/ShowComment';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import type { UpvotedComment } from './Upvote';
import type { upvotableStream } from './upvotableStream';

const toUpvoted = ({ comment, commentId, commentUpvote }: MostUpvotedComment): UpvotedComment => ({
  totalUpvotes: commentUpvote.totalUpvotes,
  comment: { ...(comment as unknown as ShowComment), id: commentId },
});

/** Asks the server what was upvoted before this viewer came; before a show also for the comment that leads. */
export const useStoredUpvotes = (
  stream: ReturnType<typeof upvotableStream>,
  onTopComment: (top: UpvotedComment) => void,
) => {
  const { livestreamsService, upcomingShowService } = useServiceFactory();
  const { commentsUpvoteCount$ } = useShowCaseContext();
  const type = stream?.type;
  const streamId = stream?.streamId;

  const fetchCounts = usePersistFn(async (id: string) => {
    const counts = await (type === 'liveShow'
      ? livestreamsService.liveStreamApiControllerGetCommentUpvotes({ liveStreamId: id })
      : upcomingShowService.upcomingShowApiControllerGetCommentUpvotes({ upcomingShowId: id }));
    const stored = Object.fromEntries(counts.map(({ commentId, totalUpvotes }) => [commentId, totalUpvotes]));
    commentsUpvoteCount$.next({ ...commentsUpvoteCount$.value, ...stored });
    return counts.length > 0;
  });
  const fetchTopComment = usePersistFn(async (upcomingShowId: string) =>
    onTopComment(
      toUpvoted(await upcomingShowService.upcomingShowApiControllerGetMostUpvotedComment({ upcomingShowId })),
    ),
  );
  useEffect(() => {
    if (!streamId) return;
    fetchCounts(streamId)
      .then((isAnyUpvoted) => {
        if (type === 'upcomingShow' && isAnyUpvoted) fetchTopComment(streamId).catch(onErrorIgnore);
      })
      .catch(onErrorAlert);
  }, [type, streamId, fetchCounts, fetchTopComment]);
};
