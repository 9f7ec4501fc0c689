import { filter, map, of, tap } from 'rxjs';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { isNotNull } from '@/domain/basics/isNotNull';
import type { ChatUpvoteMessage } from '@/domain/show/showMessages';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { processUpvoteSignal } from './processUpvoteSignal';
import type { Upvote } from './Upvote';

const SECOND = 1000;

/** The upvote that is shown now. Each upvote that arrives also updates the count of its comment. */
export const usePinnedUpvote = () => {
  const { commentsCache, commentsUpvoteCount$ } = useShowCaseContext();
  const chatUpvoteRTM = useRTMService()?.chatUpvoteRTM;
  const { initial = 6, additional = 6 } = usePublicConfig().upvote_pin_time ?? {};

  const withComment = (message: ChatUpvoteMessage | undefined): Upvote | undefined => {
    const shown = commentsCache.current.find(({ id }) => id === message?.commentId);
    return message && shown && { ...message, comment: { ...shown.data(), id: shown.id } };
  };
  const count = ({ commentId, totalUpvotes }: Upvote) =>
    commentsUpvoteCount$.next({ ...commentsUpvoteCount$.value, [commentId]: totalUpvotes });

  return useLocalObservable(
    () =>
      chatUpvoteRTM
        ? chatUpvoteRTM.channelMessage.pipe(
            map((read) => withComment(read())),
            filter(isNotNull),
            tap(count),
            processUpvoteSignal({ pinTime: initial * SECOND, additionalTime: additional * SECOND }),
          )
        : of(undefined),
    [chatUpvoteRTM, initial, additional],
  );
};
