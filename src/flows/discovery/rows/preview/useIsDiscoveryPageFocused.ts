import { useNavigationState } from '@react-navigation/native';
import { useRootRoutes } from '@/components/navigation/useRootRoutes';

const discoveryPages = ['discovery', 'discoveryEvent'];
const pagesAround = ['home', 'discoveryEvent'];

/** Whether the discovery tab or an event's page is in front. Sheets and dialogs over it don't matter. */
export const useIsDiscoveryPageFocused = () => {
  const isCurrent = useNavigationState(({ routes, index }) =>
    discoveryPages.includes(routes[index]?.name ?? ''),
  );
  const isOnTop = useRootRoutes((routes) =>
    pagesAround.includes(routes.findLast(({ name }) => !name.startsWith('_'))?.name ?? ''),
  );
  return isCurrent && isOnTop;
};
