import type { CreateGiveawayItemRequest, CreateGiveawayWinnerRequest } from '@/api/models/shows';
import { body, del, post } from '@/api/operation';
import { resource } from '@/api/resource';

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
    { liveStreamCreateGiveawayItemRequest: body<CreateGiveawayItemRequest>() },
  ).json(),
  liveStreamGiveawayItemApiControllerCreateGiveawayWinner: post(
    '/v1/live-streams/{liveStreamId}/giveaway-items/{giveawayItemId}:createWinner',
    { liveStreamCreateGiveawayWinnerRequest: body<CreateGiveawayWinnerRequest>() },
  ),
  liveStreamGiveawayItemApiControllerRemoveGiveawayItem: del(
    '/v1/live-streams/{liveStreamId}/giveaway-items/{giveawayItemId}',
  ),
}) {}
