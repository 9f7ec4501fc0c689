import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { CommonSettings } from './CommonSettings';

const SettingsPageContent = () => {
  usePageViewTracking((events) => events.storeSettingsPageViewed());
  return (
    <PanelScrollView style={{ flex: 1 }}>
      <CommonSettings />
    </PanelScrollView>
  );
};

export const SettingsPage = wrapNavigatorScreen(SettingsPageContent, { title: 'Settings' });
