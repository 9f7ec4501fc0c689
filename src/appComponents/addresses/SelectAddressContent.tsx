import { ShippingAddressSettings } from './ShippingAddressSettings';
import { type CheckoutAddressChoice, useCheckoutAddresses } from './useCheckoutAddresses';

interface SelectAddressContentProps extends CheckoutAddressChoice {
  /** Called to show the form for a new address instead of the list. */
  onSwitchAddressSelectionMode: () => void;
}

/** The list of shipping addresses, embedded in the checkout. */
export const SelectAddressContent = ({
  onSwitchAddressSelectionMode,
  ...choice
}: SelectAddressContentProps) => (
  <ShippingAddressSettings {...useCheckoutAddresses(choice, () => onSwitchAddressSelectionMode())} isInline />
);
