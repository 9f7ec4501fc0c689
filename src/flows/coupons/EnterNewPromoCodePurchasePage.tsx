import { useSafeCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';

const EnterNewPromoCodePurchasePageContent = lazy(() => import('./EnterNewPromoCodePurchasePageContent'));

const EnterNew = () => {
  const show = useSafeCurrentShow();
  const linkId = useCurrentShareLinkId();
  usePageViewTracking((events) => events.enterPromoCodeActionSheetViewed());
  return (
    <EnterNewPromoCodePurchasePageContent
      onSubmitted={() => {
        if (show) AnalyticEvents.default.catalogPurchaseFlowBuyPromoAddNew({ linkId, showType: show.type });
      }}
    />
  );
};

export const EnterNewPromoCodePurchasePage = wrapNavigatorScreen(
  EnterNew,
  screenOptionsForLightMode({ title: 'Enter New' }),
);
