import { MyActivitiesTab } from './MyActivitiesTab';
import { MyCollectionsTab } from './MyCollectionsTab';

export const UserFrontScreens = {
  activities: MyActivitiesTab,
  collections: MyCollectionsTab,
};
