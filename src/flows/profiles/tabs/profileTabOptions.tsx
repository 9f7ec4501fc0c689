import type { TopTabOptions } from '@/components/navigation/topTabs/TopTabBarProps';
import { ProfileTabItemLabel } from './ProfileTabItemLabel';

export const profileTabOptions = (text: string): TopTabOptions => ({
  title: text,
  tabBarLabel: (state) => <ProfileTabItemLabel {...state} text={text} />,
});
