import { BlurView } from 'expo-blur';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { blurHashOf } from '@/components/images/blurHashOf';
import { Image } from '@/components/images/Image';
import { KesImage } from '@/components/images/KesImage';
import type { VideoProps, VideoSize } from '@/components/playback/VideoProps';
import { useAnyVideoAdaptiveResizeMode } from './useAnyVideoAdaptiveResizeMode';

interface AnyVideoBackgroundProps {
  uri: string;
  resizeMode?: VideoProps['fit'];
  /** False once the video itself is shown instead. */
  isPictureVisible: boolean;
}

/** A video's picture, shown whole over a blurred copy that fills the page. */
export const AnyVideoBackground = ({
  uri,
  resizeMode = 'contain',
  isPictureVisible,
}: AnyVideoBackgroundProps) => {
  const [size, setSize] = useState<VideoSize>();
  const blurhash = blurHashOf(uri);
  return (
    <>
      {blurhash ? (
        <Image source={{ blurhash }} contentFit="fill" style={StyleSheet.absoluteFill} />
      ) : (
        <>
          <KesImage uri={uri} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <BlurView tint="dark" intensity={70} style={StyleSheet.absoluteFill} />
        </>
      )}
      <KesImage
        uri={uri}
        resizeMode={useAnyVideoAdaptiveResizeMode(size, resizeMode)}
        onLoad={({ source }) => setSize(source)}
        style={[StyleSheet.absoluteFill, { opacity: isPictureVisible ? 1 : 0 }]}
      />
    </>
  );
};
