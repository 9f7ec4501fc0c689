import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { CommonSettings } from './CommonSettings';
import { LogoutButton } from './LogoutButton';
import { StoreSettings } from './StoreSettings';

const SectionLabel = ({ title }: { title: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Label
      role="heading"
      color={Colors.Gray3}
      style={{ paddingHorizontal: rpx(16), paddingTop: rpx(20), paddingBottom: rpx(6) }}
    >
      {title}
    </Typography.Label>
  );
};

const SettingsPageContent = () => {
  const { rpx } = useResponsiveContext();
  const profile = useCurrentUserProfile();
  const isSeller = !!profile && isSellerProfile(profile);
  usePageViewTracking((events) => events.storeSettingsPageViewed());
  return (
    <PanelScrollView style={{ flex: 1 }}>
      {isSeller && (
        <>
          <SectionLabel title="Store Settings" />
          <StoreSettings />
          <SectionLabel title="Buyer Settings" />
        </>
      )}
      <CommonSettings isSeller={isSeller} />
      <View style={{ padding: rpx(16) }}>
        <LogoutButton />
      </View>
    </PanelScrollView>
  );
};

export const SettingsPage = wrapNavigatorScreen(SettingsPageContent, { title: 'Settings' });
