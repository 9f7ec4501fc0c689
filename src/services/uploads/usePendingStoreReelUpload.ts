import { map, of } from 'rxjs';
import { VideoUploadType } from '@/domain/enums/sellerTools';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { forgiveLeaving } from '@/services/session/forgiveLeaving';

interface VideoUpload {
  userId: string;
  type: VideoUploadType;
  status: string;
  /** The video as it was uploaded, before the processing. */
  originalURL: string;
}

const pendingStoreReelUpload$ = (userId: string) =>
  collectionDataWithId(
    cloud
      .firestore()
      .collection<VideoUpload>('videoUploads')
      .where('userId', '==', userId)
      .where('type', '==', VideoUploadType.storePreview)
      .where('status', 'in', ['none', 'processing'])
      .limit(1),
  ).pipe(
    map(([upload]) => upload ?? null),
    forgiveLeaving(),
  );

/** The seller's new reel while it is being processed, else null. */
export const usePendingStoreReelUpload = (userId: string | null | undefined) =>
  useObservable(
    () => (userId ? pendingStoreReelUpload$(userId) : of(null)),
    `seller:${userId}:pending-store-reel-upload`,
    null,
  );
