import { useNavigation } from '@react-navigation/native';
import type { StorefrontTabParamList } from '@/components/navigation/routes';
import type { TopTabNavigationProp } from '@/components/navigation/topTabs/TopTabBarProps';

/** Switches the tabs of the storefront around the caller. */
export const useStoreFrontNavigation = () => useNavigation<TopTabNavigationProp<StorefrontTabParamList>>();
