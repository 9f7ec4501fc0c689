import type { ReadonlyProfile } from '@/domain/profile/ReadonlyProfile';
import { cloud } from '@/services/cloud';

export const readonlyProfileDoc = (uid: string) =>
  cloud.firestore().collection<ReadonlyProfile>('readonlyProfiles').doc(uid);
