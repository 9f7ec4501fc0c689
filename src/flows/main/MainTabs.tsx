import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { AppModalProvider } from '@/components/modals/AppModalProvider';
import type { HomeTabParamList } from '@/components/navigation/routes';
import { spreadBottomTabs } from '@/components/navigation/spreadScreens';
import { isWeb } from '@/services/environment';
import { BottomTabs } from './bottomTabs/BottomTabs';
import { leaveInnerTabs } from './leaveInnerTabs';
import { MainHeader } from './MainHeader';
import { mainScreens } from './mainScreens';
import { MainNav } from './sideNav/MainNav';

const Tab = createBottomTabNavigator<HomeTabParamList>();

const drawBottomTabs = (bar: BottomTabBarProps) => <BottomTabs {...bar} />;
const drawMainNav = (bar: BottomTabBarProps) => <MainNav {...bar} />;
/**
 * In browsers the tab bar comes first in the DOM, as on wide layouts, and CSS shows it at the bottom. Otherwise,
 * turning a phone would move the pages within the DOM, and they would lose their scroll positions.
 */
const bottomOfPhones = isWeb ? 'top' : 'bottom';

/** The main pages, with a bar of tabs on phone layouts, and a column and a header on wide layouts. */
const MainTabs = memo(() => {
  const { isMobileLayout, headerHeight } = useAppLayoutContext();
  return (
    <AppModalProvider>
      <View style={styles.page}>
        {!isMobileLayout && <MainHeader />}
        <Tab.Navigator
          // With `firstRoute`, the browser's Back would leave the site after a press on the first tab.
          backBehavior={isWeb ? 'fullHistory' : 'firstRoute'}
          UNSTABLE_router={isWeb ? leaveInnerTabs : undefined}
          tabBar={isMobileLayout ? drawBottomTabs : drawMainNav}
          screenOptions={{
            headerShown: false,
            tabBarShowLabel: false,
            tabBarPosition: isMobileLayout ? bottomOfPhones : 'left',
            sceneStyle: [styles.scene, { paddingTop: headerHeight }],
          }}
        >
          {spreadBottomTabs(Tab.Screen, mainScreens)}
        </Tab.Navigator>
      </View>
    </AppModalProvider>
  );
});
export default MainTabs;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  scene: { backgroundColor: '#000' },
});
