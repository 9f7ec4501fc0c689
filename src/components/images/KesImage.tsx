import type { ImageProps } from 'expo-image';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '@/services/environment';
import { Image } from './Image';
import type { ImageSize } from './imageSizes';
import { type BlurhashVisibility, useKesImage } from './useKesImage';

const contentFits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;
export type ImageResizeMode = keyof typeof contentFits;
export type KesImageStyle = StyleProp<ViewStyle>;

export type KesImageProps = Omit<
  ImageProps,
  'source' | 'style' | 'resizeMode' | 'contentFit' | 'placeholder' | 'placeholderContentFit' | 'transition'
> & {
  uri?: string | null;
  resizeTo?: ImageSize;
  resizeMode?: ImageResizeMode;
  /** Plays animated GIFs, which otherwise stand still. */
  animatedImageEnabled?: boolean;
  blurhashResizeMode?: ImageResizeMode;
  blurhashVisibility?: BlurhashVisibility;
  decodeAsync?: boolean;
  decodeWidth?: number;
  decodeHeight?: number;
  style?: KesImageStyle;
  children?: ReactNode;
};

const FADE_IN = 200;

/** Shows a remote picture, downloaded in the size `resizeTo`. A blurred placeholder shows until it has loaded. */
export const KesImage = memo(
  ({
    uri,
    resizeTo,
    onLoad,
    resizeMode = 'cover',
    animatedImageEnabled = false,
    blurhashResizeMode = resizeMode,
    blurhashVisibility,
    decodeWidth,
    decodeHeight,
    style,
    children,
    ...rest
  }: KesImageProps) => {
    const { hash, imageUrl, isFirstLoad, onLoaded, showBlur } = useKesImage(uri, resizeTo, onLoad, {
      blurhashVisibility,
    });
    const placeholder = { blurhash: hash, width: decodeWidth, height: decodeHeight };
    const blurFit = contentFits[blurhashResizeMode];
    return (
      <View style={[styles.frame, style]}>
        <Image
          draggable={false}
          {...rest}
          // The key remounts the picture when `animatedImageEnabled` changes. Browsers ignore `autoplay`: there, a
          // remount would only make the picture flicker.
          key={isWeb ? undefined : String(animatedImageEnabled)}
          autoplay={animatedImageEnabled}
          source={imageUrl}
          recyclingKey={uri}
          contentFit={contentFits[resizeMode]}
          onLoad={onLoaded}
          placeholder={isFirstLoad ? placeholder : undefined}
          placeholderContentFit={blurFit}
          transition={isFirstLoad ? FADE_IN : 0}
          style={StyleSheet.absoluteFill}
        />
        {blurhashVisibility === 'always' && showBlur && (
          <Image source={placeholder} contentFit={blurFit} style={StyleSheet.absoluteFill} />
        )}
        {children}
      </View>
    );
  },
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
