import { Image as ExpoImage, type ImageProps } from 'expo-image';
import { useDrawnBlurHash } from './useDrawnBlurHash';

/** Pictures without an `alt` count as decoration. Without this default, screen readers would read out their URL. */
export const Image = ({ alt = '', accessibilityLabel = alt, source, placeholder, ...image }: ImageProps) => (
  <ExpoImage
    {...image}
    source={useDrawnBlurHash(source)}
    placeholder={useDrawnBlurHash(placeholder)}
    accessibilityLabel={accessibilityLabel}
  />
);
