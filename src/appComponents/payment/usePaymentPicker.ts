import { useSafeCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { verificationOf } from './CardVerification';
import type { SelectPaymentParams } from './PaymentParamList';
import { usePaymentMethods } from './usePaymentMethods';
import { usePaymentMethodsNavigation } from './usePaymentMethodsNavigation';
import { useRequireVerification } from './useRequireVerification';

/** The checkout's list of payment methods. `newPaymentProps` are for the form that adds a card. */
export const usePaymentPicker = (
  { selected, onSelected, onDeleted, supportedCountries }: SelectPaymentParams,
  includeApplePay?: boolean,
) => {
  const navigation = usePaymentMethodsNavigation();
  const { loading, methods, defaultMethod, makeDefault, deletePaymentMethod } =
    usePaymentMethods(includeApplePay);
  const requireVerification = useRequireVerification();
  const purchase = { linkId: useCurrentShareLinkId(), showType: useSafeCurrentShow()?.type };
  const events = AnalyticEvents.default;
  usePageViewTracking((views) => views.purchaseSelectPaymentPageViewed());

  const newPaymentProps = {
    supportedCountries,
    onBeforeCreate: () => events.catalogPurchaseFlowBuyPaymentSave(purchase),
    onCreated: onSelected,
  };
  const reportAddNew = () => events.catalogPurchaseFlowBuyPaymentAddNew(purchase);
  const list = {
    mode: 'select' as const,
    loading,
    payments: methods,
    selected,
    defaultMethod,
    requireVerification,
    onSelect: (method: PaymentMethod) => {
      events.catalogPurchaseFlowBuyPaymentSelected(purchase);
      const verify = verificationOf(method, requireVerification(method));
      if (verify) navigation.push('_newPayment', { supportedCountries, verify, onCreated: onSelected });
      else void onSelected(method);
    },
    onMakeDefault: (method: PaymentMethod) => {
      events.catalogPurchaseFlowBuyPaymentMakeDefault(purchase);
      makeDefault(method).catch(onErrorAlert);
    },
    onDelete: async (method: PaymentMethod) => {
      events.catalogPurchaseFlowBuyPaymentDelete(purchase);
      if (await deletePaymentMethod(method)) onDeleted?.(method);
    },
  };
  return { list, newPaymentProps, reportAddNew, navigation };
};
