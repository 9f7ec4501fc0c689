import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { ShippingAddressPageImpl } from './ShippingAddressPageImpl';

const AddressBook = () => {
  usePageViewTracking((events) => events.userAddressBookPageViewed());
  return <ShippingAddressPageImpl />;
};

export const ShippingAddressSettingsPage = wrapNavigatorScreen(AddressBook, { title: 'Address Book' });
