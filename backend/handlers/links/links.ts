import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Call, Handlers } from '@backend/rest/router';
import type { CreateLinkRequest, Link, ShareTarget } from '@/api/models/links';
import { newId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { giveReferralGift, requireActiveGift } from './referralGifts';
import { byLink, hasInviter, isNewcomer, recordReferral } from './referrals';
import { sharedPage } from './sharedPage';

const linkOf = (documents: Documents, linkId: string) =>
  documents.get(`links/${linkId}`) ?? refuse('NOT_FOUND', 'This link does not exist.');

type NewLink = Pick<CreateLinkRequest, 'type' | 'method' | 'linkParams'> & {
  shareTarget: ShareTarget | { type: 'REVIEW'; messageId: string };
};

/** Creates a link to the shared page. Its parameter "c" is the id under which the link and its creator are stored. */
const createLink = (
  { me, webUrl, market: { documents } }: Omit<Call<unknown>, 'params'>,
  { type, method, linkParams = {}, shareTarget }: NewLink,
) => {
  const { uid: userId } = requireUser(me);
  const { document, path, query } = sharedPage(documents, shareTarget);
  if (document && !documents.has(document)) refuse('NOT_FOUND', 'This does not exist any more.');
  if (shareTarget.type === 'REFERRAL_GIFTING') requireActiveGift(documents, shareTarget);
  const id = newId();
  const profile = profileCopy(documents, userId);
  documents.set(`links/${id}`, { type, method, userId, profile, shareTarget, createdAt: Timestamp.now() });
  const link = `${webUrl}/${path}?${new URLSearchParams({ ...linkParams, ...query, c: id })}`;
  return { id, shortLink: link, originalLink: link };
};

export const linkHandlers: Handlers = {
  linksApiControllerCreateLink: ({ params: { createLinkRequest }, ...context }) =>
    createLink(context, createLinkRequest),
  messageApiControllerCreateMessageLink: ({ params: { messageId }, ...context }) =>
    createLink(context, {
      type: 'SHARE',
      method: 'GENERIC',
      shareTarget: { type: 'REVIEW', messageId },
    }),

  linksApiControllerGetLink: ({ params: { linkId }, market: { documents } }) => {
    const { type, method, userId } = linkOf(documents, linkId);
    const profile = userId ? documents.get(`profiles/${userId}`) : undefined;
    return { type, method, profile: profile && { ...profile, id: String(userId) } } as Link;
  },

  /** Records each visitor once. A new user counts as invited by the link's creator, and gets the link's gift. */
  linksApiControllerExecuteAction: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me);
    const { linkId, executeActionRequest } = params;
    const link = linkOf(documents, linkId);
    if (link.userId && link.userId !== uid && isNewcomer(documents, uid)) {
      if (!hasInviter(documents, uid)) recordReferral(documents, uid, String(link.userId), byLink(link));
      giveReferralGift(documents, uid, link);
    }
    const visit = `links/${linkId}/visitors/${uid}`;
    if (documents.has(visit)) return;
    documents.set(visit, { userAgent: executeActionRequest.userAgent, createdAt: Timestamp.now() });
  },
};
