import { useDerivedValue } from 'react-native-reanimated';
import { useAuctionBidSheet } from '@/flows/showcase/auction/context/AuctionBidSheetContext';
import { useIsBidInBar } from '@/flows/showcase/auction/useIsBidInBar';

/** How far the controls above the bar's bid button move, so that its prices don't cover them. */
export const useRoomForPriceEntry = () => {
  const actionSheet = useAuctionBidSheet();
  const isBidInBar = useIsBidInBar();
  return useDerivedValue(() =>
    actionSheet && isBidInBar ? Math.min(actionSheet.offsetY.value - actionSheet.height.value, 0) : 0,
  );
};
