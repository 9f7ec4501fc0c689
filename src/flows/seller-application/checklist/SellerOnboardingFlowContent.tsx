import { CountryStateScreens } from '@/appComponents/addresses/AddressScreens';
import { useSettingsScreenOptions } from '@/components/header/useSettingsScreenOptions';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { lazy } from '@/components/navigation/lazy';
import type { SellerOnboardingParams, WideFlowParams } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { ListingManagementScreens } from '@/flows/catalog/ListingManagementScreens';
import { StoreSetUpScreens } from '@/flows/seller-application/StoreSetUpScreens';
import { SellerOnboardingPage } from './SellerOnboardingPage';

const Stack = createStackNavigator();

const screens = {
  _main: SellerOnboardingPage,
  ...StoreSetUpScreens,
  _kvrPaySetupNotice: wrapLazyNavigatorScreen(
    lazy(() => import('@/flows/seller-application/notices/KvrPaySetupNoticePage')),
    { title: 'Get Paid via Stripe' },
  ),
  _creatorInventoryNotice: wrapLazyNavigatorScreen(
    lazy(() => import('@/flows/seller-application/notices/CreatorInventoryNoticePage')),
    { title: 'Your Inventory' },
  ),
  ...CountryStateScreens,
  ...ListingManagementScreens,
};

/** The new seller's checklist, and the pages that its steps open. */
const SellerOnboardingFlowContent = ({
  nonMobileLayout = 'aside',
  dismissible,
  ...checkList
}: WideFlowParams & SellerOnboardingParams) => {
  const { rpx } = useResponsiveContext();
  return (
    <FlowFrame nonMobileLayout={nonMobileLayout} dismissible={dismissible} width={rpx(400)}>
      <Stack.Navigator initialRouteName="_main" screenOptions={useSettingsScreenOptions()}>
        {spreadScreens(Stack.Screen, screens, '_main', checkList)}
      </Stack.Navigator>
    </FlowFrame>
  );
};
export default SellerOnboardingFlowContent;
