import { cloud } from '@/services/cloud';

/** Exists while the first user follows the second. The server writes it. */
export const followingDoc = (follower: string, followed: string) =>
  cloud.firestore().collection('profiles').doc(follower).collection('followings').doc(followed);
