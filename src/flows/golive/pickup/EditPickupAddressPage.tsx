import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { EditPickupAddressParams } from '@/flows/golive/GoLiveParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { untilRecordChanged } from '@/services/async/untilEmitted';
import { docDataWithId } from '@/services/cloud';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { PickupAddressForm } from './PickupAddressForm';
import { pickupAddressesQuery } from './pickupAddressesQuery';

const EditPickupAddress = ({ storeId, address, onPageViewed }: EditPickupAddressParams) => {
  const { pickupAddressService } = useServiceFactory();
  usePageViewTracking((events) => onPageViewed?.(events));
  return (
    <PickupAddressForm
      address={address}
      onSave={async (createPickupAddressRequest) => {
        const { id = '' } = address;
        await pickupAddressService.pickupAddressApiControllerEditPickupAddress({
          id,
          storeId,
          createPickupAddressRequest,
        });
        const stored$ = docDataWithId(pickupAddressesQuery(storeId).doc(id));
        await untilRecordChanged(stored$, address, createPickupAddressRequest);
      }}
    />
  );
};

export const EditPickupAddressPage = wrapNavigatorScreen(EditPickupAddress, { title: 'Edit Pickup Address' });
