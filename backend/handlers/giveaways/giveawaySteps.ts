import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { addShowComment } from '@backend/handlers/shows/addShowComment';
import type { Documents, Market } from '@backend/market';
import { pushGiveawayStep } from '@backend/pushes/showPushes';
import { refuse } from '@backend/rest/refusal';
import { GiveawayItemStatus } from '@/domain/enums/giveaways';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import type { GiveawayCommentStatus } from '@/domain/show/ShowComment';
import { isId } from '@/wire/paths';

/** A giveaway with its document's path and the path of its show, like "liveStreams/id". */
export interface Giveaway extends GiveawayItem {
  show: string;
  path: string;
  latestWinnerId?: string;
}

export const findGiveaway = (documents: Documents, show: string, id: string) => {
  const path = `${show}/giveawayItems/${id}`;
  const stored = isId(id) ? documents.get(path) : undefined;
  if (!stored) return refuse('NOT_FOUND', 'This giveaway does not exist.');
  return { ...stored, id, show, path } as Giveaway;
};

/** Returns the comment that announces a step of a giveaway. Its author is the entrant or, without one, the seller. */
export const giveawayComment = (
  documents: Documents,
  { id, title, coverImages, listing, sellerId }: GiveawayItem,
  status: GiveawayCommentStatus,
  entrantId?: string,
) => {
  const person = (userId: string) => ({ ...profileCopy(documents, userId), userId });
  return {
    type: 'giveawayComment',
    status,
    userId: entrantId ?? sellerId,
    giveawayItemId: id,
    giveawayItem: { title: title || listing.name, coverImage: coverImages?.[0] ?? listing.defaultImage },
    sellerId,
    seller: person(sellerId),
    ...(entrantId && { entrantId, entrant: person(entrantId) }),
  } as const;
};

export const announceStep = (
  market: Market,
  giveaway: Giveaway,
  status: GiveawayCommentStatus,
  entrantId?: string,
) => {
  addShowComment(market, giveaway.show, giveawayComment(market.documents, giveaway, status, entrantId));
  pushGiveawayStep(market, giveaway, status, entrantId);
};

const answers = {
  confirm: { status: GiveawayItemStatus.finished, step: 'winnerAccepted' },
  reject: { status: GiveawayItemStatus.winnerDeclined, step: 'winnerDeclined' },
} as const;

export const recordWinnersAnswer = (
  market: Market,
  giveaway: Giveaway,
  winnerId: string,
  answer: keyof typeof answers,
) => {
  const { status, step } = answers[answer];
  market.documents.update(`${giveaway.path}/entrants/${winnerId}`, { status: answer });
  market.documents.update(giveaway.path, { status });
  announceStep(market, giveaway, step, winnerId);
};
