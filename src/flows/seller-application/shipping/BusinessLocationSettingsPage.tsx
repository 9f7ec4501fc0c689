import AddressDetailPageContent from '@/appComponents/addresses/AddressDetailPageContent';
import { useNavBack } from '@/components/navigation/useNavBack';
import type { Address } from '@/domain/address/Address';
import { useConfirmSteps } from '@/flows/seller-application/useConfirmSteps';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { requireUserId } from '@/services/session/requireUserId';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';

const readStoredAddress = async () =>
  (await userPrivateProfileDoc(requireUserId()).get()).data()?.sellerShippingAddress;

/** The name and address on the seller's shipping labels. */
const BusinessLocationSettingsPage = () => {
  const navBack = useNavBack();
  const confirm = useConfirmSteps();
  const isConfirmed = useCurrentUserPrivateProfile()?.businessLocationConfirmed === true;
  const save = async (sellerShippingAddress: Address) => {
    AnalyticEvents.default.sellerSettingsBusinessLocationUpdate();
    await userPrivateProfileDoc(requireUserId()).update({ sellerShippingAddress });
    await confirm('businessLocationConfirmed');
    navBack();
  };
  return (
    <AddressDetailPageContent
      type="seller"
      existing={readStoredAddress}
      callToAction={isConfirmed ? 'Save' : 'Confirm'}
      onComplete={save}
      onPageViewed={(events) => events.businessLocationPageViewed()}
      onCountryListPageViewed={(events) => events.businessLocationSelectCountryPageViewed()}
      onStateListPageViewed={(events) => events.businessLocationSelectStatePageViewed()}
    />
  );
};
export default BusinessLocationSettingsPage;
