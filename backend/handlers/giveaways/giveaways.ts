import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import {
  checkVariant,
  findAnyShow,
  requireInStock,
  requireShowSeller,
} from '@backend/handlers/shows/hosting';
import { requireUnfinished } from '@backend/handlers/shows/liveStreams';
import { badRequest, refuse } from '@backend/rest/refusal';
import type { Call, Handlers } from '@backend/rest/router';
import type { CreateGiveawayItemRequest, CreateGiveawayWinnerRequest } from '@/api/models/shows';
import { GiveawayItemStatus, SendItemStatus, SendItemType } from '@/domain/enums/giveaways';
import { isCancelable, isWaitingForWinner } from '@/domain/giveaway/giveawayStates';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { announceStep, findGiveaway } from './giveawaySteps';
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
  requireInStock(listing, variantId);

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
  announceStep(market, findGiveaway(documents, show, id), 'created');
  return { id };
};

/** Returns the caller's own giveaway; refuses once its prize is accepted or it is cancelled. */
const findOpen = ({ params, me, market: { documents } }: Call<GiveawayParams>) => {
  requireShowSeller(documents, showOf(params), me);
  const giveaway = findGiveaway(documents, showOf(params), params.giveawayItemId);
  if (!isCancelable(giveaway)) refuse('FAILED_PRECONDITION', 'This giveaway is over.');
  return giveaway;
};

/** Cancels a giveaway. A winner who hasn't answered yet loses the prize. */
const cancel = (call: Call<GiveawayParams>) => {
  const { documents } = call.market;
  const giveaway = findOpen(call);
  const { id, show, path } = giveaway;
  const prizes = documents.list(`${show}/sendItems`, {
    where: [
      ['giveawayItemId', '==', id],
      ['status', '==', SendItemStatus.PROCESSING],
    ],
  });
  for (const { id: prizeId, data } of prizes) {
    documents.update(`${show}/sendItems/${prizeId}`, { status: SendItemStatus.CANCELED });
    documents.update(`${path}/entrants/${data.toUserId}`, { status: 'reject' });
  }
  documents.update(path, { status: GiveawayItemStatus.canceled });
  announceStep(call.market, giveaway, 'canceled');
};

/** Picks the winner and sends the prize, which is free whatever the request says. */
const createWinner = (
  call: Call<GiveawayParams>,
  { winnerIds, needShippingFee }: CreateGiveawayWinnerRequest,
) => {
  const { documents } = call.market;
  const giveaway = findOpen(call);
  const { id, show, path, sellerId, listing, listingId, variantId, quantity } = giveaway;
  if (!isWaitingForWinner(giveaway)) refuse('FAILED_PRECONDITION', 'The winner has yet to answer.');
  requireUnfinished(findAnyShow(documents, show));
  // The giveaway's copy of the listing may be outdated: check the current stock.
  requireInStock({ ...listing, ...documents.get(`stores/${sellerId}/listings/${listingId}`) }, variantId);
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
  announceStep(call.market, giveaway, 'sellerPickedWinner', winnerId);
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
