import { Platform } from 'react-native';
import { useUserProfileUpdaterFactory } from '@/appComponents/login/useUserProfileUpdaterFactory';
import { sellerApplicationSubmitted$ } from '@/appComponents/sellerApplication/sellerApplicationSubmitted$';
import { useLoading } from '@/components/actions/useLoading';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useSellerApplicationContext } from './SellerApplicationContext';
import { sellerApplicationRequest } from './sellerApplicationRequest';
import { useSellerApplicationNavigation } from './useSellerApplicationNavigation';
import { useSendApplication } from './useSendApplication';

/** Sends the application, then shows the success page without a way back into the form. */
export const useSubmitSellerApplication = () => {
  const { form, submitted$, trackingParameters } = useSellerApplicationContext();
  const send = useSendApplication();
  const navigation = useSellerApplicationNavigation();
  const updateProfile = useUserProfileUpdaterFactory();
  const profile = useCurrentUserProfile();
  const loading = useLoading();

  return useOnPromise(async () => {
    if (submitted$.value) return;
    const request = sellerApplicationRequest(form.value);
    const { sellerCode, storeType, sellerAddress, phone, socialAccounts } = request;
    loading.show();
    try {
      await send(request);
      submitted$.next(true);
      AnalyticEvents.default.sellerApplicationSubmitted(
        {
          platform: Platform.OS,
          sellerType: storeType,
          sellerCode,
          sellerName: `${request.firstName} ${request.lastName}`,
          sellerEmail: sellerAddress.email,
          sellerMobile: phone,
          sellerSocialUrls: Object.values(socialAccounts).join(','),
        },
        trackingParameters,
      );
      if (profile && profile.username !== sellerCode)
        await updateProfile(profile.id, { username: sellerCode }).catch(onErrorIgnore);
      sellerApplicationSubmitted$.next();
    } finally {
      loading.hide();
    }
    navigation.reset({ index: 0, routes: [{ name: '_success' }] });
  });
};
