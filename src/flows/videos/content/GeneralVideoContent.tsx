import { useMemo } from 'react';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { AnyVideoFilm } from './AnyVideoFilm';
import { useUpdateAnyVideoCurrentShow } from './useUpdateAnyVideoCurrentShow';
import type { VideoPlayerProps } from './VideoPlayerProps';

/** A clip, a review or a thank-you: behind it stands the store of whom it features. */
export const GeneralVideoContent = (props: VideoPlayerProps) => {
  const { primaryProfile: profile } = anyVideoInfo(props.video);
  const show = useMemo(
    () =>
      profile &&
      CurrentShow.Seller.create(profile, { id: profile.id, name: profile.storeFrontName ?? '', profile }),
    [profile],
  );
  useUpdateAnyVideoCurrentShow(show);
  return <AnyVideoFilm {...props} />;
};
