import { StyleSheet, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ShowCaseBanner } from './ShowCaseBanner';

/** The banner in the room's upper left corner, clear of the buttons at the right. */
export const PlacedShowCaseBanner = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { rpx } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const side = rpx(useIsCurrentShowNested() ? 50 : 0);
  const place = {
    top: insets.top + rpx(20),
    left: insets.left + rpx(20) + side,
    right: Math.max(insets.right + rpx(70), rpx(80)) + side,
  };
  return <ShowCaseBanner style={[styles.banner, place]} onLayout={onLayout} />;
};

const styles = StyleSheet.create({ banner: { position: 'absolute', overflow: 'hidden' } });
