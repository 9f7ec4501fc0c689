import type { Profile } from '@/domain/profile/Profile';
import { cloud } from '@/services/cloud';

export const userProfileDoc = (uid: string) => cloud.firestore().collection<Profile>('profiles').doc(uid);
