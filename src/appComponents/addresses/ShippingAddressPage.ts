import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { ShippingAddressPageImpl } from './ShippingAddressPageImpl';

/** The address book, as a screen of a show's sheet. */
export const ShippingAddressPage = wrapNavigatorScreen(ShippingAddressPageImpl, { title: 'Address Book' });
