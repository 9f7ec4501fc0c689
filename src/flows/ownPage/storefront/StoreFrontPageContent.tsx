import type { StorefrontTabParamList } from '@/components/navigation/routes';
import { spreadTabs } from '@/components/navigation/spreadScreens';
import { createTopTabNavigator } from '@/components/navigation/topTabs/createTopTabNavigator';
import { OwnPageFrame } from '@/flows/ownPage/frame/OwnPageFrame';
import { useUserFrontTabNavigatorProps } from '@/flows/ownPage/frame/useUserFrontTabNavigatorProps';
import { StoreFrontContextProvider } from './StoreFrontContextProvider';
import { StoreFrontScreens } from './StoreFrontScreens';

const Tab = createTopTabNavigator<StorefrontTabParamList>();

/** A seller's own page. */
const StoreFrontPageContent = () => (
  <OwnPageFrame isSeller>
    <StoreFrontContextProvider>
      <Tab.Navigator {...useUserFrontTabNavigatorProps({ autoWidth: true })}>
        {spreadTabs(Tab.Screen, StoreFrontScreens)}
      </Tab.Navigator>
    </StoreFrontContextProvider>
  </OwnPageFrame>
);
export default StoreFrontPageContent;
