import { ProfileAnyShowGrid } from '@/flows/profiles/showGrid/ProfileAnyShowGrid';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useProfileHomeTabFocused, useProfileHomeTabPressed } from './useProfileHomeTabEvent';
import { useSellerFeeds } from './useSellerFeeds';

const SellerFeedsTabContent = () => {
  useProfileHomeTabPressed(() => AnalyticEvents.default.sellerProfileFeedsTabPressed());
  useProfileHomeTabFocused(() => AnalyticEvents.default.sellerProfileFeedsTabViewed(), true);
  return <ProfileAnyShowGrid showBadge pagination={useSellerFeeds()} />;
};
export default SellerFeedsTabContent;
