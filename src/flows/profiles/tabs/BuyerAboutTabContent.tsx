import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { ProfileAboutPageContent } from '@/flows/profiles/about/ProfileAboutPageContent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useProfileHomeTabFocused } from './useProfileHomeTabEvent';

export const BuyerAboutTabContent = () => {
  useProfileHomeTabFocused(() => AnalyticEvents.default.userProfileBioTabPressed(), true);
  return (
    <PanelScrollView>
      <ProfileAboutPageContent />
    </PanelScrollView>
  );
};
