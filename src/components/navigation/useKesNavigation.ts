import { useRootNavigation } from './useRootNavigation';

/** The root stack's handle, for those who leave a whole flow or start anew. */
export const useKesNavigation = useRootNavigation;
