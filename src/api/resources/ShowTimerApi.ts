import type { CreateTimerRequest } from '@/api/models/shows';
import { body, del, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class ShowTimerApi extends resource({
  showTimerApiControllerCreateLiveStreamTimer: post('/v1/live-streams/{liveStreamId}/timers', {
    createTimerRequest: body<CreateTimerRequest>(),
  }).json(),
  showTimerApiControllerCreateUpcomingShowTimer: post('/v1/upcoming-shows/{upcomingShowId}/timers', {
    createTimerRequest: body<CreateTimerRequest>(),
  }).json(),
  showTimerApiControllerRemoveLiveStreamTimer: del('/v1/live-streams/{liveStreamId}/timers/{timerId}'),
  showTimerApiControllerRemoveUpcomingShowTimer: del('/v1/upcoming-shows/{upcomingShowId}/timers/{timerId}'),
}) {}
