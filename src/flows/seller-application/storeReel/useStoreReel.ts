import { useEffect, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useLoading } from '@/components/actions/useLoading';
import { useOwnStore } from '@/flows/seller-application/useOwnStore';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { uploadFile } from '@/services/uploads/uploadFile';
import { usePendingStoreReelUpload } from '@/services/uploads/usePendingStoreReelUpload';

interface ReelVideo {
  sellerId: string;
  uri: string;
  /** URL of the uploaded file; missing until the upload is complete. */
  originalURL?: string;
}

/**
 * The last video that couldn't be sent. Kept outside the page, so that a seller who left meanwhile can still retry it
 * later.
 */
const unsent$ = new BehaviorSubject<ReelVideo | undefined>(undefined);
const drop = () => unsent$.next(undefined);

/** The latest reel of the signed-in seller's store, and functions to upload another. */
export const useStoreReel = () => {
  const { storeService } = useServiceFactory();
  const { store, seller, isOnboarding } = useOwnStore();
  const { sellerId } = seller;
  const pending = usePendingStoreReelUpload(sellerId);
  const loading = useLoading();
  const [chosen, setChosen] = useState<string>();
  const [isUploading, setIsUploading] = useState(false);
  const [latest] = useBehaviorSubject(unsent$);
  const unsent = latest?.sellerId === sellerId ? latest : undefined;
  // A seller who leaves after a failure has confirmed that the video can be discarded.
  useEffect(() => drop, []);

  const report = usePersistFn(() => {
    AnalyticEvents.default.sellerSettingsStoreReelUpdate();
    AnalyticEvents.default[isOnboarding ? 'sellerOnboardingStoreReelPosted' : 'sellerStoreReelPosted'](
      seller,
    );
  });
  const sendFile = (uri: string) => {
    setIsUploading(true);
    return uploadFile({ uri, type: 'video' }).finally(() => setIsUploading(false));
  };
  const send = usePersistFn(async (video: ReelVideo) => {
    setChosen(video.uri);
    if (!sellerId) return;
    loading.show();
    drop();
    try {
      video.originalURL ??= await sendFile(video.uri);
      await storeService.storeApiControllerUpdateStoreReel({
        sellerId,
        updateStoreReelRequest: { originalURL: video.originalURL },
      });
      report();
    } catch (failure) {
      unsent$.next(video);
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  });
  return {
    video: chosen ?? unsent?.uri ?? pending?.originalURL ?? store?.evergreenVideo?.videoURL,
    isUploading,
    isPending: !!pending,
    upload: (uri: string) => send({ sellerId, uri }),
    /** Undefined unless the last upload has failed. */
    retry: unsent && (() => send(unsent)),
  };
};
