import { useRootNavigation } from './useRootNavigation';

/** The root stack's navigation, for leaving a whole flow or starting over. */
export const useKesNavigation = useRootNavigation;
