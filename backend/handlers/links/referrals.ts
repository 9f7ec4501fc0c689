import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { Profile } from '@/domain/profile/Profile';
import { canClaimReferral } from '@/domain/referral/UserReferral';
import { DecodedSpecialUrlCode, SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { toId } from '@/wire/paths';
import { type Fields, Timestamp } from '@/wire/values';

type Way = { type: 'PASSCODE' } | { type: 'SHARE'; share: { link: { shareTarget: unknown } } };

export const hasInviter = (documents: Documents, uid: string) =>
  !!documents.get(`userStats/${uid}`)?.referrerUserId;

/** Whether the user has signed up recently enough to be invited. A guest hasn't signed up at all. */
export const isNewcomer = (documents: Documents, uid: string) => {
  const profile = profileCopy(documents, uid);
  return profile.userType !== 'guest' && canClaimReferral(profile, Date.now());
};

/** Stores who has invited whom, in the stats of both users. */
export const recordReferral = (
  documents: Documents,
  uid: string,
  inviterId: string,
  way: Way,
  createdAt: Profile['createdAt'] = Timestamp.now(),
) => {
  const referrals = `userStats/${inviterId}/userReferrals`;
  documents.set(
    `userStats/${uid}`,
    { referrerUserId: inviterId, referrerUserProfile: profileCopy(documents, inviterId) },
    { merge: true },
  );
  documents.set(`${referrals}/${uid}`, {
    ...way,
    presenteeUserProfile: profileCopy(documents, uid),
    createdAt,
  });
  documents.set(
    `userStats/${inviterId}`,
    { referralCount: documents.list(referrals).length },
    { merge: true },
  );
};

export const byLink = ({ shareTarget = {} }: Fields): Way => ({
  type: 'SHARE',
  share: { link: { shareTarget } },
});

const ownerOfPage = (documents: Documents, [first = '', second = '']: string[]) => {
  const find = (field: string, value: string) =>
    documents.list('profiles', { where: [[field, '==', value]] })[0]?.id;
  if (first === 'profile') return second;
  if (SpecialUrlCode.isProfile(first)) return DecodedSpecialUrlCode.decodeProfile(first).profileId;
  return first.startsWith('@') ? find('username', first.slice(1)) : find('urlCode', first);
};

/**
 * Returns the link whose id is in the URL, or else a link to the profile of the page's owner. The URL is only parsed,
 * never opened.
 */
const readInvitation = (documents: Documents, address: string): Fields | undefined => {
  if (!URL.canParse(address)) return undefined;
  const { pathname, searchParams } = new URL(address);
  const link = documents.get(`links/${toId(searchParams.get('c') ?? '')}`);
  if (link?.userId) return link;
  const profileId = toId(ownerOfPage(documents, pathname.split('/').slice(1)) ?? '');
  return documents.has(`profiles/${profileId}`)
    ? { userId: profileId, shareTarget: { type: 'PROFILE', profileId } }
    : undefined;
};

export const referralHandlers: Handlers = {
  userApiControllerExecuteClaimAction: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    const link =
      readInvitation(documents, params.executeClaimActionRequest.url) ??
      refuse('INVALID_ARGUMENT', 'This is not a referral link.');
    if (link.userId === uid) refuse('FAILED_PRECONDITION', 'This referral link is your own.');
    if (hasInviter(documents, uid)) refuse('ALREADY_EXISTS', 'Somebody has invited you already.');
    if (!isNewcomer(documents, uid))
      refuse('FAILED_PRECONDITION', 'An invitation can only be claimed in the first 7 days.');
    recordReferral(documents, uid, String(link.userId), byLink(link));
  },
};
