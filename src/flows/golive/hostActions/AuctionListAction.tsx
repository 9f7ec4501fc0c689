import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { ActionItem } from './ActionItem';
import { AuctionIcon } from './icons';

export const AuctionListAction = () => {
  const navigation = useShowCaseActionScreensNavigation();
  const open = () => {
    navigation.push('_auctionList');
    AnalyticEvents.default.showcaseBuyerAuctionBidMenuPressed({ showType: 'liveShow' });
  };
  return <ActionItem title="Auctions" icon={<AuctionIcon />} onPress={open} />;
};
