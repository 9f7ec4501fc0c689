import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { AnyVideoCardCover, type AnyVideoCoverOptions } from './AnyVideoCardCover';
import { AnyVideoCardOverlay, type AnyVideoCardOverlayOptions } from './AnyVideoCardOverlay';
import { AnyVideoProfile } from './AnyVideoProfile';
import { AnyVideoTitle, type AnyVideoTitleStyles } from './AnyVideoTitle';
import { kAnyVideoCardDefaultBottomContainerMarginTop } from './anyVideoCardMetrics';

export interface AnyVideoCardProps extends AnyVideoCoverOptions, AnyVideoCardOverlayOptions {
  video: AnyVideo;
  /** "related" shows the recipient of a review or thank-you video, instead of its author. */
  profileType?: 'related';
  titleProps?: AnyVideoTitleStyles;
  style?: StyleProp<ViewStyle>;
  /** The style of the cover. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The style of the profile and title below the cover. */
  bottomContainerStyle?: StyleProp<ViewStyle>;
  onPress?: (video: AnyVideo) => void;
}

type BelowTheCover = Pick<AnyVideoCardProps, 'elements' | 'profilePlacement'>;
const hasProfileBelow = ({ elements = [], profilePlacement }: BelowTheCover) =>
  elements.includes('profile') && profilePlacement === 'bottom-outside';
export const hasInformationArea = (card: BelowTheCover) =>
  hasProfileBelow(card) || Boolean(card.elements?.includes('title'));

export const AnyVideoCard = memo((props: AnyVideoCardProps) => {
  const { video, elements, profilePlacement, profileType, profileProps, titleProps } = props;
  const { style, contentContainerStyle, bottomContainerStyle, onPress, onProfilePress } = props;
  const { rpx } = useResponsiveContext();
  const profile = profileType === 'related' ? anyVideoInfo(video).relatedProfile : video.author;
  const hasMoreBelow = hasInformationArea(props);
  return (
    <View style={style}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={video.videoTitle || 'Play video'}
        activeOpacity={0.8}
        onPress={() => onPress?.(video)}
        style={[styles.cover, !hasMoreBelow && styles.whole, contentContainerStyle]}
      >
        <AnyVideoCardCover
          video={video}
          coverType={props.coverType}
          imageCoverType={props.imageCoverType}
          withImageCoverBg={props.withImageCoverBg}
          play={props.play}
        />
        <AnyVideoCardOverlay
          video={video}
          profile={profile}
          elements={elements}
          profilePlacement={profilePlacement}
          profileProps={profileProps}
          emojiPlacement={props.emojiPlacement}
          liveUpdateLikeCount={props.liveUpdateLikeCount}
          onProfilePress={onProfilePress}
        />
      </TouchableOpacity>
      {hasMoreBelow && (
        <StackLayout
          style={[{ marginTop: rpx(kAnyVideoCardDefaultBottomContainerMarginTop) }, bottomContainerStyle]}
        >
          {hasProfileBelow(props) && profile && (
            <AnyVideoProfile profile={profile} onPress={onProfilePress} {...profileProps} />
          )}
          {elements?.includes('title') && <AnyVideoTitle title={video.videoTitle} {...titleProps} />}
        </StackLayout>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { overflow: 'hidden', backgroundColor: '#262626' },
  whole: { flex: 1 },
});
