import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { AddPickupAddressParams } from '@/flows/golive/GoLiveParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { PickupAddressForm } from './PickupAddressForm';

const AddPickupAddress = ({ storeId, onPageViewed }: AddPickupAddressParams) => {
  const { pickupAddressService } = useServiceFactory();
  usePageViewTracking((events) => onPageViewed?.(events));
  return (
    <PickupAddressForm
      onSave={(createPickupAddressRequest) =>
        pickupAddressService.pickupAddressApiControllerCreatePickupAddress({
          storeId,
          createPickupAddressRequest,
        })
      }
    />
  );
};

export const AddPickupAddressPage = wrapNavigatorScreen(AddPickupAddress, { title: 'Add Pickup Address' });
