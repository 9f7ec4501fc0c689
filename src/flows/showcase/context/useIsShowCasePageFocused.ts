import { useRootRoutes } from '@/components/navigation/useRootRoutes';

/** True while any show page is open, even behind another page. */
export const useIsShowCasePageFocused = () =>
  useRootRoutes((routes) => routes.some(({ name }) => name === 'showcase'));
