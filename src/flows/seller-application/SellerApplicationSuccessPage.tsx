import { Platform } from 'react-native';
import { useOpenSellerDashboard } from '@/appComponents/sellerDashboard/useOpenSellerDashboard';
import { AppIcon } from '@/components/avatars/AppIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { QuorviaShopStatus } from '@/domain/enums/sellerTools';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';
import { BottomActionButton } from './frame/BottomActionButton';
import { SellerApplicationPageContainer } from './frame/SellerApplicationPageContainer';
import { useSellerApplicationContext } from './SellerApplicationContext';

const Success = () => {
  const { rpx } = useResponsiveContext();
  const { finish } = useSellerApplicationContext();
  const openDashboard = useOpenSellerDashboard();
  const shopStatus = useCurrentUserReadonlyProfile()?.quorviaShop?.status;
  const isWaiting =
    featureFlags.sellerOnboardingWaitForZqShopCreated &&
    shopStatus !== QuorviaShopStatus.Created &&
    shopStatus !== QuorviaShopStatus.Failed;
  const leave = () => {
    finish();
    AnalyticEvents.default.sellerApplicationGotoSellerDashboardPressed({ platform: Platform.OS });
    openDashboard({ from: 'seller_application_success_page', pagePath: '/store/info' });
  };
  return (
    <SellerApplicationPageContainer
      step="finished"
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}
    >
      <AppIcon size={rpx(100)} fill="#CCFF00" />
      <Typography.Title
        level={2}
        family="sequel100Black75"
        align="center"
        size={rpx(28)}
        lineHeight={rpx(36)}
        color="#fff"
        mt={rpx(24)}
      >
        Welcome!
      </Typography.Title>
      <Typography.Text align="center" size={rpx(14)} lineHeight={rpx(21)} color="#ccc" mt={rpx(8)}>
        Complete your Store Profile via Seller Dashboard to start selling.
      </Typography.Text>
      <BottomActionButton
        text="Let's Go!"
        loading={isWaiting}
        disabled={isWaiting}
        onPress={leave}
        style={{ alignSelf: 'stretch', marginTop: rpx(32) }}
      />
    </SellerApplicationPageContainer>
  );
};

export const SellerApplicationSuccessPage = wrapNavigatorScreen(Success, { headerShown: false });
