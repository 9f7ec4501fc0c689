import { PageAboutPage } from '@/flows/profiles/about/PageAboutPage';
import { PurchaseScreens } from '@/flows/purchase/PurchaseScreens';
import { ProfileHomePage } from './ProfileHomePage';

/** Every screen of a profile's own stack, the first one first. */
export const profileScreensGenerator = () => ({
  home: ProfileHomePage,
  about: PageAboutPage,
  ...PurchaseScreens,
});
