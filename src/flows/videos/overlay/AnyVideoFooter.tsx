import { format } from 'date-fns/format';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ReviewEmojiBadge } from '@/appComponents/orders/ReviewEmojiBadge';
import { getEmojiColorStyle } from '@/appComponents/orders/reviewEmojis';
import { UpcomingShowBadge } from '@/components/badges/UpcomingShowBadge';
import { TouchCopyable } from '@/components/forms/TouchCopyable';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { isKesClipVideo, isShopifyVideoClip } from '@/domain/anyVideo/anyVideoRights';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useAnyVideoContext } from '@/flows/videos/content/useAnyVideoContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AnyVideoBadge } from './AnyVideoBadge';
import { AnyVideoProducts } from './products/AnyVideoProducts';
import { useOpenAnyVideoPrimaryProfile } from './useOpenAnyVideoPrimaryProfile';

interface FooterProps {
  video: AnyVideo;
  embedded?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The texts over a playing video: its type, products, author and description. */
export const AnyVideoFooter = ({ video, embedded, style }: FooterProps) => {
  const { rpx } = useResponsiveContext();
  const { videoId, listings } = anyVideoInfo(video);
  // The shop's own website already shows these texts around the player.
  const isWithoutText = embedded && isShopifyVideoClip(video);
  const hasKind = !isKesClipVideo(video) || (listings.length > 0 && !isWithoutText);
  return (
    <View
      pointerEvents="box-none"
      style={[styles.column, { paddingBottom: video.type === AnyVideoType.LiveReplay ? rpx(15) : 0 }, style]}
    >
      {hasKind && <KindRow video={video} />}
      {listings.length > 0 && (
        <LayoutMeasurer noFlex pointerEvents="box-none" style={[styles.strip, { marginTop: rpx(15) }]}>
          <AnyVideoProducts video={video} />
        </LayoutMeasurer>
      )}
      {!isWithoutText && <Words video={video} />}
      {video.type === AnyVideoType.Review && video.emoji && <Rating emoji={video.emoji} />}
      {videoId && (
        <TouchCopyable text={videoId} aria-label="Copy the video's id" style={{ marginTop: rpx(10) }}>
          <Typography.Text size={rpx(8)} lineHeight={rpx(10)} color={Colors.White} opacity={0.3}>
            {videoId}
          </Typography.Text>
        </TouchCopyable>
      )}
    </View>
  );
};

const KindRow = ({ video }: { video: AnyVideo }) => {
  const { rpx } = useResponsiveContext();
  const [isAvailable] = useBehaviorSubject(useAnyVideoContext().available$);
  return (
    <View style={[styles.row, { gap: rpx(10) }]}>
      <AnyVideoBadge type={video.type} />
      {video.type === AnyVideoType.LiveStream && !isAvailable && (
        <Typography.Text semiBold size={rpx(11)} lineHeight={rpx(14)} color={Colors.White} opacity={0.85}>
          Show is Over
        </Typography.Text>
      )}
      {video.type === AnyVideoType.UpcomingShow && video.startsAt && (
        <UpcomingShowBadge
          startedAt={video.startsAt}
          fontSize={rpx(10)}
          containerStyle={styles.start}
          textStyle={{ opacity: 0.85 }}
        />
      )}
    </View>
  );
};

const Words = ({ video }: { video: AnyVideo }) => {
  const { rpx } = useResponsiveContext();
  const title = video.videoTitle?.trim();
  const description = video.videoDescription?.trim();
  const text = { color: Colors.White, numberOfLines: 5 };
  return (
    <>
      <NameRow video={video} />
      {title && (
        <Typography.Text {...text} medium size={rpx(14)} lineHeight={rpx(20)} opacity={0.7} mt={rpx(10)}>
          {title}
        </Typography.Text>
      )}
      {description && (
        <Typography.Text {...text} size={rpx(12)} lineHeight={rpx(18)} opacity={0.5} mt={rpx(5)}>
          {description}
        </Typography.Text>
      )}
    </>
  );
};

const NameRow = ({ video }: { video: AnyVideo }) => {
  const { rpx } = useResponsiveContext();
  const { primaryProfile } = anyVideoInfo(video);
  const openProfile = useOpenAnyVideoPrimaryProfile(video);
  const name = primaryProfile && screenNameOrNicknameWithInitial(primaryProfile);
  if (!name) return null;
  const line = { lineHeight: rpx(24), color: Colors.White };
  return (
    <View style={[styles.row, { columnGap: rpx(8), marginTop: rpx(15) }]}>
      <TouchableOpacity
        accessibilityRole="link"
        disabled={isShopifyVideoClip(video)}
        onPress={openProfile}
        style={styles.name}
      >
        <Typography.Text {...line} bold size={rpx(16)} numberOfLines={1}>{`@${name}`}</Typography.Text>
      </TouchableOpacity>
      {video.createdAt && (
        <Typography.Text {...line} light size={rpx(12)} opacity={0.5}>
          {format(video.createdAt.toDate(), 'MMM d, yyyy')}
        </Typography.Text>
      )}
    </View>
  );
};

const Rating = ({ emoji }: Pick<Parameters<typeof ReviewEmojiBadge>[0], 'emoji'>) => {
  const { rpx } = useResponsiveContext();
  const { bgColor, textColor } = getEmojiColorStyle(emoji);
  return (
    <ReviewEmojiBadge
      emoji={emoji}
      style={{ marginTop: rpx(10), backgroundColor: bgColor }}
      textStyle={{ color: textColor }}
    />
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', width: '100%' },
  strip: { width: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', maxWidth: '100%' },
  start: { width: 'auto', flexShrink: 1 },
  name: { maxWidth: '100%' },
});
