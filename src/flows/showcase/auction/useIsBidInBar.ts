import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';

/**
 * Whether the bar at the bottom of the show has a bid button. On wide layouts viewers bid on the auction's page instead
 * if it has room beside the video, or if the show is part of another page.
 */
export const useIsBidInBar = () => {
  const isMobile = useIsMobileLayout();
  const hasRoomBeside = useIsWideDesktopLayout();
  const isNested = useIsCurrentShowNested();
  return isMobile || !(hasRoomBeside || isNested);
};
