import { useEffect, useState } from 'react';
import { Keyboard, Platform, useWindowDimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Subject } from 'rxjs';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { isBidButtonShown } from '@/domain/auction/bidButtonState';
import { useAuctionValue } from '@/flows/showcase/auction/context/useAuctionMoment';
import { useIsBidInBar } from '@/flows/showcase/auction/useIsBidInBar';
import { useIsSendLightingBoltAvailable } from '@/flows/showcase/bolts/useIsSendLightingBoltAvailable';
import { WIDE_COLUMN } from '@/flows/showcase/context/useFloatingControlsLayout';
import { useStableRef } from '@/services/observables/useStableRef';
import { useEnableSwitchCameraAvailable } from './SwitchCameraActionButton';

const WIDEST_INPUT = 310;
/** The space left and right of the bar, together. */
const EDGES = 40;
const ROUND_BUTTON = 53;
const LEAST_BID_BUTTON = 93;

/** The comment field and the bid button share one row: one of them is open at a time. */
export const useBidButtonTurns = () => {
  const isHost = useIsHost();
  const isMobile = useIsMobileLayout();
  const isBidInBar = useIsBidInBar();
  const hasBidButton = useAuctionValue(isBidButtonShown) && isBidInBar && !isHost;
  const roundButtons = Number(useIsSendLightingBoltAvailable()) + Number(useEnableSwitchCameraAvailable());
  const { width } = useWindowDimensions();
  // On wide layouts the round buttons stand elsewhere.
  const room = isMobile ? width - EDGES - ROUND_BUTTON * roundButtons : WIDE_COLUMN;
  const { commentInput, commentText$ } = useShowCaseContext();
  const [isBidOpen, setBidOpen] = useState(hasBidButton);
  const collapsed = useStableRef(() => new Subject<boolean>());
  const underlayOpacity = useSharedValue(1);

  useEffect(() => {
    // Don't open the bid button while the user is typing: it would appear under the finger that presses "Send".
    // Android's Back closes the keyboard, but leaves the field focused.
    const isInField =
      commentInput.current?.isFocused() && (Platform.OS !== 'android' || Keyboard.isVisible());
    // In desktop browsers the field keeps the focus after each comment, and opens again with the next letter.
    const isWriting = isInField && !(isDesktopBrowser() && !commentText$.value);
    const opens = hasBidButton && !isWriting;
    setBidOpen(opens);
    collapsed.next(opens);
  }, [hasBidButton, collapsed, commentInput, commentText$]);

  return {
    hasBidButton,
    underlayOpacity,
    input: {
      autoCollapse: hasBidButton,
      collapsed,
      maxWidth: hasBidButton ? Math.min(WIDEST_INPUT, room - LEAST_BID_BUTTON) : undefined,
      onCollapsed: () => setBidOpen(true),
      onExpanded: () => setBidOpen(false),
    },
    bidButton: {
      collapsed: !isBidOpen,
      underlayOpacity,
      containerWidth: isMobile ? undefined : WIDE_COLUMN + EDGES,
      onPressWhenCollapsed: () => {
        commentInput.current?.blur();
        collapsed.next(true);
        setBidOpen(true);
      },
    },
  };
};
