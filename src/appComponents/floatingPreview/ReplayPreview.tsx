import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PromotionBadge } from '@/components/badges/PromotionBadge';
import { ReplayPlayer } from '@/components/playback/ReplayPlayer';
import { ReplayPlayerContextProvider } from '@/components/playback/ReplayPlayerContext';
import { PlaybackId } from '@/domain/anyVideo/PlaybackId';
import { previewBadgeStyles } from './previewBadgeStyles';

interface ReplayPreviewProps {
  liveStreamId: string;
  videoUrl: string;
  shouldPlay: boolean;
  muted: boolean;
  style?: StyleProp<ViewStyle>;
  onReady: () => void;
}

export const ReplayPreview = ({
  liveStreamId,
  videoUrl,
  shouldPlay,
  muted,
  style,
  onReady,
}: ReplayPreviewProps) => (
  <View style={style}>
    <ReplayPlayerContextProvider>
      <ReplayPlayer
        id={PlaybackId.replay(liveStreamId)}
        masterPlayList={videoUrl}
        shouldPlay={shouldPlay}
        shouldBeMuted={muted}
        resizeMode="cover"
        onReady={onReady}
        style={StyleSheet.absoluteFill}
      />
    </ReplayPlayerContextProvider>
    <PromotionBadge title="REPLAY" style={previewBadgeStyles.place} />
  </View>
);
