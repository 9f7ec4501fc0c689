/*
 * Shows the checkout's address list as a page of its own. Adding an address pushes the create
 * form, which receives the caller's default values and, as its `onComplete`, the function that
 * stores and selects the new address.
 */
import type { AddressItem } from '@/api/models/records';
import { ShippingAddressSettings } from './ShippingAddressSettings';
import { useAddressNavigation } from './useAddressNavigation';
import { type CheckoutAddressChoice, useCheckoutAddresses } from './useCheckoutAddresses';

interface SelectAddressPageContentProps extends CheckoutAddressChoice {
  defaultAddressValues?: Partial<AddressItem>;
}

const SelectAddressPageContent = ({ defaultAddressValues, ...choice }: SelectAddressPageContentProps) => {
  const navigation = useAddressNavigation();
  const list = useCheckoutAddresses(choice, (storeNew) =>
    navigation.push('_address_create', { defaultAddressValues, onComplete: storeNew }),
  );
  return <ShippingAddressSettings {...list} />;
};
export default SelectAddressPageContent;
