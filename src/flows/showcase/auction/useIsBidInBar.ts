import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';

/** The bid button stands in the bar at the show's foot, unless the auction's page has room beside the video. */
export const useIsBidInBar = () => {
  const isMobile = useIsMobileLayout();
  const hasRoomBeside = useIsWideDesktopLayout();
  const isNested = useIsCurrentShowNested();
  return isMobile || !(hasRoomBeside || isNested);
};
