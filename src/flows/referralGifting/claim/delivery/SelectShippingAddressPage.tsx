import { Fragment } from 'react';
import { AddressListView } from '@/appComponents/addresses/AddressListView';
import { useAddresses } from '@/appComponents/addresses/useAddresses';
import { Button } from '@/components/buttons/Button';
import { Hairline } from '@/components/layout/Hairline';
import { ListNote } from '@/components/lists/ListNote';
import { Panel } from '@/components/sheets/Panel';
import type { Address } from '@/domain/address/Address';
import type { ClaimGiftParamList } from '@/flows/referralGifting/claim/claimGiftNavigation';
import { useClaimGiftFlowNavigation } from '@/flows/referralGifting/claim/claimGiftNavigation';

interface SelectShippingAddressPageContentProps
  extends Pick<ReturnType<typeof useAddresses>, 'loading' | 'addresses' | 'defaultAddress'> {
  onSelectAddress: (address: Address) => void;
  onAddNewAddress: () => void;
}

const SelectShippingAddressPageContent = ({
  loading,
  addresses,
  defaultAddress,
  onSelectAddress,
  onAddNewAddress,
}: SelectShippingAddressPageContentProps) => (
  <Panel bar={<Button title="Add new address" onPress={onAddNewAddress} />}>
    {!addresses.length && <ListNote loading={loading} text="You do not have any saved shipping address" />}
    {addresses.map((address, index) => (
      <Fragment key={address.compareHash ?? index}>
        {index > 0 && <Hairline />}
        <AddressListView
          address={address}
          mode="select"
          deletable={false}
          isDefault={address.compareHash === defaultAddress?.compareHash}
          onPress={() => onSelectAddress(address)}
        />
      </Fragment>
    ))}
  </Panel>
);

export const SelectShippingAddressPage = ({ receivedReferralGift }: ClaimGiftParamList['_selectAddress']) => {
  const { push } = useClaimGiftFlowNavigation();
  return (
    <SelectShippingAddressPageContent
      {...useAddresses()}
      onSelectAddress={(shippingAddress) =>
        push('_checkPaymentAndSendClaimRequest', { receivedReferralGift, shippingAddress })
      }
      onAddNewAddress={() => push('_createAddress', { receivedReferralGift })}
    />
  );
};
