import { useNavigation } from '@react-navigation/native';
import type { TopTabNavigationProp } from '@/components/navigation/topTabs/TopTabBarProps';
import type { StorefrontTabParamList } from './routes';

/** Returns the navigation that switches the tabs of the storefront around the caller. */
export const useStoreFrontNavigation = () => useNavigation<TopTabNavigationProp<StorefrontTabParamList>>();
