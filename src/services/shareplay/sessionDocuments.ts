import type {
  GroupWishlistItem,
  SharePlaySession,
  SharePlayViewing,
} from '@/domain/shareplay/SharePlaySession';
import { cloud } from '@/services/cloud';

export const sharePlaySessions = () => cloud.firestore().collection<SharePlaySession>('shareplaySessions');

export const availableSessionsOf = (uid: string) =>
  sharePlaySessions().where('available', '==', true).where('userIds', 'array-contains', uid);

export const viewingOf = (sessionId: string) =>
  sharePlaySessions().doc(sessionId).collection<SharePlayViewing>('viewing');

export const groupWishlistOf = (sessionId: string) =>
  sharePlaySessions().doc(sessionId).collection<GroupWishlistItem>('groupWishlist');
