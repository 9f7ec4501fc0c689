import type { ProfileTabParamList } from '@/components/navigation/routes';
import { createTopTabNavigator } from '@/components/navigation/topTabs/createTopTabNavigator';

export const ProfileTab = createTopTabNavigator<ProfileTabParamList>();
