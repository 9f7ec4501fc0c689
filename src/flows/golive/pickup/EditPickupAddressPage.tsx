import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { EditPickupAddressParams } from '@/flows/golive/GoLiveParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { PickupAddressForm } from './PickupAddressForm';

const EditPickupAddress = ({ storeId, address, onPageViewed }: EditPickupAddressParams) => {
  const { pickupAddressService } = useServiceFactory();
  usePageViewTracking((events) => onPageViewed?.(events));
  return (
    <PickupAddressForm
      address={address}
      onSave={(createPickupAddressRequest) =>
        pickupAddressService.pickupAddressApiControllerEditPickupAddress({
          id: address.id ?? '',
          storeId,
          createPickupAddressRequest,
        })
      }
    />
  );
};

export const EditPickupAddressPage = wrapNavigatorScreen(EditPickupAddress, { title: 'Edit Pickup Address' });
