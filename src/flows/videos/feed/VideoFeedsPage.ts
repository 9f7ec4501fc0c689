import { wrapBottomTabNavigatorScreen } from '@/components/navigation/wrapBottomTabNavigatorScreen';
import VideoFeedsPageContent from './VideoFeedsPageContent';

/** The first main tab: videos of all kinds, one after the other. Every start shows it, so it comes with the app. */
export const VideoFeedsPage = wrapBottomTabNavigatorScreen(VideoFeedsPageContent, {
  headerShown: false,
  animation: 'none',
});
