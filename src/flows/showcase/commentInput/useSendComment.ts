import type { SendCommentRequest } from '@/api/models/shows';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Returns a function that sends a comment to the server. It does nothing for shows without comments. */
export const useSendComment = () => {
  const { livestreamsService, upcomingShowService, showEventService } = useServiceFactory();
  return async (show: CurrentShow, commentId: string, sendCommentRequest: SendCommentRequest) => {
    switch (show.type) {
      case 'liveShow':
        return livestreamsService.liveStreamApiControllerSendComment({
          liveStreamId: show.liveStream.id,
          commentId,
          sendCommentRequest,
        });
      case 'upcomingShow':
        return upcomingShowService.upcomingShowApiControllerSendComment({
          upcomingShowId: show.upcomingShow.id,
          commentId,
          sendCommentRequest,
        });
      case 'event':
        return showEventService.showEventApiControllerSendComment({
          showEventId: show.event.id,
          commentId,
          sendCommentRequest,
        });
    }
  };
};
