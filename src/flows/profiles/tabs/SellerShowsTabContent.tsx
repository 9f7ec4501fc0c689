import { ProfileAnyShowGrid } from '@/flows/profiles/showGrid/ProfileAnyShowGrid';
import { useProfileShowGridMetrics } from '@/flows/profiles/showGrid/useProfileShowGridMetrics';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useProfileHomeTabFocused, useProfileHomeTabPressed } from './useProfileHomeTabEvent';
import { useProfileShows } from './useProfileShows';

const ROWS_PER_PAGE = 8;

const SellerShowsTabContent = () => {
  const { numberOfColumns } = useProfileShowGridMetrics();
  useProfileHomeTabPressed(() => AnalyticEvents.default.sellerProfileShowsTabPressed());
  useProfileHomeTabFocused(() => AnalyticEvents.default.sellerProfileShowsTabViewed(), true);
  return <ProfileAnyShowGrid showBadge pagination={useProfileShows(numberOfColumns * ROWS_PER_PAGE)} />;
};
export default SellerShowsTabContent;
