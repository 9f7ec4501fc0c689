import { useCallback } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import { showInfo } from '@/domain/show/showInfo';

/** Returns a function that takes a picture of a live show, or returns an upcoming show's preview video, for sharing. */
export const usePlayingShowTakeShotCallback = () => {
  const { canvasRef } = useShowCaseContext();
  const show = useCurrentShow();
  return useCallback(async (): Promise<ShareAsset | undefined> => {
    if (showInfo(show).activeLiveStreamId) {
      const uri = await canvasRef.current?.takePictureAsync?.();
      return uri ? { type: 'image', uri } : undefined;
    }
    if (show.type !== 'upcomingShow') return undefined;
    const uri = show.upcomingShow.shareVideo ?? show.upcomingShow.previewVideoURL;
    return uri ? { type: 'video', uri } : undefined;
  }, [canvasRef, show]);
};
