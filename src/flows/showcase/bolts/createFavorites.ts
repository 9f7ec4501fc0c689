import { clientNow, cloud, serverNow, type Timestamp } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId } from '@/services/session/currentUserId';

/** Collects the bolts that the viewer sends in a live show, and stores them in batches. */
export const createFavorites = (liveStreamId: string) => {
  let pending: Timestamp[] = [];
  return {
    add: () => {
      pending.push(clientNow());
    },
    store: async () => {
      const userId = currentUserId();
      if (!userId || pending.length === 0) return;
      const timestamps = pending;
      pending = [];
      try {
        const favorites = cloud
          .firestore()
          .collection('liveStreams')
          .doc(liveStreamId)
          .collection('favorites');
        await favorites.add({ userId, timestamp: serverNow, timestamps });
      } catch (failure) {
        onErrorIgnore(failure);
        pending.push(...timestamps); // stored with the next batch
      }
    },
  };
};
