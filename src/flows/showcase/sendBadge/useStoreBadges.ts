import type { StoreBadge } from '@/domain/badge/StoreBadge';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';

const storeBadgesQuery = (storeId: string) =>
  cloud.firestore().collection<StoreBadge>('badges').where('storeId', '==', storeId);

/** Every badge that the store has designed, kept up to date. */
export const useStoreBadges = (storeId: string): StoreBadge[] =>
  useObservable(() => collectionDataWithId(storeBadgesQuery(storeId)), `stores/${storeId}/badges`, []);
