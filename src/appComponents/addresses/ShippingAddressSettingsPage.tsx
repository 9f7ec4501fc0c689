/*
 * Offers the address book as a settings screen that tracks a page view and puts the list behind
 * `SignedInOnly`.
 */
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { ShippingAddressPageImpl } from './ShippingAddressPageImpl';

const AddressBook = () => {
  usePageViewTracking((events) => events.userAddressBookPageViewed());
  // Passed as a function, so the list's element is created only when `SignedInOnly` calls it.
  return <SignedInOnly>{() => <ShippingAddressPageImpl />}</SignedInOnly>;
};

export const ShippingAddressSettingsPage = wrapNavigatorScreen(AddressBook, { title: 'Address Book' });
