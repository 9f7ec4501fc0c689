import { TableCell } from '@/components/cells/TableCell';
import { TableSection } from '@/components/cells/TableSection';
import { FollowersButton } from '@/flows/profiles/followers/FollowersButton';
import { FollowingsButton } from '@/flows/profiles/followers/FollowingsButton';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { BecomeASellerCell } from './BecomeASellerCell';
import { useSettingsNavigation } from './useSettingsNavigation';

/** What every user can set. */
export const CommonSettings = () => {
  const navigation = useSettingsNavigation();
  const events = AnalyticEvents.default;
  const openAddressBook = () => {
    events.userSettingsShippingAddressMenuPressed();
    navigation.push('_addressBook');
  };
  const openPayments = () => {
    events.userSettingsPaymentMethodsMenuPressed();
    navigation.push('_payments', {
      onPageViewed: (views) => views.userPaymentMethodsPageViewed(),
      onNewPaymentCreated: ({ isDefaultMethod }) => {
        if (isDefaultMethod) events.userSettingsPaymentMethodsDefaultAdded();
        else events.userSettingsPaymentMethodsAdded();
        navigation.goBack();
      },
    });
  };
  const openMyBadges = () => {
    events.userSettingsMyBadgesMenuPressed();
    navigation.push('_myBadges');
  };
  const openPromoCodes = () => {
    events.userSettingsPromoCodeMenuPressed();
    navigation.push('_promoCode_list');
  };
  return (
    <TableSection>
      <BecomeASellerCell />
      <TableCell title="My Badges" onPress={openMyBadges} />
      <FollowersButton />
      <FollowingsButton />
      <TableCell title="Address Book" onPress={openAddressBook} />
      <TableCell title="Payment Methods" onPress={openPayments} />
      <TableCell title="Promo Code" onPress={openPromoCodes} />
    </TableSection>
  );
};
