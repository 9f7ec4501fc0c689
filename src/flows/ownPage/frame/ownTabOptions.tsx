/*
 * Builds a tab's options, using one text both as its title and in a label that follows the bar's
 * colour and focus.
 */
import type { TopTabOptions } from '@/components/navigation/topTabs/TopTabBarProps';
import { UserFrontTabItemLabel } from './UserFrontTabItemLabel';

export const ownTabOptions = (text: string): TopTabOptions => ({
  title: text,
  tabBarLabel: (state) => <UserFrontTabItemLabel {...state} text={text} />,
});
