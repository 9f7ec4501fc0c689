import { body, del, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class ShowTimerApi extends resource({
  showTimerApiControllerCreateLiveStreamTimer: post('/v1/live-streams/{liveStreamId}/timers', {
    createTimerRequest: body(),
  }).json(),
  showTimerApiControllerCreateUpcomingShowTimer: post('/v1/upcoming-shows/{upcomingShowId}/timers', {
    createTimerRequest: body(),
  }).json(),
  showTimerApiControllerRemoveLiveStreamTimer: del('/v1/live-streams/{liveStreamId}/timers/{timerId}'),
  showTimerApiControllerRemoveUpcomingShowTimer: del('/v1/upcoming-shows/{upcomingShowId}/timers/{timerId}'),
}) {}
