import { StyleSheet } from 'react-native';
import { Image } from '@/components/images/Image';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

const upright = require('@/flows/onboarding/assets/intro-bg.webp');
const wide = require('@/flows/onboarding/assets/intro-bg-wide.webp');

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
