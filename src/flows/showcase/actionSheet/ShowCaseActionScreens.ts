import type { PageScreen } from '@/components/navigation/wrapPage';
import { PurchaseScreens } from '@/flows/purchase/PurchaseScreens';
import type { ShowCaseActionParamList } from '@/flows/showcase/context/ShowCaseActionParamList';
import { ListingScreens } from '@/flows/showcase/listings/ListingScreens';

/**
 * Every screen of the show's action sheet: one line for each feature's map.
 * A map only names its screens, with `wrapLazyNavigatorScreen(lazy(() => import(...)))`: their code loads when opened.
 */
export const ShowCaseActionScreens = {
  ...PurchaseScreens,
  ...ListingScreens,
} satisfies Partial<Record<keyof ShowCaseActionParamList, PageScreen>>;
