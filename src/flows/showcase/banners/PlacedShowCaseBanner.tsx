import { StyleSheet, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useRightEdge } from '@/flows/showcase/controls/useRightEdge';
import { ShowCaseBanner } from './ShowCaseBanner';

/** The banner in the room's upper left corner. It ends before the buttons at the right. */
export const PlacedShowCaseBanner = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { rpx } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const isNested = useIsCurrentShowNested();
  const { titleRight } = useRightEdge();
  const place = {
    top: insets.top + rpx(20),
    left: insets.left + rpx(isNested ? 70 : 20),
    right: titleRight,
  };
  return <ShowCaseBanner style={[styles.banner, place]} onLayout={onLayout} />;
};

const styles = StyleSheet.create({ banner: { position: 'absolute', overflow: 'hidden' } });
