import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GradientMaskedView } from '@/components/images/GradientMaskedImage';
import { showCardSize } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { VideoCover } from './VideoCover';

export interface AnyVideoCoverOptions {
  /** By default "auto": the video, or else the GIF, or else the still image. */
  coverType?: string;
  /** "product-image" uses the product's picture as the still image, instead of the video's thumbnail. */
  imageCoverType?: string;
  /** Also shows the video's thumbnail behind the cover. */
  withImageCoverBg?: boolean;
  /** Whether videos and GIFs play. */
  play?: boolean;
}

interface AnyVideoCardCoverProps extends AnyVideoCoverOptions {
  video: AnyVideo;
  style?: StyleProp<ViewStyle>;
}

/** The video or the picture that a card shows as its cover. */
export const coverOf = (video: AnyVideo, { coverType = 'auto', imageCoverType }: AnyVideoCoverOptions) => {
  const { videoCoverUrl, thumbnailURL, gifURL } = video;
  const coverVideo = coverType === 'auto' || coverType === 'video' ? videoCoverUrl : undefined;
  const still = imageCoverType === 'product-image' ? anyVideoInfo(video).defaultListingImage : thumbnailURL;
  const picture = (!coverVideo && coverType !== 'image' && gifURL) || still;
  return { coverVideo, picture: picture || undefined };
};

export const AnyVideoCardCover = memo(
  ({ video, withImageCoverBg = true, play = false, style, ...options }: AnyVideoCardCoverProps) => {
    const { videoCoverUrl, thumbnailURL } = video;
    const { coverVideo, picture } = coverOf(video, options);
    const isDrawnAnyway = !coverVideo && Boolean(thumbnailURL) && picture === thumbnailURL;
    return (
      <GradientMaskedView style={[StyleSheet.absoluteFill, style]}>
        {withImageCoverBg && !isDrawnAnyway && (
          <VideoCover
            mode="image"
            uri={videoCoverUrl}
            coverUri={thumbnailURL}
            style={StyleSheet.absoluteFill}
          />
        )}
        {coverVideo && (
          <VideoCover
            uri={coverVideo}
            restingUri={thumbnailURL}
            loop
            shouldPlay={play}
            style={StyleSheet.absoluteFill}
          />
        )}
        {!coverVideo && picture && (
          <KesImage
            uri={picture}
            resizeTo={showCardSize}
            animatedImageEnabled={play}
            style={StyleSheet.absoluteFill}
          />
        )}
      </GradientMaskedView>
    );
  },
);
