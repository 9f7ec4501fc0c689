import type { LiveStream } from '@/domain/show/LiveStream';
import type { Promotion } from '@/domain/show/Promotion';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { Store } from '@/domain/show/Store';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { cloud } from '@/services/cloud';

const documentOf =
  <Data>(collection: string) =>
  (id: string) =>
    cloud.firestore().collection<Data>(collection).doc(id);

export const liveStreamDoc = documentOf<LiveStream>('liveStreams');
export const upcomingShowDoc = documentOf<UpcomingShow>('upcomingShows');
export const eventShowQuery = documentOf<ShowEvent>('showEvents');
export const promotionDoc = documentOf<Promotion>('appGlobal');
/** A store has the same id as its seller. */
export const storeDoc = documentOf<Store>('stores');
