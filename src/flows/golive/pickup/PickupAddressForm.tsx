import { useState } from 'react';
import type { PickupAddress } from '@/api/models/records';
import { AddressDetailForm } from '@/appComponents/addresses/AddressDetailForm';
import { useAddressDetailForm } from '@/appComponents/addresses/useAddressDetailForm';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useNavBack } from '@/components/navigation/useNavBack';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { Panel } from '@/components/sheets/Panel';

interface PickupAddressFormProps {
  /** The address to edit; missing for a new one. */
  address?: PickupAddress;
  onSave: (address: PickupAddress) => Promise<unknown>;
}

export const PickupAddressForm = ({ address, onSave }: PickupAddressFormProps) => {
  const close = useNavBack();
  const form = useAddressDetailForm(address);
  const [pickupNote, setPickupNote] = useState(address?.pickupNote ?? '');
  useSetIQKeyboardManager(true);
  const { loading, onPromise: save } = useOnPromise(async () => {
    const texts = Object.entries({ ...form.value, pickupNote });
    await onSave(
      Object.fromEntries(texts.map(([field, text]) => [field, text.trim()])) as unknown as PickupAddress,
    );
    close();
  });
  return (
    <Panel bar={<Button title="Save" disabled={!form.allValid} loading={loading} onPress={save} />}>
      <AddressDetailForm
        form={form}
        editable={!loading}
        isRowLayout
        variant="noBackground"
        showSectionTitle={false}
      />
      <Input
        value={pickupNote}
        onChangeText={setPickupNote}
        editable={!loading}
        placeholder="Pickup Note"
        multiline
        variant="noBackground"
      />
    </Panel>
  );
};
