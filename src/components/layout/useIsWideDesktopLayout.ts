import { isWideDesktopLayout } from './layoutRules';
import { useWindowRule } from './useWindowRule';

export const useIsWideDesktopLayout = () => useWindowRule(isWideDesktopLayout);
