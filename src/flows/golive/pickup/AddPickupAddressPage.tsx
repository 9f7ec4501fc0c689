import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { AddPickupAddressParams } from '@/flows/golive/GoLiveParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { addOnce } from '@/services/rest/addOnce';
import { PickupAddressForm } from './PickupAddressForm';
import { pickupAddressesQuery } from './pickupAddressesQuery';

const AddPickupAddress = ({ storeId, onPageViewed }: AddPickupAddressParams) => {
  const { pickupAddressService } = useServiceFactory();
  usePageViewTracking((events) => onPageViewed?.(events));
  return (
    <PickupAddressForm
      onSave={(address) => {
        const request = { storeId, createPickupAddressRequest: address };
        const sameAddresses = pickupAddressesQuery(storeId).where('line1', '==', address.line1);
        return addOnce(JSON.stringify(request), sameAddresses, () =>
          pickupAddressService.pickupAddressApiControllerCreatePickupAddress(request),
        );
      }}
    />
  );
};

export const AddPickupAddressPage = wrapNavigatorScreen(AddPickupAddress, { title: 'Add Pickup Address' });
