import { useStore } from '@/appComponents/currentShow/useStore';
import { usePreviewOwnProfile } from '@/appComponents/profileEditing/usePreviewOwnProfile';
import { useOpenSellerDashboard } from '@/appComponents/sellerDashboard/useOpenSellerDashboard';
import { TableSection } from '@/components/cells/TableSection';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { usePendingStoreReelUpload } from '@/services/uploads/usePendingStoreReelUpload';
import { hasActivity } from './activity/ActivityScreens';
import { SettingsCell } from './SettingsCell';
import { useSettingsNavigation } from './useSettingsNavigation';

/** The additional settings of sellers. */
export const StoreSettings = () => {
  const { push } = useSettingsNavigation();
  const root = useRootNavigation();
  const openDashboard = useOpenSellerDashboard();
  const onPreview = usePreviewOwnProfile();
  const userId = useCurrentUserId() ?? undefined;
  const store = useStore(userId);
  const isReelPending = !!usePendingStoreReelUpload(userId);
  const reelNote = store?.evergreenVideo ? undefined : '(Not Set)';
  return (
    <TableSection>
      <SettingsCell
        title="Store Info"
        subtitle={store?.name}
        event="sellerSettingsStoreInfoMenuPressed"
        onPress={() => push('_storeInfo', { onPreview })}
      />
      <SettingsCell
        title="Store Reel"
        subtitle={isReelPending ? 'Video is being processed...' : reelNote}
        subTitleStyle={{ opacity: 0.3 }}
        event={isReelPending ? undefined : 'sellerSettingsStoreReelMenuPressed'}
        onPress={() => isReelPending || push('_storeReel')}
      />
      {hasActivity && <SettingsCell title="Activity" onPress={() => push('_activitiesForSeller')} />}
      <SettingsCell title="Setup Rovanta Connections" onPress={() => root.navigate('setupRovanta')} />
      <SettingsCell
        title="Business Location"
        event="sellerSettingsBusinessLocationMenuPressed"
        onPress={() => push('_seller_businessLocation')}
      />
      <SettingsCell
        title="Payout"
        event="sellerSettingsPayoutMenuPressed"
        onPress={() => push('_payout_method')}
      />
      <SettingsCell
        title="Tax Code"
        event="sellerSettingsTaxSettingsMenuPressed"
        onPress={() => push('_taxSettings')}
      />
      <SettingsCell title="Integrations" onPress={() => push('_integrationPage')} />
      {featureFlags.enableGlobalTipping && (
        <SettingsCell
          title="Tips Received"
          event="userSettingsPurchaseMenuPressed"
          onPress={() => push('_tipJarOrderHistory', { type: 'received' })}
        />
      )}
      <SettingsCell
        title="Shipping Options"
        event="userSettingsShippingAddressMenuPressed"
        onPress={() => push('_shippingOptions')}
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
