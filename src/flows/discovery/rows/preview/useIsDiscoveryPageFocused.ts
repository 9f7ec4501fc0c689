import { useNavigationState } from '@react-navigation/native';
import { useRootRoutes } from '@/components/navigation/useRootRoutes';

const discoveryPages = ['discovery', 'discoveryEvent'];
const pagesAround = ['home', 'discoveryEvent'];

/** The discovery tab or an event's page is in front, perhaps with a sheet or a dialog over it. */
export const useIsDiscoveryPageFocused = () => {
  const isCurrent = useNavigationState(({ routes, index }) =>
    discoveryPages.includes(routes[index]?.name ?? ''),
  );
  const isOnTop = useRootRoutes((routes) =>
    pagesAround.includes(routes.findLast(({ name }) => !name.startsWith('_'))?.name ?? ''),
  );
  return isCurrent && isOnTop;
};
