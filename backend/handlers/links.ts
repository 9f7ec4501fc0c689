import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { Link } from '@/api/models/links';
import { Timestamp } from '@/services/cloud/local/values';

const linkOf = (documents: Documents, linkId: string) =>
  documents.get(`links/${linkId}`) ?? refuse('NOT_FOUND', 'This link does not exist.');

export const linkHandlers: Handlers = {
  linksApiControllerGetLink: ({ params: { linkId }, market: { documents } }) => {
    const { type, method, userId } = linkOf(documents, linkId);
    const profile = userId ? documents.get(`profiles/${userId}`) : undefined;
    return { type, method, profile: profile && { ...profile, id: String(userId) } } as Link;
  },

  /** Notes who has come by the link, once. */
  linksApiControllerExecuteAction: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me);
    const { linkId, executeActionRequest } = params;
    linkOf(documents, linkId);
    const visit = `links/${linkId}/visitors/${uid}`;
    if (documents.has(visit)) return;
    documents.set(visit, { userAgent: executeActionRequest.userAgent, createdAt: Timestamp.now() });
  },
};
