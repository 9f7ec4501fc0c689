import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { cachedResizedImage } from '@/components/images/imageResize';
import { KesImage } from '@/components/images/KesImage';
import { clipped } from '@/components/layout/clipped';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { showInfo } from '@/domain/show/showInfo';

const useShowPicture = () => {
  const { background } = showInfo(useCurrentShow());
  return background && cachedResizedImage(background);
};

/** The show's picture behind all else. Wide layouts blur it, as an upright video fills only their middle. */
export const ShowBackground = ({ children }: PropsWithChildren) => {
  const isMobile = useIsMobileLayout();
  return (
    <View style={[StyleSheet.absoluteFill, styles.frame, clipped]}>
      <KesImage
        uri={useShowPicture()}
        blurRadius={isMobile ? 0 : 30}
        style={isMobile ? StyleSheet.absoluteFill : styles.blurred}
      />
      <View style={[StyleSheet.absoluteFill, !isMobile && styles.shade]}>{children}</View>
    </View>
  );
};

/** The show's picture, where the video will be. Not on phone layouts, whose background shows the picture in full. */
export const ShowPoster = () => {
  const uri = useShowPicture();
  return !useIsMobileLayout() && <KesImage uri={uri} style={styles.poster} />;
};

const styles = StyleSheet.create({
  frame: { backgroundColor: 'black' },
  // The blur fades at the picture's edges, so they lie outside the visible area.
  blurred: { position: 'absolute', inset: -100 },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  poster: { height: '100%', aspectRatio: 9 / 16, alignSelf: 'center' },
});
