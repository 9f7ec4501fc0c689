import { isLandscape } from './layoutRules';
import { useWindowRule } from './useWindowRule';

export const useIsLandscape = () => useWindowRule(isLandscape);
