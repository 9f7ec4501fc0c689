import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';

/** The image for a review's card. It is animated by default, and for `gif`. */
export const getReviewCover = (
  video: AnyVideo,
  coverType?: 'product-image' | 'video-thumbnail' | 'gif',
): string | undefined => {
  const { thumbnailURL, gifURL } = video;
  if (coverType === 'product-image') return anyVideoInfo(video).defaultListingImage ?? thumbnailURL ?? gifURL;
  return coverType === 'video-thumbnail' ? (thumbnailURL ?? gifURL) : (gifURL ?? thumbnailURL);
};
