import type { ScaledSize } from 'react-native';
import { isLandscape, isTablet } from './layoutRules';
import { useWindowRule } from './useWindowRule';

const tabletOrientation = (window: ScaledSize) =>
  isTablet(window) ? (isLandscape(window) ? 'landscape' : 'portrait') : 'fixed';

/** For use in a `key`: remounts the component when a tablet is rotated. */
export const useTabletOrientation = () => useWindowRule(tabletOrientation);
