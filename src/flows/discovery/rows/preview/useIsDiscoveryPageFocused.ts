import { useNavigationState } from '@react-navigation/native';
import { useRootRoutes } from '@/components/navigation/useRootRoutes';

/** Maps each page that has rows to the page of the root stack that contains it. */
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
