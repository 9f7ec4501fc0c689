import { cloud } from '@/services/cloud';

/** This document exists while `follower` follows `followed`. The server writes it. */
export const followingDoc = (follower: string, followed: string) =>
  cloud.firestore().collection('profiles').doc(follower).collection('followings').doc(followed);
