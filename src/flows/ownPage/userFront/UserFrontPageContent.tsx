import type { MeTabParamList } from '@/components/navigation/routes';
import { spreadTabs } from '@/components/navigation/spreadScreens';
import { createTopTabNavigator } from '@/components/navigation/topTabs/createTopTabNavigator';
import { OwnPageFrame } from '@/flows/ownPage/frame/OwnPageFrame';
import { useUserFrontTabNavigatorProps } from '@/flows/ownPage/frame/useUserFrontTabNavigatorProps';
import { UserFrontScreens } from './UserFrontScreens';

const Tab = createTopTabNavigator<MeTabParamList>();

/** A buyer's own page. */
const UserFrontPageContent = () => (
  <OwnPageFrame isSeller={false}>
    <Tab.Navigator {...useUserFrontTabNavigatorProps({ autoWidth: false })}>
      {spreadTabs(Tab.Screen, UserFrontScreens)}
    </Tab.Navigator>
  </OwnPageFrame>
);
export default UserFrontPageContent;
