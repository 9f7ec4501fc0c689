import type { Documents } from '@backend/market';

type UserStat = 'followerCount' | 'followingCount' | 'productsSold' | 'hoursLive';

/** Changes one of the numbers that a profile shows. None falls below zero. */
export const addToUserStats = (documents: Documents, uid: string, stat: UserStat, change: number) => {
  const before = Number(documents.get(`userStats/${uid}`)?.[stat] ?? 0);
  documents.set(`userStats/${uid}`, { [stat]: Math.max(0, before + change) }, { merge: true });
};
