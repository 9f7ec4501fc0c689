import { useRootRoutes } from '@/components/navigation/useRootRoutes';
import { useShowcaseRoute } from './useShowcaseRoute';

/** Pages that play a video of their own, with sound. */
const playerPages = ['showcase', '_anyVideoClips'];

/** True while another show or a clip lies over this show's page, even if that is covered as well. */
export const useIsBeneathPlayer = () => {
  const { key } = useShowcaseRoute();
  return useRootRoutes((routes) => {
    const place = routes.findIndex((route) => route.key === key);
    return place >= 0 && routes.slice(place + 1).some(({ name }) => playerPages.includes(name));
  });
};
