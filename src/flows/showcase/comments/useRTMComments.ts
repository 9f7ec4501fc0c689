import { useMemo } from 'react';
import { map } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { ShowComment } from '@/domain/show/ShowComment';
import { useOnMissedMessages } from '@/flows/showcase/channels/useOnMissedMessages';
import { createObservableQuery, type QuerySnapshot } from '@/services/cloud';
import { timestampFromDate } from '@/services/converters/timestampFromDate';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { firstOfEachId } from '@/services/paging/firstOfEachId';
import { retryOf } from '@/services/paging/retryOf';
import { usePagination } from '@/services/paging/usePagination';
import { useCommentListQuery } from './useCommentListQuery';
import { useLiveComments } from './useLiveComments';

const PAGE_SIZE = 50;

const toSnapshots = ({ docs }: QuerySnapshot<ShowComment>) =>
  docs.flatMap((document): CommentSnapshot[] => {
    const comment = document.data();
    return comment ? [{ id: document.id, data: () => comment }] : [];
  });

const timeOf = (comment: CommentSnapshot) => timestampFromDate(comment.data().createdAt)?.toMillis() ?? 0;

/** The show's comments, the newest first: stored ones, those just sent, and in a live show those from its channel. */
export const useRTMComments = () => {
  const isLive = useCurrentShow().type === 'liveShow';
  const query = useCommentListQuery();
  const pages = useMemo(() => createObservableQuery(query, map(toSnapshots)), [query]);
  const stored = usePagination(pages, { pageSize: PAGE_SIZE, keepListen: !isLive });
  const { data: paged, error } = stored;
  const live = useLiveComments(isLive);
  useOnMissedMessages(() => isLive && stored.catchUp());
  const [local] = useBehaviorSubject(useShowCaseContext().localComments$);

  const data = useMemo(() => {
    // Sorted by time, as comments that the channel missed may belong between those that it delivered.
    const arrived = firstOfEachId([...live, ...paged])
      .map((comment) => ({ comment, time: timeOf(comment) }))
      .sort((a, b) => b.time - a.time)
      .map(({ comment }) => comment);
    const ids = new Set(arrived.map(({ id }) => id));
    return [...local.filter(({ id }) => !ids.has(id)), ...arrived];
  }, [live, paged, local]);
  return { ...stored, data, retry: error ? retryOf(stored) : undefined };
};
