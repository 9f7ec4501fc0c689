import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { cloud } from '@/services/cloud';

export const userPrivateProfileDoc = (uid: string) =>
  cloud.firestore().collection<PrivateProfile>('privateProfiles').doc(uid);
