import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { type CardVerification, verificationOf } from './CardVerification';
import { PaymentMethodsSettings } from './PaymentMethodsSettings';
import type { PaymentsParams } from './PaymentParamList';
import { usePaymentMethods } from './usePaymentMethods';
import { usePaymentMethodsNavigation } from './usePaymentMethodsNavigation';
import { useRequireVerification } from './useRequireVerification';

const OwnPayments = ({ onNewPaymentCreated, onPageViewed }: PaymentsParams) => {
  const navigation = usePaymentMethodsNavigation();
  const { loading, methods, defaultMethod, makeDefault, deletePaymentMethod } = usePaymentMethods(
    !featureFlags.standaloneApplePayCheckout,
  );
  const requireVerification = useRequireVerification();
  usePageViewTracking((events) => onPageViewed?.(events));

  const makeDefaultOrAlert = (method: PaymentMethod) => void makeDefault(method).catch(onErrorAlert);
  const enterCard = (verify?: CardVerification) => {
    const isDefaultMethod = !defaultMethod;
    const pageInFront = () => navigation.getState().routes.at(-1)?.key;
    navigation.push('_newPayment', {
      verify,
      onCreated: () => onNewPaymentCreated?.({ isDefaultMethod, isFormInFront: pageInFront() === form }),
    });
    const form = pageInFront();
  };
  return (
    <PaymentMethodsSettings
      mode="view"
      loading={loading}
      payments={methods}
      defaultMethod={defaultMethod}
      requireVerification={requireVerification}
      onSelect={(method) => {
        const verify = verificationOf(method, requireVerification(method));
        if (verify) enterCard(verify);
        else makeDefaultOrAlert(method);
      }}
      onMakeDefault={makeDefaultOrAlert}
      onDelete={deletePaymentMethod}
      onNewPayment={() => enterCard()}
    />
  );
};

const PaymentsSettingsPageContent = (params: PaymentsParams) => (
  <SignedInOnly>{() => <OwnPayments {...params} />}</SignedInOnly>
);
export default PaymentsSettingsPageContent;
