import { useDerivedValue } from 'react-native-reanimated';
import { useAuctionBidSheet } from '@/flows/showcase/auction/context/AuctionBidSheetContext';
import { useIsBidInBar } from '@/flows/showcase/auction/useIsBidInBar';

/** How much room the prices take above the bar's bid button, so that they cover nothing there. */
export const useRoomForPriceEntry = () => {
  const actionSheet = useAuctionBidSheet();
  const isBidInBar = useIsBidInBar();
  return useDerivedValue(() =>
    actionSheet && isBidInBar ? Math.max(actionSheet.height.value - actionSheet.offsetY.value, 0) : 0,
  );
};
