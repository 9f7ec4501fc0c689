import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Film } from '@/components/playback/Film';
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
      <Film uri={video.videoURL} shouldPlay={play} muted loop fit="cover" style={StyleSheet.absoluteFill} />
    )}
  </MediaCard>
);
