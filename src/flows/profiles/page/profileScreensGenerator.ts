import { BadgeDetailPage } from '@/flows/badges/BadgeDetailPage';
import { UserEarnedBadgesPage } from '@/flows/badges/UserEarnedBadgesPage';
import { PromoCodeScreens } from '@/flows/coupons/PromoCodeScreens';
import { ListingDetailScreens } from '@/flows/pdp/ListingDetailScreens';
import { PageAboutPage } from '@/flows/profiles/about/PageAboutPage';
import { PurchaseScreens } from '@/flows/purchase/PurchaseScreens';
import { ProfileHomePage } from './ProfileHomePage';

const shoppingScreens = { ...ListingDetailScreens, ...PurchaseScreens, ...PromoCodeScreens };

/** Whether the screen is part of buying, which looks the same wherever it begins. */
export const isShoppingScreen = (name: string) => name in shoppingScreens;

/** Every screen of a profile's own stack, beginning with its first page. */
export const profileScreensGenerator = () => ({
  home: ProfileHomePage,
  about: PageAboutPage,
  _userEarnedBadges: UserEarnedBadgesPage,
  _badgeDetail: BadgeDetailPage,
  ...shoppingScreens,
});
