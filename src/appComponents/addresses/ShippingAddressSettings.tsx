/*
 * Draws a list of addresses with a plus button, or a note when there are none. It holds no state:
 * the rows, the default and selected addresses and the effect of each action come from the caller.
 * Each row binds the callbacks to its own address, so the caller receives the whole address rather
 * than a position.
 */
import { PlusButton } from '@/components/buttons/PlusButton';
import { Hairline } from '@/components/layout/Hairline';
import { StackLayout } from '@/components/layout/StackLayout';
import { ListNote } from '@/components/lists/ListNote';
import { Panel } from '@/components/sheets/Panel';
import { type Address, isSameAddress } from '@/domain/address/Address';
import { AddressListView } from './AddressListView';

interface ShippingAddressSettingsProps {
  /**
   * Matters only while `addresses` is empty, since it goes to the note shown in place of the rows.
   */
  loading: boolean;
  /**
   * The address book passes 'view' and the checkout 'select'; the value is handed on to the rows.
   */
  mode: 'select' | 'view';
  addresses: readonly Address[];
  selectedAddress?: Address;
  defaultAddress?: Address;
  onSelectAddress: (address: Address) => void;
  onMarkAsDefault: (address: Address) => void;
  onEditAddress: (address: Address) => void;
  onDeleteAddress: (address: Address) => void;
  onAddNewAddress: () => void;
  /** True inside another page, which then does the scrolling. */
  isInline?: boolean;
}

/**
 * Rows are keyed by `compareHash`, and by position when an address has none, so only rows with a
 * hash keep their identity when the order changes.
 */
export const ShippingAddressSettings = ({
  loading,
  mode,
  addresses,
  selectedAddress,
  defaultAddress,
  onSelectAddress,
  onMarkAsDefault,
  onEditAddress,
  onDeleteAddress,
  onAddNewAddress,
  isInline,
}: ShippingAddressSettingsProps) => (
  <Panel isInline={isInline} bar={<PlusButton title="Add new address" onPress={onAddNewAddress} />}>
    {addresses.length ? (
      <StackLayout divider={<Hairline />}>
        {addresses.map((address, position) => (
          <AddressListView
            key={address.compareHash ?? position}
            address={address}
            mode={mode}
            isDefault={isSameAddress(address, defaultAddress)}
            isSelected={isSameAddress(address, selectedAddress)}
            onPress={() => onSelectAddress(address)}
            onMarkAsDefault={() => onMarkAsDefault(address)}
            onEdit={() => onEditAddress(address)}
            onDelete={() => onDeleteAddress(address)}
          />
        ))}
      </StackLayout>
    ) : (
      <ListNote loading={loading} text="You do not have any saved shipping address" />
    )}
  </Panel>
);
