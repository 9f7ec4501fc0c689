import { useRootRoutes } from '@/components/navigation/useRootRoutes';
import { useShowcaseRoute } from './useShowcaseRoute';

/** True while another show page lies over this one, even if that is covered as well. */
export const useIsBeneathShow = () => {
  const { key } = useShowcaseRoute();
  return useRootRoutes((routes) => {
    const place = routes.findIndex((route) => route.key === key);
    return place >= 0 && routes.slice(place + 1).some(({ name }) => name === 'showcase');
  });
};
