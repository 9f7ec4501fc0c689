import { isPhoneLayout } from './layoutRules';
import { useWindowRule } from './useWindowRule';

export const useIsMobileLayout = () => useWindowRule(isPhoneLayout);
