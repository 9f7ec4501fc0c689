import { Image as ExpoImage, type ImageProps } from 'expo-image';

/** A picture is mere decoration until it gets an `alt`: without any, screen readers read out its file's address. */
export const Image = ({ alt = '', accessibilityLabel = alt, ...image }: ImageProps) => (
  <ExpoImage {...image} accessibilityLabel={accessibilityLabel} />
);
