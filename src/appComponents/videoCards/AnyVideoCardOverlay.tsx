import { StyleSheet, View } from 'react-native';
import { ReviewEmojiBadge } from '@/appComponents/orders/ReviewEmojiBadge';
import { getEmojiColorStyle } from '@/appComponents/orders/reviewEmojis';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { isOrderVideo } from '@/domain/anyVideo/anyVideoRights';
import type { Profile } from '@/domain/profile/Profile';
import { AnyVideoProfile, type AnyVideoProfileStyles } from './AnyVideoProfile';
import { OrderReviewLikeCount } from './OrderReviewLikeCount';
import { WiredOrderVideoTranscodeStatus } from './WiredOrderVideoTranscodeStatus';

export type AnyVideoCardElement = 'profile' | 'emoji' | 'transcode-status' | 'like' | 'title';
type Corner = 'top-left' | 'top-right' | 'bottom-left' | 'bottom-right';

export interface AnyVideoCardOverlayOptions {
  elements?: readonly AnyVideoCardElement[];
  profilePlacement?: 'interior' | 'bottom-outside';
  emojiPlacement?: Corner;
  profileProps?: AnyVideoProfileStyles;
  /** Keeps the number of likes up to date with the review's document. */
  liveUpdateLikeCount?: boolean;
  onProfilePress?: (profile: Profile) => void;
}

interface AnyVideoCardOverlayProps extends AnyVideoCardOverlayOptions {
  video: AnyVideo;
  profile?: Profile;
}

const EmojiBadge = ({ video }: { video: AnyVideo }) => {
  if (video.type !== AnyVideoType.Review || !video.emoji) return null;
  const { bgColor, textColor } = getEmojiColorStyle(video.emoji);
  return (
    <ReviewEmojiBadge
      emoji={video.emoji}
      style={{ backgroundColor: bgColor }}
      textStyle={{ color: textColor }}
    />
  );
};

/** The badges, profile and likes in the corners of a cover. */
export const AnyVideoCardOverlay = ({
  video,
  profile,
  elements = [],
  profilePlacement,
  emojiPlacement = 'top-left',
  profileProps,
  liveUpdateLikeCount,
  onProfilePress,
}: AnyVideoCardOverlayProps) => {
  const { rpx } = useResponsiveContext();
  const [near, far] = [rpx(5), rpx(8)];
  const emojiAt = (corner: Corner) =>
    elements.includes('emoji') && emojiPlacement === corner && <EmojiBadge video={video} />;
  const stack = { spacing: rpx(3), pointerEvents: 'box-none' } as const;
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <StackLayout {...stack} alignItems="flex-start" style={[styles.corner, { left: near, top: near }]}>
        {elements.includes('profile') && profilePlacement === 'interior' && profile && (
          <AnyVideoProfile
            withBlurContainer
            profile={profile}
            {...profileProps}
            nameTextStyle={[styles.name, profileProps?.nameTextStyle]}
            onPress={onProfilePress}
          />
        )}
        {emojiAt('top-left')}
      </StackLayout>
      <StackLayout {...stack} alignItems="flex-end" style={[styles.corner, { right: far, top: near }]}>
        {emojiAt('top-right')}
        {elements.includes('transcode-status') && isOrderVideo(video) && (
          <View style={{ marginTop: far, marginRight: far }}>
            <WiredOrderVideoTranscodeStatus video={video} />
          </View>
        )}
      </StackLayout>
      <StackLayout {...stack} alignItems="flex-start" style={[styles.corner, { left: near, bottom: near }]}>
        {emojiAt('bottom-left')}
        {elements.includes('like') && video.type === AnyVideoType.Review && (
          <OrderReviewLikeCount review={video} liveUpdate={liveUpdateLikeCount} />
        )}
      </StackLayout>
      <StackLayout {...stack} style={[styles.corner, { right: far, bottom: near }]}>
        {emojiAt('bottom-right')}
      </StackLayout>
    </View>
  );
};

const styles = StyleSheet.create({
  corner: { position: 'absolute', maxWidth: '90%' },
  name: { color: '#fff' },
});
