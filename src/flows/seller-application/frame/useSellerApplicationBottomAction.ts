import { Platform } from 'react-native';
import { useSendSignInCode } from '@/flows/seller-application/account/useSendSignInCode';
import {
  kProductSourceKvrCatalog,
  type SellerApplicationStep,
} from '@/flows/seller-application/form/sellerApplicationFields';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { useSellerApplicationNavigation } from '@/flows/seller-application/useSellerApplicationNavigation';
import { useSubmitSellerApplication } from '@/flows/seller-application/useSubmitSellerApplication';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

/** Text and action of the button at the bottom of a step, or undefined for a step without one. */
export const useSellerApplicationBottomAction = (step: SellerApplicationStep) => {
  const { form } = useSellerApplicationContext();
  const navigation = useSellerApplicationNavigation();
  const sendSignInCode = useSendSignInCode();
  const { onPromise: submit } = useSubmitSellerApplication();

  switch (step) {
    case 'accountInfo':
      return { actionText: 'Next', onNextPress: sendSignInCode };
    case 'personalInfo':
      return { actionText: 'Next', onNextPress: () => navigation.push('_storeInfo') };
    case 'storeInfo':
      return {
        actionText:
          form.value.productSource === kProductSourceKvrCatalog
            ? 'Create Creator Account'
            : 'Create Seller Account',
        onNextPress: () => {
          AnalyticEvents.default.sellerApplicationSubmitButtonPressed({ platform: Platform.OS });
          return submit();
        },
      };
    default:
      return undefined;
  }
};
