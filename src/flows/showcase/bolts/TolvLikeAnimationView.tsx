import type { ViewProps } from 'react-native';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { LightingBolts, type LightingBoltsProps } from './LightingBolts';

/** For iOS, where bolts fly over the whole show. */
export const TolvLikeAnimationView = ({
  style,
  pointerEvents,
  ...bolts
}: LightingBoltsProps & Pick<ViewProps, 'style' | 'pointerEvents'>) => (
  <LayoutMeasurer noFlex style={style} pointerEvents={pointerEvents}>
    <LightingBolts {...bolts} />
  </LayoutMeasurer>
);
