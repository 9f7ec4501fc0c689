import { BlurView } from 'expo-blur';
import type { ImageLoadEventData } from 'expo-image';
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Image } from '@/components/images/Image';
import { useKesImage } from '@/components/images/useKesImage';
import { getAdaptiveResizeMode } from './getAdaptiveResizeMode';

interface ListingImageViewProps {
  url: string;
  width: number;
  height: number;
}

/** The length of a detailed blurhash. Shorter ones are too coarse to fill the space beside a picture. */
const RICH_HASH = 36;

/** A product's picture, cropped slightly or not at all. A blurred copy fills the space that it leaves free. */
export const ListingImageView = memo(({ url, width, height }: ListingImageViewProps) => {
  const [natural, setNatural] = useState<{ width: number; height: number }>();
  const keepSize = useCallback(({ source }: ImageLoadEventData) => setNatural(source), []);
  const { hash, imageUrl, loaded, onLoaded } = useKesImage(url, undefined, keepSize);
  const fit = getAdaptiveResizeMode({ width, height }, natural, 'contain');
  const isShown = loaded && natural !== undefined;
  return (
    <View style={[styles.box, { width, height }]}>
      {hash.length === RICH_HASH ? (
        <Image source={{ blurhash: hash }} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <View style={StyleSheet.absoluteFill}>
          {loaded && <Image source={imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />}
          <BlurView nativeID="list-image-blur" tint="dark" intensity={70} style={StyleSheet.absoluteFill} />
        </View>
      )}
      <Animated.View style={[StyleSheet.absoluteFill, FADE, { opacity: isShown ? 1 : 0 }]}>
        <Image
          source={imageUrl}
          contentFit={fit}
          onLoad={onLoaded}
          draggable={false}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
});

const FADE = { transitionProperty: 'opacity', transitionDuration: 180 } as const;
const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
