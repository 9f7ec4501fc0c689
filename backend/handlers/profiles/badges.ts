import { addShowComment } from '@backend/handlers/shows/addShowComment';
import type { Documents } from '@backend/market';
import { nameOf, sendPush } from '@backend/pushes/sendPush';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { AssignBadgeRequest } from '@/api/models/stores';
import type { StoreBadge } from '@/domain/badge/StoreBadge';
import { BadgeStatus } from '@/domain/enums/badges';
import { readField } from '@/wire/documents';
import { isDocumentPath } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { giveBadge } from './giveBadge';

const ownBadge = (documents: Documents, id: string, seller: string) => {
  const document = documents.get(`badges/${id}`) ?? refuse('NOT_FOUND', 'This badge does not exist.');
  const badge = { ...document, id } as StoreBadge;
  if (badge.storeId !== seller) refuse('PERMISSION_DENIED', 'This badge belongs to another store.');
  if (badge.status !== BadgeStatus.APPROVED)
    refuse('FAILED_PRECONDITION', 'This badge has not been approved yet.');
  return badge;
};

/** Returns the path of the seller's own show in which the badge is given; undefined outside a show. */
const showOf = (documents: Documents, source: AssignBadgeRequest, seller: string) => {
  if (!('sourceType' in source)) return undefined;
  const show =
    source.sourceType === 'liveStream'
      ? `liveStreams/${source.liveStreamId}`
      : `upcomingShows/${source.upcomingShowId}`;
  const document = isDocumentPath(show) ? documents.get(show) : undefined;
  if (!document) return refuse('NOT_FOUND', 'This show does not exist.');
  if ((readField(document, 'primary.userId') ?? document.userId) !== seller)
    refuse('PERMISSION_DENIED', 'Only the host can do this.');
  return show;
};

export const badgeHandlers: Handlers = {
  userApiControllerGetFeatures: ({ params: { userId }, me, market: { documents } }) => {
    requireUser(me, userId);
    return { customBadge: documents.has(`stores/${userId}`) };
  },

  storeBadgeApiControllerAssignBadge: ({ params, me, market }) => {
    const { userId, badgeId, assignBadgeRequest } = params;
    const { documents } = market;
    const { uid } = requireUser(me);
    const storeBadge = ownBadge(documents, badgeId, uid);
    const show = showOf(documents, assignBadgeRequest, uid);
    if (!documents.has(`profiles/${userId}`)) refuse('NOT_FOUND', 'This user does not exist.');
    const held = documents.list(`profiles/${userId}/badges`, { where: [['badgeId', '==', badgeId]] });
    if (held.length) refuse('ALREADY_EXISTS', 'This user already has this badge.');
    if ((storeBadge.assignedCount ?? 0) >= (storeBadge.limitCount ?? Number.POSITIVE_INFINITY))
      refuse('FAILED_PRECONDITION', 'All editions of this badge have been given away.');

    const userBadge = giveBadge(documents, storeBadge, userId, Timestamp.now());
    if (show) addShowComment(market, show, { type: 'badgeEarned', userId, userBadge });
    sendPush(market, userId, {
      title: 'You earned a badge',
      body: `${nameOf(documents, uid)} gave you "${storeBadge.name}"`,
      data: { type: 'badgeEarned', userId, userBadgeId: userBadge.id, badgeImage: storeBadge.url },
      from: uid,
    });
  },
};
