import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { DesktopActionsFlowContext } from './DesktopActionsFlowContext';

/** The safe area insets for a purchase screen, which differ between a page, a sheet and the side panel. */
export const usePurchaseScreenSafeAreaInsets = () => {
  const { top, bottom } = useSafeAreaInsets();
  const isInSheet = useIsInBottomSheet();
  if (use(DesktopActionsFlowContext)) return { top: 0, bottom: 0 };
  return { top: isInSheet ? 0 : top, bottom };
};
