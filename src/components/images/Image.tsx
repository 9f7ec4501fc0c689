import { Image as ExpoImage, type ImageProps } from 'expo-image';

/** Pictures without an `alt` count as decoration. Without this default, screen readers would read out their URL. */
export const Image = ({ alt = '', accessibilityLabel = alt, ...image }: ImageProps) => (
  <ExpoImage {...image} accessibilityLabel={accessibilityLabel} />
);
