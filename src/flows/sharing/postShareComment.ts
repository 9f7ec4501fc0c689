import { SharingTarget } from '@/domain/sharing/SharingTarget';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { currentUserId } from '@/services/session/currentUserId';

/** Lets the show hear that it was shared: of each person once, of visitors every time. */
export const postShareComment = async (
  target: SharingTarget,
  { livestreamsService, upcomingShowService }: ServiceFactory,
) => {
  const message = {
    commentId: `${currentUserId() ?? `public${Math.random()}`}_shared`,
    sendCommentRequest: { comment: { type: 'share' } },
  } as const;
  const liveStreamId = SharingTarget.getLiveStreamId(target);
  if (liveStreamId) await livestreamsService.liveStreamApiControllerSendComment({ liveStreamId, ...message });
  else if (target.type === 'show' && target.show.type === 'upcomingShow')
    await upcomingShowService.upcomingShowApiControllerSendComment({
      upcomingShowId: target.show.upcomingShow.id,
      ...message,
    });
};
