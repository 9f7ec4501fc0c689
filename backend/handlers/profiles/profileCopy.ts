import type { Documents } from '@backend/market';
import type { Profile } from '@/domain/profile/Profile';

/** The copy of a public profile that other documents carry. */
export const profileCopy = (documents: Documents, uid: string): Profile => ({
  ...documents.get(`profiles/${uid}`),
  id: uid,
});
