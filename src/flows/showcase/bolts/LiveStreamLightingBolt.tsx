import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { LightingBolts, type LightingBoltsProps } from './LightingBolts';

/** Width divided by height of the area in which bolts fly. */
const aspectRatio = 0.58;

const placeIn = (width: number, height: number): ViewStyle => {
  if (width / height > aspectRatio) {
    const own = height * aspectRatio;
    return { top: 0, bottom: 0, width: own, left: '50%', marginLeft: -own / 2 };
  }
  const own = width / aspectRatio;
  return { left: 0, right: 0, height: own, top: '50%', marginTop: -own / 2 };
};

export const LiveStreamLightingBolt = ({
  style,
  ...bolts
}: LightingBoltsProps & { style?: StyleProp<ViewStyle> }) => {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const marginBottom = useIsMobileLayout() ? bottom + 50 : 0;
  return (
    <LayoutMeasurer
      noFlex
      pointerEvents="none"
      style={[styles.area, placeIn(width, height), { marginBottom }, style]}
    >
      <LightingBolts {...bolts} />
    </LayoutMeasurer>
  );
};

const styles = StyleSheet.create({ area: { position: 'absolute', overflow: 'hidden' } });
