import type { ScaledSize } from 'react-native';
import { isLandscape, isTablet } from './layoutRules';
import { useWindowRule } from './useWindowRule';

const tabletOrientation = (window: ScaledSize) =>
  isTablet(window) ? (isLandscape(window) ? 'landscape' : 'portrait') : 'fixed';

/** For a component's key: what stands below it is built anew when a tablet turns. */
export const useTabletOrientation = () => useWindowRule(tabletOrientation);
