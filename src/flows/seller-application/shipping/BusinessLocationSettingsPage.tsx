import AddressDetailPageContent from '@/appComponents/addresses/AddressDetailPageContent';
import type { Address } from '@/domain/address/Address';
import { useConfirmSteps } from '@/flows/seller-application/useConfirmSteps';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';

/** The name and address on the seller's shipping labels. */
const BusinessLocationSettingsPage = () => {
  const confirm = useConfirmSteps();
  const { userService } = useServiceFactory();
  /** The seller's saved address, or that of the application if none is saved yet. */
  const readKnownAddress = usePersistFn(async () => {
    const userId = requireUserId();
    const stored = (await userPrivateProfileDoc(userId).get()).data()?.sellerShippingAddress;
    if (stored) return stored;
    const application = await userService
      .userApiControllerGetLatestAppSellerApplication({ userId })
      .catch(onErrorIgnore);
    return application?.data?.sellerAddress;
  });
  const isConfirmed = useCurrentUserPrivateProfile()?.businessLocationConfirmed === true;
  const save = async (sellerShippingAddress: Address, close: () => void) => {
    AnalyticEvents.default.sellerSettingsBusinessLocationUpdate();
    await userPrivateProfileDoc(requireUserId()).update({ sellerShippingAddress });
    await confirm('businessLocationConfirmed');
    close();
  };
  return (
    <AddressDetailPageContent
      type="seller"
      existing={readKnownAddress}
      callToAction={isConfirmed ? 'Save' : 'Confirm'}
      onComplete={save}
      onPageViewed={(events) => events.businessLocationPageViewed()}
      onCountryListPageViewed={(events) => events.businessLocationSelectCountryPageViewed()}
      onStateListPageViewed={(events) => events.businessLocationSelectStatePageViewed()}
    />
  );
};
export default BusinessLocationSettingsPage;
