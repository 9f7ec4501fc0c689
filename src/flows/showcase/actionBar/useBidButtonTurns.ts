import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Subject } from 'rxjs';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { isBidButtonShown } from '@/domain/auction/bidButtonState';
import { useAuctionAnswer } from '@/flows/showcase/auction/context/useAuctionMoment';
import { useIsSendLightingBoltAvailable } from '@/flows/showcase/bolts/useIsSendLightingBoltAvailable';
import { useStableRef } from '@/services/observables/useStableRef';
import { useEnableSwitchCameraAvailable } from './SwitchCameraActionButton';

const WIDEST_INPUT = 310;
/** The bar's own edges, and what the bid button keeps at least. */
const KEPT_FREE = 80;
const ROUND_BUTTON = 53;

/** On phones the comment field and the bid button share one row: one of them is open at a time. */
export const useBidButtonTurns = () => {
  const isHost = useIsHost();
  const isMobile = useIsMobileLayout();
  const hasBidButton = useAuctionAnswer(isBidButtonShown) && isMobile && !isHost;
  const roundButtons =
    1 + Number(useIsSendLightingBoltAvailable()) + Number(useEnableSwitchCameraAvailable());
  const { width } = useWindowDimensions();
  const { commentInput } = useShowCaseContext();
  const [isBidOpen, setBidOpen] = useState(hasBidButton);
  const collapsed = useStableRef(() => new Subject<boolean>());
  const underlayOpacity = useSharedValue(1);

  useEffect(() => {
    setBidOpen(hasBidButton);
    collapsed.next(hasBidButton);
  }, [hasBidButton, collapsed]);

  return {
    hasBidButton,
    underlayOpacity,
    input: {
      autoCollapse: hasBidButton,
      collapsed,
      maxWidth: hasBidButton
        ? Math.min(WIDEST_INPUT, width - KEPT_FREE - ROUND_BUTTON * roundButtons)
        : undefined,
      onCollapsed: () => setBidOpen(true),
      onExpanded: () => setBidOpen(false),
    },
    bidButton: {
      collapsed: !isBidOpen,
      underlayOpacity,
      onPressWhenCollapsed: () => {
        commentInput.current?.blur();
        collapsed.next(true);
        setBidOpen(true);
      },
    },
  };
};
