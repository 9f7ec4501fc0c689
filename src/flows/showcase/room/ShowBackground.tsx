import { BlurView } from 'expo-blur';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { cachedResizedImage } from '@/components/images/imageResize';
import { KesImage } from '@/components/images/KesImage';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { showInfo } from '@/domain/show/showInfo';

/** The show's picture. Wide layouts blur it, as the video covers only its middle. */
export const ShowBackground = ({ children }: PropsWithChildren) => {
  const { background } = showInfo(useCurrentShow());
  const intensity = useIsMobileLayout() ? 0 : 100;
  return (
    <>
      <KesImage uri={background && cachedResizedImage(background)} style={StyleSheet.absoluteFill} />
      <BlurView tint="dark" intensity={intensity} style={StyleSheet.absoluteFill}>
        {children}
      </BlurView>
    </>
  );
};
