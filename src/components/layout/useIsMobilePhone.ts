import { isPhone } from './layoutRules';
import { useWindowRule } from './useWindowRule';

export const useIsMobilePhone = () => useWindowRule(isPhone);
