import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { useTask } from '@/services/async/useTask';
import { appEnvironment } from '@/services/environment';
import { TolvBridge } from '@/services/native/TolvBridge';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { takePayment, whileHandlingRequests } from './applePaySheet';
import { paymentItems } from './paymentItems';
import { shippingMethod } from './sheetShippingMethods';
import { useApplePayResolveStripePaymentMethod } from './useApplePayResolveStripePaymentMethod';

/** Opens the Apple Pay sheet, in which the buyer authorises the fees of a checkout. `finishApplyPay` closes it. */
export const useStartApplePay = () => {
  const { apple_pay_use_kvr_as_merchant_name: useKvrAsMerchantName } = usePublicConfig();
  const resolvePaymentMethod = useApplePayResolveStripePaymentMethod();
  return useTask(async (context: PurchaseContext) => {
    const { fees, activeShippingMode } = context;
    if (!fees) throw new Error('Fees are not available');
    return whileHandlingRequests(
      (uuid, update) => {
        if (update.type === 'resolveStripePaymentMethod') return resolvePaymentMethod(uuid, update.tokenId);
        if (update.type !== 'paymentMethodCreated') TolvBridge.postToNative?.(uuid, {});
      },
      async () => {
        await TolvBridge.requestApplePay?.({
          asCheckout: false,
          merchantIdentifier: appEnvironment.applePayMerchantId,
          country: 'US',
          currencyCode: 'USD',
          items: paymentItems(context, fees, { useKvrAsMerchantName }),
          shippingMethods: [shippingMethod(activeShippingMode, context)],
        });
        return takePayment();
      },
    );
  });
};
