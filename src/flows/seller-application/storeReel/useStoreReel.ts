import { useState } from 'react';
import { useLoading } from '@/components/actions/useLoading';
import { useOwnStore } from '@/flows/seller-application/useOwnStore';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { uploadFile } from '@/services/uploads/uploadFile';
import { usePendingStoreReelUpload } from '@/services/uploads/usePendingStoreReelUpload';

interface Film {
  uri: string;
  /** Once it is uploaded. */
  originalURL?: string;
}

/** The newest reel of the signed-in seller's store, and the way to another. */
export const useStoreReel = () => {
  const { storeService } = useServiceFactory();
  const { store, seller, isOnboarding } = useOwnStore();
  const { sellerId } = seller;
  const pending = usePendingStoreReelUpload(sellerId);
  const loading = useLoading();
  const [chosen, setChosen] = useState<string>();
  const [isUploading, setIsUploading] = useState(false);
  const [unsent, setUnsent] = useState<Film>();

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
  const send = usePersistFn(async (film: Film) => {
    if (!sellerId) return;
    loading.show();
    setUnsent(undefined);
    try {
      film.originalURL ??= await sendFile(film.uri);
      await storeService.storeApiControllerUpdateStoreReel({
        sellerId,
        updateStoreReelRequest: { originalURL: film.originalURL },
      });
      report();
    } catch (failure) {
      setUnsent(film);
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  });
  return {
    video: chosen ?? pending?.originalURL ?? store?.evergreenVideo?.videoURL,
    isUploading,
    isPending: !!pending,
    upload: (uri: string) => {
      setChosen(uri);
      send({ uri });
    },
    /** Only after a failure. */
    retry: unsent && (() => send(unsent)),
  };
};
