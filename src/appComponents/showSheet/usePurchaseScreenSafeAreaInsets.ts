import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { DesktopActionsFlowContext } from './DesktopActionsFlowContext';

/** What a purchase's screen has to keep free of the device's own edges where it stands. */
export const usePurchaseScreenSafeAreaInsets = () => {
  const { top, bottom } = useSafeAreaInsets();
  const isInSheet = useIsInBottomSheet();
  if (use(DesktopActionsFlowContext)) return { top: 0, bottom: 0 };
  return { top: isInSheet ? 0 : top, bottom };
};
