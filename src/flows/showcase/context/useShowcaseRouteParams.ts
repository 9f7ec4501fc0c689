import type { ShowcaseRouteParams } from '@/components/navigation/routes';
import { useShowcaseRoute } from './useShowcaseRoute';

/** Empty if the room is part of another page. */
export const useShowcaseRouteParams = (): Partial<ShowcaseRouteParams> => useShowcaseRoute().params ?? {};
