import { commentCollectionRef } from '@/appComponents/currentShow/showCollections';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';

/** The show's comments, the newest first. The query stays the same while the show does. */
export const useCommentListQuery = () => {
  const query = commentCollectionRef(useCurrentShow())
    .where('visibility', '==', 'all')
    .orderBy('createdAt', 'desc');
  return useAutoUpdatingRef(query, (previous, next) => previous.isEqual(next)).current;
};
