import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { pageOf } from '@backend/handlers/search/search';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { ShowType } from '@/api/enums/shows';
import type { GiveawayRow } from '@/api/models/search';
import { GiveawayItemStatus } from '@/domain/enums/giveaways';
import { findGiveaway, type Giveaway } from './giveawaySteps';

const collections = { [ShowType.LiveStream]: 'liveStreams', [ShowType.UpcomingShow]: 'upcomingShows' };

/** Lists the giveaways of all shows of these kinds, or only of the show with `showId`, newest first. */
const findGiveaways = (documents: Documents, kinds: ShowType[], showId?: string | null) =>
  kinds
    .flatMap((kind) =>
      documents
        .list(collections[kind])
        .filter(({ id }) => !showId || id === showId)
        .map(({ id }) => `${collections[kind]}/${id}`),
    )
    .flatMap((show) =>
      documents.list(`${show}/giveawayItems`).map(({ id }) => findGiveaway(documents, show, id)),
    )
    .sort((a, b) => b.createdAt.toMillis() - a.createdAt.toMillis());

const rowsOf = (documents: Documents, giveaways: Giveaway[]) =>
  giveaways.map(({ show, path, latestWinnerId, createdAt, ...giveaway }) => {
    const hasWinner = latestWinnerId && giveaway.status !== GiveawayItemStatus.canceled;
    return {
      giveawayItem: { ...giveaway, createdAt: createdAt.toDate().toISOString() },
      latestWinner: hasWinner ? profileCopy(documents, latestWinnerId) : undefined,
    } satisfies GiveawayRow;
  });

const allKinds = Object.values(ShowType);

export const giveawaySearchHandlers: Handlers = {
  searchApiControllerSearchGiveawaysBySeller: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.sellerId);
    const kinds = params.source ? [params.source] : allKinds;
    if (!kinds.every((kind) => allKinds.includes(kind)))
      refuse('INVALID_ARGUMENT', 'Shows of this kind are unknown.', badRequest('source'));
    const all = findGiveaways(documents, kinds, params.showId);
    const own = all.filter(({ sellerId }) => sellerId === uid);
    return pageOf(rowsOf(documents, params.order === 'asc' ? own.reverse() : own), params);
  },

  searchApiControllerSearchGiveawaysByUser: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    const entered = findGiveaways(documents, allKinds).filter(({ path }) =>
      documents.has(`${path}/entrants/${uid}`),
    );
    return pageOf(rowsOf(documents, entered), params);
  },
};
