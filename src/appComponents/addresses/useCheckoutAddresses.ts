/*
 * Supplies the checkout's address list with data and actions, ready to spread into
 * `ShippingAddressSettings`. The addresses come live from `useAddresses`, while the selection
 * belongs to the caller and changes only through `onSelect`. Adding and editing first store the
 * address and then select the one the service returns. Failures of actions in the list become
 * alerts, while those of the forms' callbacks reject, so that the form learns of them.
 */
import { useSafeCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { type Address, isSameAddress } from '@/domain/address/Address';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useAddresses } from './useAddresses';
import { useAddressNavigation } from './useAddressNavigation';

export interface CheckoutAddressChoice {
  /** The shipping address chosen for the purchase. */
  selected?: Address;
  /** Called without an address when the selected one has been deleted. */
  onSelect: (address?: Address) => unknown;
}

/** The checkout's list of addresses. `onAddNew` receives a function that stores a new address and selects it. */
export const useCheckoutAddresses = (
  { selected, onSelect }: CheckoutAddressChoice,
  onAddNew: (storeNew: (address: Address) => Promise<void>) => void,
) => {
  const navigation = useAddressNavigation();
  const { userServiceHelper } = useServiceFactory();
  const { loading, addresses, defaultAddress } = useAddresses();
  // Sent along with the purchase events below; without a current show, `showType` is undefined.
  const purchase = { linkId: useCurrentShareLinkId(), showType: useSafeCurrentShow()?.type };
  const events = AnalyticEvents.default;
  usePageViewTracking((views) => views.purchaseSelectAddressPageViewed());

  // For choices made in the list, where no form waits for the outcome. A failing `onSelect` ends
  // in an alert here instead of an unhandled rejection.
  const select = async (address?: Address) => {
    try {
      await onSelect(address);
    } catch (failure) {
      onErrorAlert(failure);
    }
  };
  // Lets failures through, unlike `select`. If `addressAdd` rejects, nothing is selected.
  const storeNew = async (address: Address) => {
    events.catalogPurchaseFlowBuyShippingAddressSave(purchase);
    await onSelect(await userServiceHelper.addressAdd(address));
  };
  return {
    mode: 'select' as const,
    loading,
    addresses,
    defaultAddress,
    selectedAddress: selected,
    onSelectAddress: (address: Address) => {
      events.catalogPurchaseFlowBuyShippingAddressSelected(purchase);
      void select(address);
    },
    onMarkAsDefault: ({ compareHash }: Address) => {
      if (!compareHash) return;
      events.catalogPurchaseFlowBuyShippingAddressMakeDefault(purchase);
      userServiceHelper.addressMarkAsDefault(compareHash).catch(onErrorAlert);
    },
    onDeleteAddress: async (address: Address) => {
      if (!address.compareHash) return;
      events.catalogPurchaseFlowBuyShippingAddressDelete(purchase);
      try {
        await userServiceHelper.addressDelete(address.compareHash);
      } catch (failure) {
        return onErrorAlert(failure);
      }
      // Reached only after a successful deletion, since a failure returns above and the purchase
      // keeps its address. Deleting another row leaves the choice as it is.
      if (isSameAddress(address, selected)) await select();
    },
    onEditAddress: (address: Address) => {
      const { compareHash } = address;
      events.catalogPurchaseFlowBuyShippingAddressSave(purchase);
      if (!compareHash) return;
      navigation.push('_address_update', {
        existing: address,
        // The edited address becomes the selected one, even if another was selected before. The
        // old `compareHash` names the entry to change, and the service's answer is what gets
        // selected.
        onComplete: async (changed) => {
          events.catalogPurchaseFlowBuyShippingAddressSave(purchase);
          await onSelect(await userServiceHelper.addressUpdate(compareHash, changed));
        },
      });
    },
    onAddNewAddress: () => {
      events.catalogPurchaseFlowBuyShippingAddressAddNew(purchase);
      onAddNew(storeNew);
    },
  };
};
