import { StyleSheet } from 'react-native';
import { Image } from '@/components/images/Image';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

const upright = require('@/flows/onboarding/assets/intro-bg.webp');
const wide = require('@/flows/onboarding/assets/intro-bg-wide.webp');

/** Of the wide picture: its width by its height, and where the heads in its middle begin. */
const SHAPE = 3408 / 1920;
const HEADS = 0.32;

/** The height that is free above the people in a wide window, whose picture is cut at both ends. */
export const roomAboveHeads = ({ width, height }: { width: number; height: number }) =>
  height / 2 - Math.max(height, width / SHAPE) * (0.5 - HEADS);

interface WelcomePictureProps {
  /** Called once it is there, or is known not to come. */
  onLoadEnd?: () => void;
}

/** The people of the market behind their counter, all over the page. */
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
