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

interface Film {
  sellerId: string;
  uri: string;
  /** Once it is uploaded. */
  originalURL?: string;
}

/** What could not be sent. Whoever has left the page meanwhile finds it there again. */
const unsent$ = new BehaviorSubject<Film | undefined>(undefined);
const drop = () => unsent$.next(undefined);

/** The newest reel of the signed-in seller's store, and the way to another. */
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
  // Whoever leaves after the failure has been asked.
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
  const send = usePersistFn(async (film: Film) => {
    setChosen(film.uri);
    if (!sellerId) return;
    loading.show();
    drop();
    try {
      film.originalURL ??= await sendFile(film.uri);
      await storeService.storeApiControllerUpdateStoreReel({
        sellerId,
        updateStoreReelRequest: { originalURL: film.originalURL },
      });
      report();
    } catch (failure) {
      unsent$.next(film);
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
    /** Only after a failure. */
    retry: unsent && (() => send(unsent)),
  };
};
