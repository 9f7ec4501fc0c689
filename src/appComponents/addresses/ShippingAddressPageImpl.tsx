/*
 * Connects the address book list to the user service. The rows come live from `useAddresses`; a
 * press on a row or on its edit action opens the update form, and the plus button opens the create
 * form. Both forms get an `onComplete` that stores the address first and calls `close` last, so a
 * rejected request never reaches `close`.
 */
import type { Address } from '@/domain/address/Address';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { untilEmitted } from '@/services/async/untilEmitted';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { ShippingAddressSettings } from './ShippingAddressSettings';
import { useAddresses } from './useAddresses';
import { useAddressNavigation } from './useAddressNavigation';

/** The address book: lists the saved shipping addresses, and adds, edits and deletes them. */
export const ShippingAddressPageImpl = () => {
  const navigation = useAddressNavigation();
  const { userServiceHelper } = useServiceFactory();
  const { loading, addresses, defaultAddress } = useAddresses();

  const edit = (address: Address) => {
    const { compareHash } = address;
    // The service looks up the stored address by this hash, so without one there is nothing to
    // update.
    if (!compareHash) return;
    const onComplete = async (changed: Address, close: () => void) => {
      const stored = await userServiceHelper.addressUpdate(compareHash, changed);
      // Wait for the updated address book: if the user edited the address again before that, it would be added as
      // another one.
      await untilEmitted(
        userServiceHelper.addresses$,
        (book) => book.defaultAddress?.compareHash === stored.compareHash,
      );
      close();
    };
    navigation.push('_address_update', { existing: address, onComplete });
  };
  const add = () => {
    // Read at the press, from the book as it was before the new address is added; it decides which
    // of the two analytics events is sent.
    const isFirst = !defaultAddress;
    const onComplete = async (address: Address, close: () => void) => {
      await userServiceHelper.addressAdd(address);
      const events = AnalyticEvents.default;
      if (isFirst) events.userSettingsShippingAddressDefaultAdded();
      else events.userSettingsShippingAddressAdded();
      close();
    };
    navigation.push('_address_create', { onComplete });
  };
  return (
    <ShippingAddressSettings
      mode="view"
      loading={loading}
      addresses={addresses}
      defaultAddress={defaultAddress}
      onSelectAddress={edit}
      onEditAddress={edit}
      onMarkAsDefault={({ compareHash }) => {
        // Nothing awaits this request, so its failure is caught here and shown as an alert. The
        // rows change only when the address book emits again.
        if (compareHash) userServiceHelper.addressMarkAsDefault(compareHash).catch(onErrorAlert);
      }}
      onDeleteAddress={({ compareHash }) => {
        if (compareHash) userServiceHelper.addressDelete(compareHash).catch(onErrorAlert);
      }}
      onAddNewAddress={add}
    />
  );
};
