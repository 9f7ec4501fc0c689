import { StackActions } from '@react-navigation/native';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useLoading } from '@/components/actions/useLoading';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { type GiveawayConfigFormValue, toCreateGiveawayInput } from '@/domain/giveaway/giveawayForm';
import type { CreationParams, PrizeParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { productsScreenOf } from '@/flows/showcase/giveaway/productsScreenOf';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useHasGone } from '@/services/async/useHasGone';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { uploadFile } from '@/services/uploads/uploadFile';
import { CreateGiveawayPageContent } from './CreateGiveawayPageContent';
import { useGiveawayConfigForm } from './useGiveawayConfigForm';

const WiredCreateGiveawayPage = ({
  storeId,
  showRef,
  listing,
  variantId,
}: CreationParams & Partial<PrizeParams>) => {
  const navigation = useShowCaseActionScreensNavigation();
  const root = useRootNavigation();
  const { giveawayServiceHelper } = useServiceFactory();
  const loading = useLoading();
  const hasGone = useHasGone();
  const [form, updateForm] = useGiveawayConfigForm(listing, variantId);

  const upload = (uri: string) => {
    loading.show();
    uploadFile({ uri, type: 'photo' })
      .then((url) => updateForm((value) => ({ ...value, images: [...(value.images ?? []), url] })))
      .catch(onErrorAlert)
      .finally(loading.hide);
  };
  const addImage = () =>
    root.push('_camera', { title: 'Add Image', type: 'photo', skipConfirmation: true, onSelected: upload });
  const save = async (value: GiveawayConfigFormValue) => {
    if (!listing) return;
    await giveawayServiceHelper.createGiveaway(showRef, toCreateGiveawayInput(value, listing));
    AnalyticEvents.default.giveawayCreationFlowCompleted();
    if (hasGone.current) return;
    // Replaces the form even if another page covers it: a form that stays open could create a second giveaway.
    const { key: target } = navigation.getState();
    navigation.dispatch({ ...StackActions.replace(productsScreenOf(showRef)), target });
  };
  return (
    <CreateGiveawayPageContent
      listing={listing}
      form={form}
      onFormUpdated={updateForm}
      onAddImage={addImage}
      onSelectListing={() => navigation.push('_giveaway_selectListing', { storeId, showRef })}
      onSave={save}
    />
  );
};
export default WiredCreateGiveawayPage;
