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

/** The seller's live show, leaving out any that never left the green room. Undefined if it's a practice show. */
export const sellerLiveStreamObservable = (uid: string) =>
  collectionDataWithId(sellerLatestLiveStreamQuery(uid).where('primary.status.initialized', '==', true)).pipe(
    map(([stream]) => (stream?.permission === ShowPermission.None ? undefined : stream)),
  );
