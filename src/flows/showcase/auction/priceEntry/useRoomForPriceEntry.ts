import { useDerivedValue } from 'react-native-reanimated';
import { useAuctionBidSheet } from '@/flows/showcase/auction/context/AuctionBidSheetContext';
import { useIsBidInBar } from '@/flows/showcase/auction/useIsBidInBar';

/** The height that the prices take above the bar's bid button, for views that must make room there. */
export const useRoomForPriceEntry = () => {
  const actionSheet = useAuctionBidSheet();
  const isBidInBar = useIsBidInBar();
  return useDerivedValue(() =>
    actionSheet && isBidInBar ? Math.max(actionSheet.height.value - actionSheet.offsetY.value, 0) : 0,
  );
};
