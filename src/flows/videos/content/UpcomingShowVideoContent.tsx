import { useMemo } from 'react';
import type { AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { docDataWithIdOrNull } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { upcomingShowDoc } from '@/services/shows/showDocuments';
import { AnyVideoErrorContent } from './AnyVideoErrorContent';
import { AnyVideoPlayer } from './AnyVideoPlayer';
import { useUpdateAnyVideoCurrentShow } from './useUpdateAnyVideoCurrentShow';
import type { VideoPlayerProps } from './VideoPlayerProps';

/** Plays the preview video of an upcoming show. */
export const UpcomingShowVideoContent = (props: VideoPlayerProps<typeof AnyVideoType.UpcomingShow>) => {
  const { upcomingShowId } = props.video;
  const upcomingShow = useObservable(
    () => docDataWithIdOrNull(upcomingShowDoc(upcomingShowId)),
    `upcoming-show-${upcomingShowId}`,
  );
  const show = useMemo(
    () => (upcomingShow ? CurrentShow.UpcomingShow.create(upcomingShow) : undefined),
    [upcomingShow],
  );
  useUpdateAnyVideoCurrentShow(show);
  return show ? <AnyVideoPlayer {...props} /> : <AnyVideoErrorContent />;
};
