import { useNavigationState } from '@react-navigation/native';
import { useRootRoutes } from '@/components/navigation/useRootRoutes';

const discoveryPages = ['discovery', 'discoveryEvent'];
const pagesAround = ['home', 'discoveryEvent'];

/** The name of the last page, without the sheets and dialogs over it. */
const pageInFront = (routes: { name: string }[]) =>
  routes.findLast(({ name }) => !name.startsWith('_'))?.name ?? '';

/** Whether the discovery tab or an event's page is in front. Sheets and dialogs over it don't matter. */
export const useIsDiscoveryPageFocused = () => {
  const isCurrent = useNavigationState(({ routes, index }) =>
    discoveryPages.includes(pageInFront(routes.slice(0, index + 1))),
  );
  const isOnTop = useRootRoutes((routes) => pagesAround.includes(pageInFront(routes)));
  return isCurrent && isOnTop;
};
