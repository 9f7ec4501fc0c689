/*
 * Provides the download handler together with a flag that tells whether to offer it. `download`
 * does not check `canDownload` itself, so callers have to hide the action when the flag is false.
 */
import { Platform } from 'react-native';
import { useLoading } from '@/components/actions/useLoading';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { MediaService } from '@/services/media/MediaService';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';

const blocksDownloads = safeMarkDevFlag(true);

/**
 * Saves a video to the phone's library. `blocksDownloads` turns this off for now, also for users who have the feature.
 */
export const useDownloadVideo = () => {
  const loading = useLoading();
  // Comparing with `true` makes a missing profile or a missing feature count as not entitled.
  const isEntitled = useCurrentUserReadonlyProfile()?.features?.__downloadVideo === true;
  const download = async (url: string | undefined) => {
    if (!url) return;
    loading.show();
    try {
      const { status } = await MediaService.shared.saveToLibrary({ type: 'url', url });
      // Every status other than `ok` is shown as missing permission. Other failures get their own
      // text only by throwing.
      void showAlert(
        status === 'ok' ? 'Downloaded!' : 'Please allow access to your photo library in the app settings.',
      );
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  };
  return { canDownload: isEntitled && Platform.OS !== 'web' && !blocksDownloads, download };
};
