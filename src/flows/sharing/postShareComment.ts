import { SharingTarget } from '@/domain/sharing/SharingTarget';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { currentUserId } from '@/services/session/currentUserId';

/** Posts a comment in the show that it was shared: once for a signed-in user, every time for visitors. */
export const postShareComment = async (
  target: SharingTarget,
  { livestreamsService, upcomingShowService }: ServiceFactory,
) => {
  const show = SharingTarget.getOpenShow(target);
  if (!show) return;
  const message = {
    commentId: `${currentUserId() ?? `public${Math.random()}`}_shared`,
    sendCommentRequest: { comment: { type: 'share' } },
  } as const;
  if ('liveStreamId' in show)
    await livestreamsService.liveStreamApiControllerSendComment({ ...show, ...message });
  else await upcomingShowService.upcomingShowApiControllerSendComment({ ...show, ...message });
};
