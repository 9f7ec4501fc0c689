import { useRootRoutes } from '@/components/navigation/useRootRoutes';

/** A show page is open, in front or not. */
export const useIsShowCasePageFocused = () =>
  useRootRoutes((routes) => routes.some(({ name }) => name === 'showcase'));
