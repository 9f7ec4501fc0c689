import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GradientMaskedView } from '@/components/images/GradientMaskedImage';
import { showCardSize } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { VideoCover } from './VideoCover';

export interface AnyVideoCoverOptions {
  /** By default the film, else the moving picture, else the still one. */
  coverType?: string;
  /** The still picture: of the video, or of its product. */
  imageCoverType?: string;
  /** The still picture also lies below what moves. */
  withImageCoverBg?: boolean;
  /** Lets covers move. */
  play?: boolean;
}

interface AnyVideoCardCoverProps extends AnyVideoCoverOptions {
  video: AnyVideo;
  style?: StyleProp<ViewStyle>;
}

/** What a card shows of its video. */
export const coverOf = (video: AnyVideo, { coverType = 'auto', imageCoverType }: AnyVideoCoverOptions) => {
  const { videoCoverUrl, thumbnailURL, gifURL } = video;
  const film = coverType === 'auto' || coverType === 'video' ? videoCoverUrl : undefined;
  const still = imageCoverType === 'product-image' ? anyVideoInfo(video).defaultListingImage : thumbnailURL;
  const picture = (!film && coverType !== 'image' && gifURL) || still;
  return { film, picture: picture || undefined };
};

export const AnyVideoCardCover = memo(
  ({ video, withImageCoverBg = true, play = false, style, ...options }: AnyVideoCardCoverProps) => {
    const { videoCoverUrl, thumbnailURL } = video;
    const { film, picture } = coverOf(video, options);
    const isDrawnAnyway = !film && Boolean(thumbnailURL) && picture === thumbnailURL;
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
        {film && (
          <VideoCover
            uri={film}
            restingUri={thumbnailURL}
            loop
            shouldPlay={play}
            style={StyleSheet.absoluteFill}
          />
        )}
        {!film && picture && (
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
