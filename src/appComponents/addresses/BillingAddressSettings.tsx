import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { StoredAddress } from '@/api/models/records';
import { PlusButton } from '@/components/buttons/PlusButton';
import { Hairline } from '@/components/layout/Hairline';
import { StackLayout } from '@/components/layout/StackLayout';
import { ListNote } from '@/components/lists/ListNote';
import { isSameAddress } from '@/domain/address/Address';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { AddressListView } from './AddressListView';
import type { SupportedCountries } from './AddressParamList';

interface BillingAddressSettingsProps {
  supportedCountries?: SupportedCountries;
  onSwitchToAddMode: () => void;
  onSelected: (address: StoredAddress) => void;
}

const isSameBillingAddress = (one: StoredAddress, other: StoredAddress | undefined) =>
  (one.id !== undefined && one.id === other?.id) || isSameAddress(one, other);

/** The list of saved billing addresses. If there are none, it opens the form for a new one. */
export const BillingAddressSettings = ({
  supportedCountries,
  onSwitchToAddMode,
  onSelected,
}: BillingAddressSettingsProps) => {
  const uid = useCurrentUserId();
  const { privateProfileService } = useServiceFactory();
  const [saved, setSaved] = useState<StoredAddress[]>();
  const [selected, setSelected] = useState<StoredAddress>();

  const select = (address: StoredAddress) => {
    setSelected(address);
    onSelected(address);
  };
  const isSupported = ({ country = '' }: Partial<StoredAddress>) =>
    supportedCountries?.({ code: country }) !== false;
  const show = usePersistFn((addresses: StoredAddress[] | null) => {
    if (!addresses?.length) return onSwitchToAddMode();
    setSaved(addresses);
    const preselected = addresses.filter(isSupported).find(({ isDefault }) => isDefault);
    if (preselected) select(preselected);
  });
  useEffect(() => {
    if (!uid) return;
    let isCurrent = true;
    privateProfileService
      .privateProfileApiControllerGetBillingAddresses({ profileId: uid })
      .then((addresses) => isCurrent && show(addresses))
      .catch(captureException);
    return () => {
      isCurrent = false;
    };
  }, [uid, privateProfileService, show]);

  const listed = saved?.filter(isSupported) ?? [];
  return (
    <View>
      {listed.length ? (
        <StackLayout divider={<Hairline />}>
          {listed.map((address, position) => (
            <AddressListView
              key={address.id ?? address.compareHash ?? position}
              address={address}
              mode="select"
              deletable={false}
              isDefault={address.isDefault}
              isSelected={isSameBillingAddress(address, selected)}
              onPress={() => select(address)}
            />
          ))}
        </StackLayout>
      ) : (
        <ListNote loading={!saved && !!uid} text="You do not have any saved billing address" />
      )}
      <PlusButton title="Add New Address" onPress={onSwitchToAddMode} />
    </View>
  );
};
