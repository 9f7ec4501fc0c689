import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { checkVariant, findAnyShow, requireShowSeller } from '@backend/handlers/shows/hosting';
import { requireUnfinished } from '@backend/handlers/shows/liveStreams';
import { badRequest, refuse } from '@backend/rest/refusal';
import type { Call, Handlers } from '@backend/rest/router';
import type { CreateGiveawayItemRequest, CreateGiveawayWinnerRequest } from '@/api/models/shows';
import { GiveawayItemStatus, SendItemStatus, SendItemType } from '@/domain/enums/giveaways';
import { isWaitingForWinner } from '@/domain/giveaway/giveawayStates';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { findGiveaway, tellOfStep } from './giveawaySteps';
import { type GiveawayParams, type ShowParams, showOf, sourceOf } from './showParams';

const create = ({ params, me, market }: Call<ShowParams>, request: CreateGiveawayItemRequest) => {
  const { documents } = market;
  const { listingId, variantId, title, description, coverImages, criteria } = request;
  const show = showOf(params);
  const sellerId = requireShowSeller(documents, show, me);
  requireUnfinished(findAnyShow(documents, show));
  const stored = isId(listingId) ? documents.get(`stores/${sellerId}/listings/${listingId}`) : undefined;
  if (!stored || stored.status === 'archived') refuse('NOT_FOUND', 'This listing does not exist.');
  const listing = { ...stored, id: listingId };
  checkVariant(listing, variantId);

  const id = documents.add(`${show}/giveawayItems`, {
    status: GiveawayItemStatus.created,
    title,
    description,
    coverImages,
    listing,
    listingId,
    variantId,
    quantity: 1,
    criteria,
    sellerId,
    seller: profileCopy(documents, sellerId),
    totalEntrants: 0,
    source: sourceOf(params),
    createdAt: Timestamp.now(),
  });
  tellOfStep(market, findGiveaway(documents, show, id), 'created');
  return { id };
};

/** The asker's own giveaway, while it has no winner. */
const findUndecided = ({ params, me, market: { documents } }: Call<GiveawayParams>) => {
  requireShowSeller(documents, showOf(params), me);
  const giveaway = findGiveaway(documents, showOf(params), params.giveawayItemId);
  if (giveaway.status === GiveawayItemStatus.sellerPickedWinner)
    refuse('FAILED_PRECONDITION', 'The winner has yet to answer.');
  if (!isWaitingForWinner(giveaway)) refuse('FAILED_PRECONDITION', 'This giveaway is over.');
  return giveaway;
};

const cancel = (call: Call<GiveawayParams>) => {
  const giveaway = findUndecided(call);
  call.market.documents.update(giveaway.path, { status: GiveawayItemStatus.canceled });
  tellOfStep(call.market, giveaway, 'canceled');
};

/** The prize costs nothing, whatever the request says. */
const createWinner = (
  call: Call<GiveawayParams>,
  { winnerIds, needShippingFee }: CreateGiveawayWinnerRequest,
) => {
  const { documents } = call.market;
  const giveaway = findUndecided(call);
  const { id, show, path, sellerId, listing, listingId, variantId, quantity } = giveaway;
  requireUnfinished(findAnyShow(documents, show));
  const [winnerId = ''] = winnerIds;
  if (winnerIds.length !== 1)
    refuse('INVALID_ARGUMENT', 'A giveaway has one winner.', badRequest('winnerIds'));
  const entrant = `${path}/entrants/${winnerId}`;
  if (!isId(winnerId) || !documents.has(entrant))
    refuse('FAILED_PRECONDITION', 'This person has not entered the giveaway.');

  documents.update(entrant, { status: 'processing', isWinner: true });
  documents.update(path, { status: GiveawayItemStatus.sellerPickedWinner, latestWinnerId: winnerId });
  documents.add(`${show}/sendItems`, {
    type: SendItemType.giveaway,
    status: SendItemStatus.PROCESSING,
    fromUserId: sellerId,
    fromUser: profileCopy(documents, sellerId),
    toUserId: winnerId,
    toUser: profileCopy(documents, winnerId),
    listing,
    listingId,
    variantId,
    price: 0,
    quantity,
    needShippingFee,
    giveawayItemId: id,
    createdAt: Timestamp.now(),
  });
  tellOfStep(call.market, giveaway, 'sellerPickedWinner', winnerId);
};

/** The host's side of a giveaway. */
export const giveawayHandlers: Handlers = {
  liveStreamGiveawayItemApiControllerCreateGiveawayItem: (call) =>
    create(call, call.params.liveStreamCreateGiveawayItemRequest),
  upcomingShowGiveawayItemApiControllerCreateGiveawayItem: (call) =>
    create(call, call.params.upcomingShowCreateGiveawayItemRequest),

  liveStreamGiveawayItemApiControllerCancelGiveawayItem: cancel,
  upcomingShowGiveawayItemApiControllerCancelGiveawayItem: cancel,

  liveStreamGiveawayItemApiControllerCreateGiveawayWinner: (call) =>
    createWinner(call, call.params.liveStreamCreateGiveawayWinnerRequest),
  upcomingShowGiveawayItemApiControllerCreateGiveawayWinner: (call) =>
    createWinner(call, call.params.upcomingShowCreateGiveawayWinnerRequest),
};
