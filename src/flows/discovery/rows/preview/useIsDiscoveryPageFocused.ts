import { useNavigationState } from '@react-navigation/native';

const discoveryPages = ['discovery', 'discoveryEvent'];

/** The navigator around the page shows a discovery page: the tab, or an event's. */
export const useIsDiscoveryPageFocused = () =>
  useNavigationState(({ routes, index }) => discoveryPages.includes(routes[index]?.name ?? ''));
