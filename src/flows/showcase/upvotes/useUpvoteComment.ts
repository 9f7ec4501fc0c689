import { ImpactFeedbackStyle } from 'expo-haptics';
import { use } from 'react';
import { firstValueFrom } from 'rxjs';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useLoading } from '@/components/actions/useLoading';
import { SafeHaptics } from '@/components/switches/SafeHaptics';
import type { ChatUpvoteMessage } from '@/domain/show/showMessages';
import { ActionMenuContext } from '@/flows/showcase/commentMenu/ActionMenuContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { RtmService } from '@/services/channels/RtmService';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';
import { upvotedComments, upvoteKey } from './upvotedComments';

export interface UpvotableComment {
  type?: 'liveShow' | 'upcomingShow';
  streamId: string;
  commentId: string;
  /** Id of the comment's author. */
  userId: string;
  chatUpvoteRTM: RtmService<ChatUpvoteMessage>;
}

/** Returns a function that upvotes a comment. If that fails, it alerts the user instead of rejecting. */
export const useUpvoteComment = ({ showLoadingIndicator = true } = {}) => {
  const { livestreamsService, upcomingShowService } = useServiceFactory();
  const { commentsCache, commentsUpvoteCount$ } = useShowCaseContext();
  const upvoted$ = use(ActionMenuContext)?.upvoted$;
  const presentLogin = usePresentLogin();
  const loading = useLoading();

  /** For upcoming shows, the app itself notifies the other viewers; for live shows the server does. */
  const sendBeforeShow = async ({ streamId, commentId, chatUpvoteRTM }: UpvotableComment) => {
    const shown = commentsCache.current.find(({ id }) => id === commentId);
    const stored = shown?.data().upvoteCount ?? 0;
    await upcomingShowService.upcomingShowApiControllerUpvoteComment({ upcomingShowId: streamId, commentId });
    const profile = await firstValueFrom(currentUserProfile$);
    if (!profile) return;
    const message = {
      id: upvoteKey(streamId, commentId),
      docId: commentId,
      commentId,
      totalUpvotes: (commentsUpvoteCount$.value[commentId] ?? stored) + 1,
      latestUpvoters: [{ ...profile, lastNameInitial: '' }],
      userId: profile.id,
      profile,
      createdAt: new Date().toString(),
    };
    chatUpvoteRTM.postMessage(message).catch(onErrorIgnore);
  };
  const send = async (comment: UpvotableComment) => {
    const { type = 'liveShow', streamId, commentId } = comment;
    if (showLoadingIndicator) loading.show();
    try {
      if (type === 'upcomingShow') await sendBeforeShow(comment);
      else
        await livestreamsService.liveStreamApiControllerUpvoteComment({ liveStreamId: streamId, commentId });
      upvotedComments.add(streamId, commentId);
      upvoted$?.next(commentId);
    } finally {
      if (showLoadingIndicator) loading.hide();
    }
  };

  return usePersistFn(async (comment: UpvotableComment) => {
    SafeHaptics.impact(ImpactFeedbackStyle.Light);
    try {
      if (!currentUserId()) await presentLogin();
      if (currentUserId() === comment.userId) return void showAlert("You can't upvote your own comment");
      if (upvotedComments.has(comment.streamId, comment.commentId))
        return void showAlert('You have already upvoted this comment');
      await send(comment);
    } catch (failure) {
      onErrorAlert(failure);
    }
  });
};
