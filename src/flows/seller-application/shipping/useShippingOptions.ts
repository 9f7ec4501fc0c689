import { useEffect } from 'react';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { useForm } from '@/components/forms/useForm';
import { useNavBack } from '@/components/navigation/useNavBack';
import { deferredValid } from '@/domain/validators/deferredValid';
import { optional } from '@/domain/validators/optional';
import { validNumber } from '@/domain/validators/validNumber';
import { useConfirmSteps } from '@/flows/seller-application/useConfirmSteps';
import { useOwnStore } from '@/flows/seller-application/useOwnStore';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { untilRecordChanged } from '@/services/async/untilEmitted';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { storeQuery$ } from '@/services/shows/storeQuery$';

interface ShippingValues {
  /** 'shippo' for labels from the label service, 'custom' for the seller's own shipping at `fee` dollars per order. */
  method: 'shippo' | 'custom';
  fee: number | undefined;
}

/**
 * The form for the store's default shipping method. Takes over changes of the stored fee until the seller edits the
 * form.
 */
export const useShippingOptions = () => {
  const { storeService } = useServiceFactory();
  const navBack = useNavBack();
  const confirm = useConfirmSteps();
  const privateProfile = useCurrentUserPrivateProfile();
  const storedFee = useOwnStore().store?.shippingFee;
  const form = useForm<ShippingValues>({
    method: { defaultValue: 'shippo' },
    fee: {
      valid: deferredValid(({ method }: ShippingValues) => (method === 'custom' ? validNumber : optional)),
    },
  });
  const { updateAll } = form;
  const isTouched = Object.keys(form.touched).length > 0;
  useEffect(() => {
    if (typeof storedFee === 'number' && !isTouched) updateAll({ method: 'custom', fee: storedFee });
  }, [storedFee, isTouched, updateAll]);

  const { loading, onPromise: save } = useOnPromise(async () => {
    if (!privateProfile) return;
    const shippingFee = form.value.method === 'custom' ? form.value.fee : null;
    if (shippingFee !== null)
      AnalyticEvents.default.sellerSettingsShoppingOptionsSetOwnShippingFee({ shippingFee });
    else if (privateProfile.sellerShippingAddress?.country?.toUpperCase() === 'US')
      AnalyticEvents.default.sellerSettingsShoppingOptionsSetUsps();
    else throw new Error('Only US address is allowed, please change your business address.');
    await storeService.storeApiControllerPatchStoreV2({
      storeId: privateProfile.id,
      patchStoreV2Request: { shippingFee, updateMask: ['shippingFee'] },
    });
    await confirm('shippingOptionsConfirmed');
    await untilRecordChanged(storeQuery$(privateProfile.id), { shippingFee: storedFee }, { shippingFee });
    navBack();
  });
  return { form, loading, save, isConfirmed: privateProfile?.shippingOptionsConfirmed === true };
};
