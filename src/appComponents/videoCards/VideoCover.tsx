import { type BlurTint, BlurView } from 'expo-blur';
import { memo } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { Film } from '@/components/playback/Film';
import type { FilmProps } from '@/components/playback/FilmProps';
import { useVideoThumbnail } from './useVideoThumbnail';

interface VideoCoverProps extends Partial<Pick<FilmProps, 'shouldPlay' | 'muted' | 'loop'>> {
  uri?: string;
  /** A still of the film; without one it is made. */
  coverUri?: string;
  /** The same for a film at rest, in whose place iPhones show it. */
  restingUri?: string;
  /** Android shows stills by default: many films at a time are too much for it. */
  mode?: 'image' | 'video';
  resizeMode?: FilmProps['fit'];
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

/** What a film looks like: a still of it, or the film itself without sound and controls. */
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
    // An iPhone holds some 16 films at a time, resting ones too: those of a page beneath would leave the player none.
    const rests = mode === 'video' && Platform.OS === 'ios' && !shouldPlay;
    return (
      <View style={[styles.frame, style]}>
        {(mode === 'image' || rests) && (
          <Still uri={uri} coverUri={rests ? restingUri : coverUri} resizeMode={resizeMode} />
        )}
        {mode === 'video' && !rests && uri && (
          <Film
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
