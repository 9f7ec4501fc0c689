import type { CloudFunction } from '@backend/hub/session';
import { CloudError } from '@/wire/cloudError';
import { isMap, Timestamp } from '@/wire/values';

/** Remembers whose invite code brought the caller here. Screens know "invalid passcode" by the message. */
const createReferral: CloudFunction = (data, caller, { documents }) => {
  if (!caller) throw new CloudError('unauthenticated', 'Please sign in first.');
  const code = isMap(data) && typeof data.passcode === 'string' ? data.passcode.trim() : '';
  const [store] = code ? documents.list('stores', { where: [['sellerPasscode', '==', code]] }) : [];
  if (!store) throw new CloudError('invalid-argument', 'invalid passcode');
  const { uid } = caller;
  if (store.id === uid) throw new CloudError('failed-precondition', 'This invite code is your own.');
  if (documents.get(`userStats/${uid}`)?.referrerUserId)
    throw new CloudError('already-exists', 'Somebody has invited you already.');

  const profileOf = (id: string) => ({ ...documents.get(`profiles/${id}`), id });
  documents.set(
    `userStats/${uid}`,
    { referrerUserId: store.id, referrerUserProfile: profileOf(store.id) },
    { merge: true },
  );
  documents.set(`userStats/${store.id}/userReferrals/${uid}`, {
    type: 'PASSCODE',
    presenteeUserProfile: profileOf(uid),
    createdAt: Timestamp.now(),
  });
  const referralCount = documents.list(`userStats/${store.id}/userReferrals`).length;
  documents.set(`userStats/${store.id}`, { referralCount }, { merge: true });
};

export const referralFunctions: Record<string, CloudFunction> = { 'referral-create': createReferral };
