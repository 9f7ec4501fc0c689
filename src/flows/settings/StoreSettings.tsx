import { useOpenSellerDashboard } from '@/appComponents/sellerDashboard/useOpenSellerDashboard';
import { TableSection } from '@/components/cells/TableSection';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { hasActivity } from './activity/ActivityScreens';
import { SettingsCell } from './SettingsCell';
import { useSettingsNavigation } from './useSettingsNavigation';

/** What a seller can set besides. */
export const StoreSettings = () => {
  const { push } = useSettingsNavigation();
  const root = useRootNavigation();
  const openDashboard = useOpenSellerDashboard();
  return (
    <TableSection>
      {hasActivity && <SettingsCell title="Activity" onPress={() => push('_activitiesForSeller')} />}
      <SettingsCell title="Setup Rovanta Connections" onPress={() => root.navigate('setupRovanta')} />
      <SettingsCell
        title="Tax Code"
        event="sellerSettingsTaxSettingsMenuPressed"
        onPress={() => push('_taxSettings')}
      />
      <SettingsCell
        title="Open Your Seller Dashboard"
        event="sellerSettingsOpenSellerDashboardMenuPressed"
        onPress={() => openDashboard({ from: 'seller_settings' })}
      />
      <SettingsCell
        title="Seller Support"
        event="sellerSettingsSupportMenuPressed"
        onPress={() => push('_sellerSupport')}
      />
    </TableSection>
  );
};
