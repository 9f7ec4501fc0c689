import { MyActivitiesTab } from './MyActivitiesTab';
import { MyCollectionsTab } from './MyCollectionsTab';
import { MyPurchasesTab } from './MyPurchasesTab';

export const UserFrontScreens = {
  activities: MyActivitiesTab,
  orders: MyPurchasesTab,
  collections: MyCollectionsTab,
};
