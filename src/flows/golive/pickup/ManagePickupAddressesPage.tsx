import { View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import type { ManagePickupAddressesParams } from '@/flows/golive/GoLiveParamList';
import { useGoLiveNavigation } from '@/flows/golive/useGoLiveNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { untilEmitted } from '@/services/async/untilEmitted';
import { collectionDataWithId, docDataWithId } from '@/services/cloud';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { useObservableWithCurrentUser } from '@/services/session/useObservableWithCurrentUser';
import { PickupAddressCell } from './PickupAddressCell';
import { pickupAddressesQuery } from './pickupAddressesQuery';

const ManagePickupAddresses = ({ onAddressSelected, onPageViewed }: ManagePickupAddressesParams) => {
  const { rpx } = useResponsiveContext();
  const { push, goBack } = useGoLiveNavigation();
  const { pickupAddressService } = useServiceFactory();
  const addresses = useObservableWithCurrentUser(
    (uid) => collectionDataWithId(pickupAddressesQuery(uid)),
    'current-user/store/pickup-addresses',
  );
  usePageViewTracking((events) => onPageViewed?.(events, 'manage-pickup-addresses'));
  const { onPromise: setDefault } = useOnPromise(async (id: string) => {
    const storeId = requireUserId();
    await pickupAddressService.pickupAddressApiControllerSetDefaultPickupAddress({ id, storeId });
    // Wait until the address's document has changed: if the promise resolved earlier, the switch would move back.
    await untilEmitted(docDataWithId(pickupAddressesQuery(storeId).doc(id)), ({ isDefault }) => !!isDefault);
  });
  if (!addresses) return null;
  return (
    <View style={{ flex: 1 }}>
      {addresses.length === 0 ? (
        <View style={{ flex: 1, justifyContent: 'center', padding: rpx(20) }}>
          <Typography.Text align="center" color={Colors.Gray7}>
            No pickup addresses have been added yet.
          </Typography.Text>
        </View>
      ) : (
        <PanelScrollView style={{ flex: 1 }}>
          {addresses.map((address, index) => (
            <PickupAddressCell
              key={address.id}
              index={index}
              address={address}
              onPress={() => {
                onAddressSelected?.(address);
                goBack();
              }}
              onEdit={() =>
                push('_editPickupAddress', {
                  storeId: requireUserId(),
                  address,
                  onPageViewed: (events) => onPageViewed?.(events, 'edit-pickup-address'),
                })
              }
              onToggleDefault={({ id }) => setDefault(id)}
            />
          ))}
        </PanelScrollView>
      )}
      <PanelBottomView style={{ gap: rpx(10), paddingHorizontal: rpx(20) }}>
        <Typography.Text medium align="center" size={rpx(12)} color={Colors.Gray7}>
          Tap the switch button to make a pickup address as default.
        </Typography.Text>
        <Button
          title="Add New Pickup Address"
          onPress={() =>
            push('_addPickupAddress', {
              storeId: requireUserId(),
              onPageViewed: (events) => onPageViewed?.(events, 'add-pickup-address'),
            })
          }
        />
      </PanelBottomView>
    </View>
  );
};

export const ManagePickupAddressesPage = wrapNavigatorScreen(ManagePickupAddresses, {
  title: 'Manage Pickup Addresses',
});
