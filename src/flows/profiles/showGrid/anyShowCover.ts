import type { AnyShow } from '@/domain/show/AnyShow';

export interface AnyShowCoverOptions {
  /** By default the video, else the GIF, else the still picture. */
  coverType?: string;
  /** Which still picture: the show's or video's own ('thumbnail'), or that of a video's product. */
  imageCoverType?: string;
}

/** The cover of a tile: a video or a picture. */
export const anyShowCover = (
  item: AnyShow,
  { coverType = 'auto', imageCoverType = 'thumbnail' }: AnyShowCoverOptions,
) => {
  const { videoCoverUrl, gifCoverUrl, listingDefaultImage } = 'video' in item ? item : {};
  const coverVideo = coverType === 'video' || coverType === 'auto' ? videoCoverUrl : undefined;
  // Shows have no product picture, so they always use their own cover.
  const still = (imageCoverType !== 'thumbnail' && listingDefaultImage) || item.coverUrl;
  const mayMove = coverType === 'gif' || coverType === 'auto' || (coverType === 'video' && !coverVideo);
  return { coverVideo: coverVideo || undefined, picture: (mayMove && gifCoverUrl) || still || undefined };
};
