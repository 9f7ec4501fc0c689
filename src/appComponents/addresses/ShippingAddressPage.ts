import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { ShippingAddressPageImpl } from './ShippingAddressPageImpl';

/** The address book inside a show. */
export const ShippingAddressPage = wrapNavigatorScreen(ShippingAddressPageImpl, { title: 'Address Book' });
