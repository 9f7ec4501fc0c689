import { usePreviewOwnProfile } from '@/appComponents/profileEditing/usePreviewOwnProfile';
import { TableSection } from '@/components/cells/TableSection';
import { openWebPage } from '@/components/platform/openWebPage';
import { FollowersButton } from '@/flows/profiles/followers/FollowersButton';
import { FollowingsButton } from '@/flows/profiles/followers/FollowingsButton';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { useModerationConfig } from '@/services/publicConfig/useModerationConfig';
import { whatsNewLink } from '@/services/updates/whatsNewLink';
import { hasActivity } from './activity/ActivityScreens';
import { BecomeASellerCell } from './BecomeASellerCell';
import { SettingsCell } from './SettingsCell';
import { useSettingsNavigation } from './useSettingsNavigation';

const ReceivedThankYouCell = () => {
  const { push } = useSettingsNavigation();
  return (
    <SettingsCell
      title="Received Thank Yous"
      event="userSettingsReceivedThankYouMenuPressed"
      onPress={() => push('_receivedThankYouVideos')}
    />
  );
};

const SentReviewCell = () => {
  const { push } = useSettingsNavigation();
  return (
    <SettingsCell
      title="Sent Reviews"
      event="userSettingsSentReviewMenuPressed"
      onPress={() => push('_sentReviews')}
    />
  );
};

/** The settings that buyers and sellers share. Buyers can also apply to become sellers here. */
export const CommonSettings = ({ isSeller }: { isSeller: boolean }) => {
  const { push, goBack } = useSettingsNavigation();
  const onPreview = usePreviewOwnProfile();
  const canBlock = useModerationConfig()?.user_blocking === true;
  const openPayments = () =>
    push('_payments', {
      onPageViewed: (views) => views.userPaymentMethodsPageViewed(),
      onNewPaymentCreated: ({ isDefaultMethod, isFormInFront }) => {
        if (isDefaultMethod) AnalyticEvents.default.userSettingsPaymentMethodsDefaultAdded();
        else AnalyticEvents.default.userSettingsPaymentMethodsAdded();
        if (isFormInFront) goBack();
      },
    });
  return (
    <TableSection>
      <SettingsCell
        title="Profile"
        event="userSettingsProfileMenuPressed"
        onPress={() => push('_profileSettings', { onPreview })}
      />
      {!isSeller && <BecomeASellerCell />}
      {hasActivity && <SettingsCell title="My Activity" onPress={() => push('_activitiesForBuyer')} />}
      {featureFlags.enableGlobalTipping && (
        <SettingsCell
          title="Tips Sent"
          event="userSettingsPurchaseMenuPressed"
          onPress={() => push('_tipJarOrderHistory', { type: 'sent' })}
        />
      )}
      <SettingsCell
        title="Purchases"
        event="userSettingsPurchaseMenuPressed"
        onPress={() => push('ordersFlow', { nested: true })}
      />
      <SettingsCell
        title="My Badges"
        event="userSettingsMyBadgesMenuPressed"
        onPress={() => push('_myBadges')}
      />
      <SettingsCell
        title="Referrals"
        event="userSettingsReferralMenuPressed"
        onPress={() => push('_referrals')}
      />
      <FollowersButton />
      <FollowingsButton />
      <ReceivedThankYouCell />
      <SentReviewCell />
      <SettingsCell
        title="Notifications"
        event="userSettingsNotificationMenuPressed"
        onPress={() => push('_notification')}
      />
      <SettingsCell
        title="Address Book"
        event="userSettingsShippingAddressMenuPressed"
        onPress={() => push('_addressBook')}
      />
      <SettingsCell
        title="Payment Methods"
        event="userSettingsPaymentMethodsMenuPressed"
        onPress={openPayments}
      />
      <SettingsCell
        title="Promo Code"
        event="userSettingsPromoCodeMenuPressed"
        onPress={() => push('_promoCode_list')}
      />
      {canBlock && <SettingsCell title="Blocked Users" onPress={() => push('_blockedUsers')} />}
      <SettingsCell
        title="What's New?"
        event="userSettingsWhatsNewMenuPressed"
        onPress={() => openWebPage(whatsNewLink, { width: 1024, height: 700 }).catch(onErrorAlert)}
      />
      <SettingsCell title="Account Support" onPress={() => push('_help')} />
    </TableSection>
  );
};
