import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { cloud, serverNow } from '@/services/cloud';
import { currentUserId } from '@/services/session/currentUserId';

export const watchListDoc = (me: string, upcomingShowId: string) =>
  cloud.firestore().collection('privateProfiles').doc(me).collection('watchLists').doc(upcomingShowId);

/** Like `removeFromWatchList`, does nothing while the user is signed out: present the sign-in first. */
export const addToWatchList = async (upcomingShow: UpcomingShow) => {
  const me = currentUserId();
  if (me) await watchListDoc(me, upcomingShow.id).set({ createdAt: serverNow, upcomingShow });
};
export const removeFromWatchList = async ({ id }: Pick<UpcomingShow, 'id'>) => {
  const me = currentUserId();
  if (me) await watchListDoc(me, id).delete();
};
