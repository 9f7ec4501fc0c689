import { useMemo } from 'react';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { AnyVideoPlayer } from './AnyVideoPlayer';
import { useUpdateAnyVideoCurrentShow } from './useUpdateAnyVideoCurrentShow';
import type { VideoPlayerProps } from './VideoPlayerProps';

/** Plays a clip, a review or a thank-you. Its overlay can open the store of the person in the video. */
export const GeneralVideoContent = (props: VideoPlayerProps) => {
  const { primaryProfile: profile } = anyVideoInfo(props.video);
  const show = useMemo(
    () =>
      profile &&
      CurrentShow.Seller.create(profile, { id: profile.id, name: profile.storeFrontName ?? '', profile }),
    [profile],
  );
  useUpdateAnyVideoCurrentShow(show);
  return <AnyVideoPlayer {...props} />;
};
