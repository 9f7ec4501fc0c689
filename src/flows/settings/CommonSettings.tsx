import { TableSection } from '@/components/cells/TableSection';
import { openWebPage } from '@/components/platform/openWebPage';
import { FollowersButton } from '@/flows/profiles/followers/FollowersButton';
import { FollowingsButton } from '@/flows/profiles/followers/FollowingsButton';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { whatsNewLink } from '@/services/updates/whatsNewLink';
import { BecomeASellerCell } from './BecomeASellerCell';
import { SettingsCell } from './SettingsCell';
import { useSettingsNavigation } from './useSettingsNavigation';

/** What every user can set. */
export const CommonSettings = ({ isSeller }: { isSeller: boolean }) => {
  const { push, goBack } = useSettingsNavigation();
  const openPayments = () =>
    push('_payments', {
      onPageViewed: (views) => views.userPaymentMethodsPageViewed(),
      onNewPaymentCreated: ({ isDefaultMethod }) => {
        if (isDefaultMethod) AnalyticEvents.default.userSettingsPaymentMethodsDefaultAdded();
        else AnalyticEvents.default.userSettingsPaymentMethodsAdded();
        goBack();
      },
    });
  return (
    <TableSection>
      {!isSeller && <BecomeASellerCell />}
      <SettingsCell
        title="My Badges"
        event="userSettingsMyBadgesMenuPressed"
        onPress={() => push('_myBadges')}
      />
      <FollowersButton />
      <FollowingsButton />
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
      <SettingsCell
        title="What's New?"
        event="userSettingsWhatsNewMenuPressed"
        onPress={() => openWebPage(whatsNewLink, { width: 1024, height: 700 }).catch(onErrorAlert)}
      />
    </TableSection>
  );
};
