import { useNavigationState } from '@react-navigation/native';
import { useRootRoutes } from '@/components/navigation/useRootRoutes';

/** The pages with rows, and for each the page of the root stack that it is on. */
const rootPages = new Map([
  ['discovery', 'home'],
  ['discoveryEvent', 'discoveryEvent'],
]);

/** The name of the last page, without the sheets and dialogs over it. */
const pageInFront = (routes: { name: string }[]) =>
  routes.findLast(({ name }) => !name.startsWith('_'))?.name ?? '';

/** Whether the caller's page, the discovery tab or an event's page, is in front. Sheets and dialogs don't matter. */
export const useIsDiscoveryPageFocused = () => {
  const page = useNavigationState(({ routes, index }) => pageInFront(routes.slice(0, index + 1)));
  return useRootRoutes((routes) => pageInFront(routes) === rootPages.get(page));
};
