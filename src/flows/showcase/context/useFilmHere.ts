import { useOpenShow } from '@/appComponents/commonActions/useOpenShow';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { OnAir } from '@/domain/show/onAir';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { tellOnAir } from '@/services/video/onAir$';

/** For a press that puts a host or guest on air: in this room, or from a preview, which films nobody, in one of its own. */
export const useFilmHere = (as: OnAir['as']) => {
  const show = useCurrentShow();
  const isNested = useIsCurrentShowNested();
  const { muted$ } = useShowCaseContext();
  const openShow = useOpenShow();
  return usePersistFn(() => {
    // A preview's sound says nothing of the microphone: the new room begins as all do.
    const isMuted = isNested ? isWeb : muted$.value;
    tellOnAir({ type: 'pressed', liveStreamId: showInfo(show).identifier, as, isMuted });
    if (isNested) openShow(show);
  });
};
