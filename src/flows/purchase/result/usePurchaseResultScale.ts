import { use } from 'react';
import { DesktopActionsFlowContext } from '@/appComponents/showSheet/DesktopActionsFlowContext';
import { isMobileBrowser } from '@/components/layout/isMobileBrowser';
import { useIsMobilePhone } from '@/components/layout/useIsMobilePhone';
import { useIsAsideLayout } from '@/components/modals/useIsAsideLayout';

/** The scale of result pages: they shrink on phones, and in the panel beside a show. */
export const usePurchaseResultScale = () => {
  const isInPanel = use(DesktopActionsFlowContext) !== undefined;
  const isAside = useIsAsideLayout();
  const isPhone = useIsMobilePhone();
  return (!isInPanel || isAside) && !isPhone && !isMobileBrowser() ? 1 : 0.65;
};
