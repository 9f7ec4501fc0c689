import type { UserBadge } from '@/domain/badge/UserBadge';
import { cloud } from '@/services/cloud';

export const userBadgesQuery = (userId: string) =>
  cloud.firestore().collection('profiles').doc(userId).collection<UserBadge>('badges');

export const userBadgeQuery = (userId: string, userBadgeId: string) =>
  userBadgesQuery(userId).doc(userBadgeId);
