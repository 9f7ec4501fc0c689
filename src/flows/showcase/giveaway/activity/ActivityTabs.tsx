import { Colors } from '@/components/look/Colors';
import { createTopTabNavigator } from '@/components/navigation/topTabs/createTopTabNavigator';
import { UnderlineTabBar } from './UnderlineTabBar';
import { type GiveawayTabProps, WiredGiveawayTabScreen } from './WiredGiveawayTabScreen';

interface ActivityTabsProps extends GiveawayTabProps {
  /** Keeps the route of this page's tab apart from those of the other pages of activity. */
  routePrefix: string;
}

const Tab = createTopTabNavigator<Record<string, undefined>>();
const giveawayTab = { title: 'Giveaway', sceneStyle: { backgroundColor: Colors.LayoutBG } };

/** A page of activity, with a tab for each kind. Giveaways are the only one. */
export const ActivityTabs = ({ routePrefix, ...giveaways }: ActivityTabsProps) => (
  <Tab.Navigator tabBar={(bar) => <UnderlineTabBar {...bar} />}>
    <Tab.Screen name={`${routePrefix}giveaway`} options={giveawayTab}>
      {() => <WiredGiveawayTabScreen {...giveaways} />}
    </Tab.Screen>
  </Tab.Navigator>
);
