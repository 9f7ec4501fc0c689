import { AddressDetailForm } from '@/appComponents/addresses/AddressDetailForm';
import { useAddressDetailForm } from '@/appComponents/addresses/useAddressDetailForm';
import { useFillFirstAddress } from '@/appComponents/addresses/useFillFirstAddress';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import type { Form } from '@/components/forms/useForm';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { Panel } from '@/components/sheets/Panel';
import { useRoomInSheet } from '@/components/sheets/useRoomInSheet';
import type { AddressValues } from '@/domain/address/addressFormOptions';
import type { ClaimGiftParamList } from '@/flows/referralGifting/claim/claimGiftNavigation';
import { useClaimGiftFlowNavigation } from '@/flows/referralGifting/claim/claimGiftNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { FormText, FormTextCell } from './FormText';

interface CreateShippingAddressPageContentProps {
  form: Form<AddressValues>;
  onSubmit: () => Promise<void>;
}

const CreateShippingAddressPageContent = ({ form, onSubmit }: CreateShippingAddressPageContentProps) => {
  const { loading, onPromise: submit } = useOnPromise(onSubmit);
  useSetIQKeyboardManager(true);
  useRoomInSheet();
  return (
    <Panel bar={<Button title="Next" disabled={!form.allValid} loading={loading} onPress={submit} />}>
      <FormTextCell>
        <FormText>Let us know where to send your free gift</FormText>
      </FormTextCell>
      <AddressDetailForm
        form={form}
        editable={!loading}
        isRowLayout
        variant="noBackground"
        showSectionTitle={false}
      />
    </Panel>
  );
};

/** The new address becomes the account's default one. */
export const CreateShippingAddressPage = ({ receivedReferralGift }: ClaimGiftParamList['_createAddress']) => {
  const navigation = useClaimGiftFlowNavigation();
  const { userServiceHelper } = useServiceFactory();
  const form = useAddressDetailForm();
  useFillFirstAddress(form);
  const save = async () => {
    AnalyticEvents.default.referralGiftingClaimGiftFlowShippingAddressAdded();
    const shippingAddress = await userServiceHelper.addressAdd(form.value);
    if (navigation.isFocused())
      navigation.replace('_checkPaymentAndSendClaimRequest', { receivedReferralGift, shippingAddress });
  };
  return <CreateShippingAddressPageContent form={form} onSubmit={save} />;
};
