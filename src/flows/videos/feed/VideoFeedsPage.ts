import { wrapBottomTabNavigatorScreen } from '@/components/navigation/wrapBottomTabNavigatorScreen';
import VideoFeedsPageContent from './VideoFeedsPageContent';

/** The first main tab: a feed of many types of videos. Not loaded lazily, because the app usually starts with it. */
export const VideoFeedsPage = wrapBottomTabNavigatorScreen(VideoFeedsPageContent, {
  headerShown: false,
  animation: 'none',
});
