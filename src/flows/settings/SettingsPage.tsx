import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { CommonSettings } from './CommonSettings';
import { LogoutButton } from './LogoutButton';

const SettingsPageContent = () => {
  const { rpx } = useResponsiveContext();
  usePageViewTracking((events) => events.storeSettingsPageViewed());
  return (
    <PanelScrollView style={{ flex: 1 }}>
      <CommonSettings />
      <View style={{ padding: rpx(16) }}>
        <LogoutButton />
      </View>
    </PanelScrollView>
  );
};

export const SettingsPage = wrapNavigatorScreen(SettingsPageContent, { title: 'Settings' });
