import { Colors } from '@/components/look/Colors';
import { createTopTabNavigator } from '@/components/navigation/topTabs/createTopTabNavigator';
import { UnderlineTabBar } from './UnderlineTabBar';
import { type GiveawayTabProps, WiredGiveawayTabScreen } from './WiredGiveawayTabScreen';

interface ActivityTabsProps extends GiveawayTabProps {
  /** Makes the tab's route name unique: several pages have these tabs. */
  routePrefix: string;
}

const Tab = createTopTabNavigator<Record<string, undefined>>();
const giveawayTab = { title: 'Giveaway', sceneStyle: { backgroundColor: Colors.LayoutBG } };

/** An activity page, with a tab for each kind of activity. Giveaways are the only kind. */
export const ActivityTabs = ({ routePrefix, ...giveaways }: ActivityTabsProps) => (
  <Tab.Navigator tabBar={(bar) => <UnderlineTabBar {...bar} />}>
    <Tab.Screen name={`${routePrefix}giveaway`} options={giveawayTab}>
      {() => <WiredGiveawayTabScreen {...giveaways} />}
    </Tab.Screen>
  </Tab.Navigator>
);
