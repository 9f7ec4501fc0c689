import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';

const EnterNewPromoCodePurchasePageContent = lazy(
  () => import('@/flows/coupons/EnterNewPromoCodePurchasePageContent'),
);

const EnterNew = () => {
  usePageViewTracking((events) => events.userEnterPromoCodePageViewed());
  return (
    <SignedInOnly>
      {() => (
        <EnterNewPromoCodePurchasePageContent
          onSubmitted={() => AnalyticEvents.default.userSettingsPromoCodeAdded()}
        />
      )}
    </SignedInOnly>
  );
};

export const EnterNewPromoCodeSettingsPage = wrapNavigatorScreen(
  EnterNew,
  screenOptionsForLightMode({ title: 'Enter New' }),
);
