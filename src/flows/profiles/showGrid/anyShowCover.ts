import type { AnyShow } from '@/domain/show/AnyShow';

export interface AnyShowCoverOptions {
  /** By default the film, else the moving picture, else the still one. */
  coverType?: string;
  /** The still picture: of the show or video, or of its product. */
  imageCoverType?: string;
}

/** What a tile shows of its show or video. */
export const anyShowCover = (
  item: AnyShow,
  { coverType = 'auto', imageCoverType = 'thumbnail' }: AnyShowCoverOptions,
) => {
  const { videoCoverUrl, gifCoverUrl, listingDefaultImage } = 'video' in item ? item : {};
  const film = coverType === 'video' || coverType === 'auto' ? videoCoverUrl : undefined;
  // Shows have no product of their own.
  const still = (imageCoverType !== 'thumbnail' && listingDefaultImage) || item.coverUrl;
  const mayMove = coverType === 'gif' || coverType === 'auto' || (coverType === 'video' && !film);
  return { film: film || undefined, picture: (mayMove && gifCoverUrl) || still || undefined };
};
