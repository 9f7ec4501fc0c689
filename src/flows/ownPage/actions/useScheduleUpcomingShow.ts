import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';

/** In ms. Lets the camera close before the next page opens. */
const NEXT_PAGE_DELAY = 1000;

/** Returns a function that opens the form for a new show. The phone app takes its preview video and cover first. */
export const useScheduleUpcomingShow = () => {
  const { push } = useAppModalNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const next = (open: () => void) => {
    timer.current = setTimeout(open, NEXT_PAGE_DELAY);
  };

  const takeCover = (video: string, hasUnsaved: boolean) =>
    push('_camera', {
      type: 'photo',
      title: 'Cover Photo',
      animation: 'push',
      hasUnsaved,
      onPageViewed: (events, phase) =>
        phase === 'camera'
          ? events.sellerCreateUpcomingShowCoverPhotoPageViewed()
          : events.sellerConfirmUpcomingShowCoverPhotoPageViewed(),
      onSelected: (cover, { isFromLibrary }) =>
        next(() =>
          push('scheduleShow', {
            screen: '_newShow',
            params: { video, cover, hasUnsaved: hasUnsaved || !isFromLibrary },
          }),
        ),
    });
  const takeVideo = () =>
    push('_camera', {
      type: 'video',
      title: 'View Preview',
      onPageViewed: (events, phase) =>
        phase === 'camera'
          ? events.sellerCreateUpcomingShowViewPreviewPageViewed()
          : events.sellerConfirmUpcomingShowViewPreviewPageViewed(),
      onSelected: (video, { isFromLibrary }) => next(() => takeCover(video, !isFromLibrary)),
    });
  return usePersistFn(() => (Platform.OS === 'web' ? push('scheduleShow') : takeVideo()));
};
