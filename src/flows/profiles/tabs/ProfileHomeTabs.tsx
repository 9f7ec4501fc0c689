import { memo, type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelectColor } from '@/appComponents/storeStats/useSelectColor';
import type { ProfileTabParamList } from '@/components/navigation/routes';
import { TopTabBar } from '@/components/navigation/topTabs/TopTabBar';
import type { TopTabBarProps } from '@/components/navigation/topTabs/TopTabBarProps';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useProfileNavigation } from '@/flows/profiles/context/useProfileNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { rawListingToClientListing } from '@/services/converters/listings';
import { ProfileTab } from './ProfileTab';

interface ProfileHomeTabsProps {
  noTabBar?: boolean;
  initialTab?: keyof ProfileTabParamList;
  sceneContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const LISTING_DELAY = 250;

/** Shows the product that the profile was opened for, once the profile itself has been seen. */
const useInitialListing = () => {
  const { initialNavigateTarget: target } = useProfileContext();
  const navigation = useProfileNavigation();
  const open = usePersistFn(() => {
    if (target?.target === 'listing')
      navigation.navigate('_listingDetail', { listing: rawListingToClientListing(target.listing) });
  });
  useEffect(() => {
    const timer = setTimeout(open, LISTING_DELAY);
    return () => clearTimeout(timer);
  }, [open]);
};

const drawTabs = (bar: TopTabBarProps) => <TopTabBar {...bar} />;
const drawNothing = () => null;

export const ProfileHomeTabs = memo(
  ({ noTabBar = false, initialTab = 'Main', sceneContainerStyle, children }: ProfileHomeTabsProps) => {
    const backgroundColor = useSelectColor({ dark: 'black', light: 'white' });
    useInitialListing();
    return (
      <ProfileTab.Navigator
        initialRouteName={initialTab}
        // With the default, Back from another initial tab would open the first one. In browsers, the page from which the
        // profile was opened would then be lost.
        backBehavior="initialRoute"
        tabBar={noTabBar ? drawNothing : drawTabs}
        screenOptions={{ sceneStyle: [{ backgroundColor }, sceneContainerStyle] }}
      >
        {children}
      </ProfileTab.Navigator>
    );
  },
);
