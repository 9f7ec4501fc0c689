import { map } from 'rxjs';
import { ShowPermission } from '@/domain/enums/shows';
import type { LiveStream } from '@/domain/show/LiveStream';
import { cloud, collectionDataWithId } from '@/services/cloud';

export const sellerLatestLiveStreamQuery = (uid: string) =>
  cloud
    .firestore()
    .collection<LiveStream>('liveStreams')
    .where('primary.userId', '==', uid)
    .where('primary.status.finished', '==', false)
    .where('primary.status.aborted', '==', false)
    .limit(1);

/** What the seller has on air, whatever green rooms were left behind; practice shows apart. */
export const sellerLiveStreamObservable = (uid: string) =>
  collectionDataWithId(sellerLatestLiveStreamQuery(uid).where('primary.status.initialized', '==', true)).pipe(
    map(([stream]) => (stream?.permission === ShowPermission.None ? undefined : stream)),
  );
