import { wrapNavigatorTab } from '@/components/navigation/wrapNavigatorTab';
import { BuyerAboutTabContent } from './BuyerAboutTabContent';
import { BuyerReviewsTabContent } from './BuyerReviewsTabContent';
import { profileTabOptions } from './profileTabOptions';

export const BuyerAboutTab = wrapNavigatorTab(BuyerAboutTabContent, profileTabOptions('About'));
export const BuyerReviewsTab = wrapNavigatorTab(BuyerReviewsTabContent, profileTabOptions('Reviews'));

export const BuyerProfileTabs = { Main: BuyerAboutTab, Reviews: BuyerReviewsTab };
