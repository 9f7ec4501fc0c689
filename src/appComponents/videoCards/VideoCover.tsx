import { type BlurTint, BlurView } from 'expo-blur';
import { memo } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { Video } from '@/components/playback/Video';
import type { VideoProps } from '@/components/playback/VideoProps';
import { useVideoThumbnail } from './useVideoThumbnail';

interface VideoCoverProps extends Partial<Pick<VideoProps, 'shouldPlay' | 'muted' | 'loop'>> {
  uri?: string;
  /** A still image of the video; generated if missing. */
  coverUri?: string;
  /** The still image that iPhones show instead of a video that isn't playing; generated if missing. */
  restingUri?: string;
  /** On Android "image" by default: it can't handle many videos at a time. */
  mode?: 'image' | 'video';
  resizeMode?: VideoProps['fit'];
  blur?: boolean;
  blurTint?: BlurTint;
  blurIntensity?: number;
  style?: StyleProp<ViewStyle>;
}

const defaultMode = Platform.OS === 'android' ? 'image' : 'video';

const Still = ({ uri, coverUri, resizeMode }: Pick<VideoCoverProps, 'uri' | 'coverUri' | 'resizeMode'>) => {
  const thumbnail = useVideoThumbnail(coverUri ? undefined : uri);
  const picture = coverUri || thumbnail;
  return picture ? <KesImage uri={picture} resizeMode={resizeMode} style={StyleSheet.absoluteFill} /> : null;
};

/** A preview of a video: a still image, or the video itself without sound and controls. */
export const VideoCover = memo(
  ({
    uri,
    coverUri,
    restingUri,
    mode = defaultMode,
    resizeMode = 'cover',
    shouldPlay = false,
    muted = true,
    loop,
    blur,
    blurTint = 'dark',
    blurIntensity,
    style,
  }: VideoCoverProps) => {
    // iOS allows about 16 open videos, even paused ones: covers on a page below would leave none for the player.
    const rests = mode === 'video' && Platform.OS === 'ios' && !shouldPlay;
    return (
      <View style={[styles.frame, style]}>
        {(mode === 'image' || rests) && (
          <Still uri={uri} coverUri={rests ? restingUri : coverUri} resizeMode={resizeMode} />
        )}
        {mode === 'video' && !rests && uri && (
          <Video
            uri={uri}
            shouldPlay={shouldPlay}
            muted={muted}
            loop={loop}
            fit={resizeMode}
            style={StyleSheet.absoluteFill}
          />
        )}
        {blur && <BlurView tint={blurTint} intensity={blurIntensity} style={StyleSheet.absoluteFill} />}
      </View>
    );
  },
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
