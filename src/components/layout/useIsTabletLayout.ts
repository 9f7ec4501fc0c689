import { isTabletLayout } from './layoutRules';
import { useWindowRule } from './useWindowRule';

export const useIsTabletLayout = () => useWindowRule(isTabletLayout);
