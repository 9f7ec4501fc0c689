import type { CreateGiveawayItemRequest, CreateGiveawayWinnerRequest } from '@/api/models/shows';
import { body, del, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class UpcomingShowGiveawayItemApi extends resource({
  upcomingShowGiveawayItemApiControllerCancelGiveawayItem: post(
    '/v1/upcoming-shows/{upcomingShowId}/giveaway-items/{giveawayItemId}:cancel',
  ),
  upcomingShowGiveawayItemApiControllerCheckEntrantEligibility: post(
    '/v1/upcoming-shows/{upcomingShowId}/giveaway-items/{giveawayItemId}/entrants/{entrantId}:checkEligibility',
  ),
  upcomingShowGiveawayItemApiControllerCreateGiveawayEntrant: post(
    '/v1/upcoming-shows/{upcomingShowId}/giveaway-items/{giveawayItemId}/entrants',
  ),
  upcomingShowGiveawayItemApiControllerCreateGiveawayItem: post(
    '/v1/upcoming-shows/{upcomingShowId}/giveaway-items',
    { upcomingShowCreateGiveawayItemRequest: body<CreateGiveawayItemRequest>() },
  ).json(),
  upcomingShowGiveawayItemApiControllerCreateGiveawayWinner: post(
    '/v1/upcoming-shows/{upcomingShowId}/giveaway-items/{giveawayItemId}:createWinner',
    { upcomingShowCreateGiveawayWinnerRequest: body<CreateGiveawayWinnerRequest>() },
  ),
  upcomingShowGiveawayItemApiControllerRemoveGiveawayItem: del(
    '/v1/upcoming-shows/{upcomingShowId}/giveaway-items/{giveawayItemId}',
  ),
}) {}
