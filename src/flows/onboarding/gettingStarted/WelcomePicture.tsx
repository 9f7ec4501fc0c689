import { StyleSheet } from 'react-native';
import { Image } from '@/components/images/Image';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

const upright = require('@/flows/onboarding/assets/intro-bg.webp');
const wide = require('@/flows/onboarding/assets/intro-bg-wide.webp');

/** The wide picture's aspect ratio, and how far down the heads in its middle begin, as a share of its height. */
const SHAPE = 3408 / 1920;
const HEADS = 0.32;

/**
 * Returns the free height above the people in a wide window. The picture covers the whole window, cropped equally on
 * opposite sides.
 */
export const roomAboveHeads = ({ width, height }: { width: number; height: number }) =>
  height / 2 - Math.max(height, width / SHAPE) * (0.5 - HEADS);

interface WelcomePictureProps {
  /** Called once the picture has loaded or failed to load. */
  onLoadEnd?: () => void;
}

/** Background picture for the whole page: the marketplace's people behind their counter. */
export const WelcomePicture = ({ onLoadEnd }: WelcomePictureProps) => {
  const { width, height } = useResponsiveContext().dimens;
  return (
    <Image
      source={width > height ? wide : upright}
      contentFit="cover"
      onLoadEnd={onLoadEnd}
      style={StyleSheet.absoluteFill}
    />
  );
};
