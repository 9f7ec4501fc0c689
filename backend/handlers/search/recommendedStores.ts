import type { Handlers } from '@backend/rest/router';
import { CategorizedResourceType } from '@/domain/enums/users';
import { liveShows, upcomingShows } from './discovery';

export const recommendedStoreHandlers: Handlers = {
  /**
   * Lists stores that the user doesn't follow yet. Stores in the user's categories come first, and each group is sorted
   * by the number of followers.
   */
  storeApiControllerGetRecommendStores: ({ params: { limit }, me, market: { documents } }) => {
    const categoriesOf = (field: 'userId' | 'storeId', id: string) =>
      documents
        .list('categorizedResources', { where: [[field, '==', id]] })
        .filter(({ data }) => field === 'storeId' || data.resourceType === CategorizedResourceType.User)
        .map(({ data }) => data.categoryId);
    const liked = new Set(me ? categoriesOf('userId', me.uid) : []);
    const rank = (id: string) => ({
      isLiked: Number(categoriesOf('storeId', id).some((category) => liked.has(category))),
      followers: Number(documents.get(`userStats/${id}`)?.followerCount ?? 0),
    });
    const stores = documents
      .list('stores')
      .filter(({ id }) => id !== me?.uid && !(me && documents.has(`profiles/${me.uid}/followings/${id}`)))
      .map(({ id, data }) => ({ store: { ...data, storeId: id }, ...rank(id) }))
      .sort((a, b) => b.isLiked - a.isLiked || b.followers - a.followers);
    // Replaces the shows in the store's document, which may be outdated, by current ones that this user may watch.
    const [onAir, coming] = [liveShows({ documents, me }), upcomingShows({ documents, me })];
    const showsOf = (id: string) => {
      const live = onAir.find(({ liveStream }) => liveStream.primary.userId === id);
      const next = coming.find(({ upcomingShow }) => upcomingShow.userId === id);
      return {
        liveStream: live?.liveStream,
        liveStreamId: live?.liveStreamId,
        upcomingShow: next?.upcomingShow,
        upcomingShowId: next?.upcomingShowId,
      };
    };
    return { stores: stores.slice(0, limit).map(({ store }) => ({ ...store, ...showsOf(store.storeId) })) };
  },
};
