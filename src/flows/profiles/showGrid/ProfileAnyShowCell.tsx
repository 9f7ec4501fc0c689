import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { VideoCover } from '@/appComponents/videoCards/VideoCover';
import { GradientMaskedView } from '@/components/images/GradientMaskedImage';
import { showCardSize } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { AnyShow } from '@/domain/show/AnyShow';
import { showInfo } from '@/domain/show/showInfo';
import { AnyShowKindBadge } from './AnyShowKindBadge';
import { type AnyShowCoverOptions, anyShowCover } from './anyShowCover';

export interface ProfileAnyShowCellProps extends AnyShowCoverOptions {
  show: AnyShow;
  showBadge?: boolean;
  /** Whether video covers and GIFs play. */
  playVideos?: boolean;
  /** Shows the still picture behind the moving cover. */
  withImageCoverBg?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: (show: AnyShow) => void;
}

const nameOf = (item: AnyShow) => {
  if ('video' in item) return item.video.videoTitle || 'Play video';
  return item.type === 'storeReel' ? 'Play store reel' : showInfo(item.show).title;
};

const Cover = ({
  show,
  playVideos = false,
  withImageCoverBg = true,
  ...options
}: Omit<ProfileAnyShowCellProps, 'showBadge' | 'style' | 'onPress'>) => {
  const { coverVideo, picture } = anyShowCover(show, options);
  const videoCoverUrl = 'video' in show ? show.videoCoverUrl : undefined;
  if (!coverVideo && !picture && !videoCoverUrl) return null;
  const isDrawnAnyway = !coverVideo && picture === show.coverUrl;
  return (
    <GradientMaskedView style={StyleSheet.absoluteFill}>
      {withImageCoverBg && !isDrawnAnyway && (
        <VideoCover
          mode="image"
          uri={videoCoverUrl}
          coverUri={show.coverUrl}
          style={StyleSheet.absoluteFill}
        />
      )}
      {coverVideo && (
        <VideoCover
          uri={coverVideo}
          restingUri={show.coverUrl}
          loop
          shouldPlay={playVideos}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!coverVideo && picture && (
        <KesImage
          uri={picture}
          resizeTo={showCardSize}
          animatedImageEnabled={playVideos}
          style={StyleSheet.absoluteFill}
        />
      )}
    </GradientMaskedView>
  );
};

/** One tile of a grid of shows and videos. */
export const ProfileAnyShowCell = memo(
  ({ showBadge = false, style, onPress, ...cover }: ProfileAnyShowCellProps) => {
    const { rpx } = useResponsiveContext();
    const { show } = cover;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={nameOf(show)}
        activeOpacity={0.8}
        onPress={() => onPress?.(show)}
        style={[styles.tile, style]}
      >
        <Cover {...cover} />
        {showBadge && (
          <AnyShowKindBadge show={show} style={[styles.badge, { left: rpx(6), bottom: rpx(6) }]} />
        )}
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  tile: { flex: 1, overflow: 'hidden', backgroundColor: '#262626' },
  badge: { position: 'absolute' },
});
