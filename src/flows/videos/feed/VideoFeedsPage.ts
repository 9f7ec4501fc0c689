import { lazy } from 'react';
import { wrapBottomTabNavigatorScreen } from '@/components/navigation/wrapBottomTabNavigatorScreen';

/** The first main tab: videos of all kinds, one after the other. */
export const VideoFeedsPage = wrapBottomTabNavigatorScreen(
  lazy(() => import('./VideoFeedsPageContent')),
  { headerShown: false, animation: 'none' },
);
