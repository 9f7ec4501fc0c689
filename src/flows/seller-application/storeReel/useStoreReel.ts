import { useState } from 'react';
import { useLoading } from '@/components/actions/useLoading';
import { useOwnStore } from '@/flows/seller-application/useOwnStore';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { uploadFile } from '@/services/uploads/uploadFile';
import { usePendingStoreReelUpload } from '@/services/uploads/usePendingStoreReelUpload';

/** The newest reel of the signed-in seller's store, and the way to another. */
export const useStoreReel = () => {
  const { storeService } = useServiceFactory();
  const { store, seller, isOnboarding } = useOwnStore();
  const { sellerId } = seller;
  const pending = usePendingStoreReelUpload(sellerId);
  const loading = useLoading();
  const [chosen, setChosen] = useState<string>();
  const [isUploading, setIsUploading] = useState(false);

  const report = usePersistFn(() => {
    AnalyticEvents.default.sellerSettingsStoreReelUpdate();
    AnalyticEvents.default[isOnboarding ? 'sellerOnboardingStoreReelPosted' : 'sellerStoreReelPosted'](
      seller,
    );
  });
  const upload = usePersistFn(async (uri: string) => {
    setChosen(uri);
    if (!sellerId) return;
    loading.show();
    setIsUploading(true);
    try {
      const originalURL = await uploadFile({ uri, type: 'video' }).finally(() => setIsUploading(false));
      await storeService.storeApiControllerUpdateStoreReel({
        sellerId,
        updateStoreReelRequest: { originalURL },
      });
      report();
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  });
  return {
    video: chosen ?? pending?.originalURL ?? store?.evergreenVideo?.videoURL,
    isUploading,
    isPending: !!pending,
    upload,
  };
};
