import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PlainTextBadge } from '@/components/badges/PlainTextBadge';
import { PromotionBadge } from '@/components/badges/PromotionBadge';
import { useContinuePlayback } from '@/components/playback/useContinuePlayback';
import { useMuteRefusedVideo } from '@/components/playback/useMuteRefusedVideo';
import { Video } from '@/components/playback/Video';
import type { VideoHandle } from '@/components/playback/VideoProps';
import { previewBadgeStyles } from './previewBadgeStyles';

interface VideoPreviewProps {
  /** The playback id, under which the player remembers the position. */
  id: string;
  videoUrl: string | undefined;
  badge: string | undefined;
  badgeType: 'promotion' | 'plain';
  shouldPlay: boolean;
  muted: boolean;
  style?: StyleProp<ViewStyle>;
  onReady: () => void;
}

/** Plays a short video in a loop: a reel, a clip, or the preview of an upcoming show. */
export const VideoPreview = ({
  id,
  videoUrl,
  badge,
  badgeType,
  shouldPlay,
  muted,
  style,
  onReady,
}: VideoPreviewProps) => {
  const player = useRef<VideoHandle>(null);
  const muteRefused = useMuteRefusedVideo();
  const remember = useContinuePlayback({ player, id, shouldPlay });
  if (!videoUrl) return null;
  return (
    <View style={style}>
      <Video
        ref={player}
        uri={videoUrl}
        shouldPlay={shouldPlay}
        muted={muted || !shouldPlay}
        loop
        fit="cover"
        onStateChange={remember}
        onStartRefused={muteRefused}
        onReady={onReady}
        style={StyleSheet.absoluteFill}
      />
      {badge &&
        (badgeType === 'promotion' ? (
          <PromotionBadge title={badge} style={previewBadgeStyles.place} />
        ) : (
          <PlainTextBadge style={[previewBadgeStyles.place, previewBadgeStyles.plain]}>
            {badge}
          </PlainTextBadge>
        ))}
    </View>
  );
};
