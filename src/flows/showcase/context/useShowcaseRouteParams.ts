import type { ShowcaseRouteParams } from '@/components/navigation/routes';
import { useShowcaseRoute } from './useShowcaseRoute';

/** Empty in a room that stands in another page. */
export const useShowcaseRouteParams = (): Partial<ShowcaseRouteParams> => useShowcaseRoute().params ?? {};
