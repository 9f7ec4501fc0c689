import { body, del, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class LiveStreamGiveawayItemApi extends resource({
  liveStreamGiveawayItemApiControllerCancelGiveawayItem: post(
    '/v1/live-streams/{liveStreamId}/giveaway-items/{giveawayItemId}:cancel',
  ),
  liveStreamGiveawayItemApiControllerCheckEntrantEligibility: post(
    '/v1/live-streams/{liveStreamId}/giveaway-items/{giveawayItemId}/entrants/{entrantId}:checkEligibility',
  ),
  liveStreamGiveawayItemApiControllerCreateGiveawayEntrant: post(
    '/v1/live-streams/{liveStreamId}/giveaway-items/{giveawayItemId}/entrants',
  ),
  liveStreamGiveawayItemApiControllerCreateGiveawayItem: post(
    '/v1/live-streams/{liveStreamId}/giveaway-items',
    { liveStreamCreateGiveawayItemRequest: body() },
  ).json(),
  liveStreamGiveawayItemApiControllerCreateGiveawayWinner: post(
    '/v1/live-streams/{liveStreamId}/giveaway-items/{giveawayItemId}:createWinner',
    { liveStreamCreateGiveawayWinnerRequest: body() },
  ),
  liveStreamGiveawayItemApiControllerRemoveGiveawayItem: del(
    '/v1/live-streams/{liveStreamId}/giveaway-items/{giveawayItemId}',
  ),
}) {}
