import { ShippingAddressSettings } from './ShippingAddressSettings';
import { type CheckoutAddressChoice, useCheckoutAddresses } from './useCheckoutAddresses';

interface SelectAddressContentProps extends CheckoutAddressChoice {
  /** Shows the form for a new address in place of the list. */
  onSwitchAddressSelectionMode: () => void;
}

/** Where to ship to, chosen inside the purchase. */
export const SelectAddressContent = ({
  onSwitchAddressSelectionMode,
  ...choice
}: SelectAddressContentProps) => (
  <ShippingAddressSettings {...useCheckoutAddresses(choice, () => onSwitchAddressSelectionMode())} isInline />
);
