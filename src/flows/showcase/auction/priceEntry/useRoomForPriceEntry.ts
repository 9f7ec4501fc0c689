import { useDerivedValue } from 'react-native-reanimated';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useAuctionBidSheet } from '@/flows/showcase/auction/context/AuctionBidSheetContext';

/** How far on phones the controls above the bid button move, so that its prices don't cover them. */
export const useRoomForPriceEntry = () => {
  const actionSheet = useAuctionBidSheet();
  const isMobile = useIsMobileLayout();
  return useDerivedValue(() =>
    actionSheet && isMobile ? Math.min(actionSheet.offsetY.value - actionSheet.height.value, 0) : 0,
  );
};
