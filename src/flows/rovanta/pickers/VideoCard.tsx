import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Video } from '@/components/playback/Video';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import { MediaCard } from './MediaCard';

interface VideoCardProps {
  video: KesClipVideoInfo;
  selected: boolean;
  /** Whether the card is in or near the visible part of its list. Only then does it contain a player. */
  visible: boolean;
  play?: boolean;
  /** Called with undefined if the selected card is pressed. */
  onPress: (video: KesClipVideoInfo | undefined) => void;
  style?: StyleProp<ViewStyle>;
}

export const VideoCard = ({ video, selected, visible, play = false, onPress, style }: VideoCardProps) => (
  <MediaCard
    kind="Clip"
    caption={video.videoTitle}
    captionLines={1}
    selected={selected}
    onPress={() => onPress(selected ? undefined : video)}
    style={style}
  >
    {visible && !!video.videoURL && (
      <Video uri={video.videoURL} shouldPlay={play} muted loop fit="cover" style={StyleSheet.absoluteFill} />
    )}
  </MediaCard>
);
