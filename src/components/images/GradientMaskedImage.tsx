import type { ImageSource } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from './Image';
import { KesImage, type KesImageProps } from './KesImage';

type MaskSource = ImageSource | number;

const gradientMask = require('@assets/shows/gradientMask.png');

interface GradientMaskOverlayProps {
  source?: MaskSource;
  style?: StyleProp<ViewStyle>;
}

/** Shades a picture at its edges, so that texts can be read on it. */
export const GradientMaskOverlay = ({ source = gradientMask, style }: GradientMaskOverlayProps) => (
  <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.shade, style]}>
    <Image source={source} contentFit="fill" style={StyleSheet.absoluteFill} />
  </View>
);

interface GradientMaskedViewProps {
  mask?: MaskSource;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const GradientMaskedView = ({ mask, style, children }: GradientMaskedViewProps) => (
  <View style={style}>
    {children}
    <GradientMaskOverlay source={mask} />
  </View>
);

interface GradientMaskedImageProps
  extends Pick<KesImageProps, 'resizeTo' | 'resizeMode' | 'animatedImageEnabled'> {
  imageURI?: string | null;
  maskImageSource?: MaskSource;
  style?: StyleProp<ViewStyle>;
}

export const GradientMaskedImage = ({
  imageURI,
  maskImageSource,
  style,
  ...image
}: GradientMaskedImageProps) => (
  <GradientMaskedView mask={maskImageSource} style={style}>
    <KesImage uri={imageURI} {...image} style={StyleSheet.absoluteFill} />
  </GradientMaskedView>
);

const styles = StyleSheet.create({ shade: { opacity: 0.6 } });
