import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ShowCaseBanner } from './ShowCaseBanner';

/** The banner in the room's upper left corner, clear of the buttons at the right. */
export const PlacedShowCaseBanner = () => {
  const { rpx } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const place = {
    top: insets.top + rpx(20),
    left: insets.left + rpx(useIsCurrentShowNested() ? 70 : 20),
    right: Math.max(insets.right + rpx(70), rpx(80)),
  };
  return <ShowCaseBanner style={[styles.banner, place]} />;
};

const styles = StyleSheet.create({ banner: { position: 'absolute', overflow: 'hidden' } });
