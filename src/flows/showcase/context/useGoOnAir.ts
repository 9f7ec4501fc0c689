import { useOpenShow } from '@/appComponents/commonActions/useOpenShow';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { OnAir } from '@/domain/show/onAir';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { dispatchOnAir } from '@/services/video/onAir$';

/** Returns a function that puts the host or guest on air: in this room or, from a preview, on the show's own page. */
export const useGoOnAir = (as: OnAir['as']) => {
  const show = useCurrentShow();
  const isNested = useIsCurrentShowNested();
  const { muted$ } = useShowCaseContext();
  const openShow = useOpenShow();
  return usePersistFn(() => {
    // In a preview, `muted$` is only about the sound. The microphone then starts as in any new room: muted on the web.
    const isMuted = isNested ? isWeb : muted$.value;
    dispatchOnAir({ type: 'pressed', liveStreamId: showInfo(show).identifier, as, isMuted });
    if (isNested) openShow(show);
  });
};
