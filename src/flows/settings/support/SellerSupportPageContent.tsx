import { kSellerResourceCenterURL } from '@/appComponents/sellerDashboard/kSellerResourceCenterURL';
import { TableSection } from '@/components/cells/TableSection';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { SettingsCell } from '@/flows/settings/SettingsCell';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useOpenHelpSite } from './useOpenHelpSite';

const SellerSupportPageContent = () => {
  const { push } = useSettingsNavigation();
  const openHelpSite = useOpenHelpSite();
  usePageViewTracking((events) => events.sellerSupportPageViewed());
  const openResourceCenter = () =>
    openHelpSite({
      uri: kSellerResourceCenterURL,
      title: 'Seller Resource Center',
      mustToken: true,
      onPageViewed: (events) => events.sellerResourceCenterPageViewed(),
    });
  return (
    <PanelScrollView style={{ flex: 1 }}>
      <TableSection>
        <SettingsCell
          title="Contact Support"
          event="sellerSettingsSupportContactSupportMenuPressed"
          onPress={() => push('_sellerContactSupport')}
        />
        <SettingsCell title="Seller Resource Center" onPress={openResourceCenter} />
      </TableSection>
    </PanelScrollView>
  );
};
export default SellerSupportPageContent;
