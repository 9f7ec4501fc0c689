import { useEffect } from 'react';
import type { MostUpvotedComment } from '@/api/models/shows';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { ShowComment } from '@/domain/show/ShowComment';
import { useOnMissedMessages } from '@/flows/showcase/channels/useOnMissedMessages';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import type { UpvotedComment } from './Upvote';
import type { upvotableStream } from './upvotableStream';

const toUpvoted = ({ comment, commentId, commentUpvote }: MostUpvotedComment): UpvotedComment => ({
  totalUpvotes: commentUpvote.totalUpvotes,
  comment: { ...(comment as unknown as ShowComment), id: commentId },
});

/** Fetches the upvotes that this viewer has missed; before a show starts, also the most upvoted comment. */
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
    const known = commentsUpvoteCount$.value;
    // Upvotes can't be undone: if the channel has reported a higher count, that is the newer one.
    const stored = counts.map(({ commentId, totalUpvotes }) => [
      commentId,
      Math.max(totalUpvotes, known[commentId] ?? 0),
    ]);
    commentsUpvoteCount$.next({ ...known, ...Object.fromEntries(stored) });
    return counts.length > 0;
  });
  const fetchTopComment = usePersistFn(async (upcomingShowId: string) =>
    onTopComment(
      toUpvoted(await upcomingShowService.upcomingShowApiControllerGetMostUpvotedComment({ upcomingShowId })),
    ),
  );
  const fetchAll = usePersistFn(async (id: string) => {
    const isAnyUpvoted = await fetchCounts(id);
    if (type === 'upcomingShow' && isAnyUpvoted) await fetchTopComment(id).catch(onErrorIgnore);
  });
  useEffect(() => {
    if (streamId) fetchAll(streamId).catch(onErrorAlert);
  }, [streamId, fetchAll]);
  useOnMissedMessages(() => streamId && fetchAll(streamId).catch(captureException));
};
