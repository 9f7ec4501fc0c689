import type { Timestamp } from '@/domain/basics/Timestamp';
import type { Profile } from '@/domain/profile/Profile';

/** `userStats/{uid}/userReferrals/{id}`: a new user whom `uid` has invited. */
export interface UserReferral {
  id: string;
  type: 'PASSCODE' | 'SHARE';
  share?: { link?: { shareTarget?: { type?: string } } };
  presenteeUserProfile?: Profile;
  createdAt: Timestamp;
}

const INVITATION_WINDOW = 7 * 24 * 60 * 60_000;

/** New users can name the person who invited them only in their first week. */
export const canClaimReferral = (profile: Pick<Profile, 'createdAt'> | null | undefined, now: number) =>
  !!profile?.createdAt && now < profile.createdAt.toMillis() + INVITATION_WINDOW;

export const referralSourceOf = ({ type, share }: Pick<UserReferral, 'type' | 'share'>) => {
  if (type === 'PASSCODE') return 'passcode';
  return type === 'SHARE' ? share?.link?.shareTarget?.type : undefined;
};

const sourceLabels: Record<string, string | undefined> = {
  passcode: 'passcode',
  LIVE_STREAM: 'share live show',
  UPCOMING_SHOW: 'share upcoming show',
  LISTING_LIVE_STREAM: 'share product',
  LISTING_UPCOMING_SHOW: 'share product',
  LISTING_EVERGREEN: 'share product',
  REFERRAL_GIFTING: 'referral gift',
};

export const referralSourceLabel = (source = '') => (sourceLabels[source] ?? 'share').toUpperCase();
