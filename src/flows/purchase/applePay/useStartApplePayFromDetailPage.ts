import { useAddresses } from '@/appComponents/addresses/useAddresses';
import { useLoading } from '@/components/actions/useLoading';
import type { Address } from '@/domain/address/Address';
import { ShippingMode } from '@/domain/enums/shows';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { useWiredRefetchOrderInfo } from '@/flows/purchase/fees/useWiredRefetchOrderInfo';
import { type PlacedOrder, usePlaceOrder } from '@/flows/purchase/order/usePlaceOrder';
import { useTask } from '@/services/async/useTask';
import { appEnvironment } from '@/services/environment';
import { CancelError } from '@/services/errors/CancelError';
import { errorMessage } from '@/services/errors/errorMessage';
import type { ApplePayOptions, ApplePayResult, ApplePayUpdate } from '@/services/native/bridgeTypes';
import { TolvBridge } from '@/services/native/TolvBridge';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { debug, finishApplyPay, takePayment, whileHandlingRequests } from './applePaySheet';
import { paymentItems } from './paymentItems';
import { shippingMethod, supportedShippingModesWithActiveFirst } from './sheetShippingMethods';
import { useApplePayResolveStripePaymentMethod } from './useApplePayResolveStripePaymentMethod';
import { useSheetCoupons } from './useSheetCoupons';

export interface SheetCheckout {
  initializePurchaseContext: () => Promise<PurchaseContext>;
  isGuestCheckout: boolean;
  shippingType?: ApplePayOptions['shippingType'];
  requestShipping: boolean;
  /** Called before the order is placed. If it rejects, the checkout ends and nothing is charged. */
  onBeforeCreateOrderWithApplePayResult?: (result: ApplePayResult) => Promise<unknown>;
}
export interface SheetPurchase extends PlacedOrder {
  context: PurchaseContext;
  applePayResult: ApplePayResult | undefined;
}

const addressOf = (result: ApplePayResult): Address => ({
  firstName: result.firstName,
  lastName: result.lastName,
  email: result.email,
  primaryPhone: result.phoneNumber,
  line1: result.street,
  city: result.city,
  state: result.state,
  postalCode: result.postalCode,
  country: result.isoCountryCode,
});

/** A whole checkout in the Apple Pay sheet: the buyer chooses there, and each choice is answered with new fees. */
export const useStartApplePayFromDetailPage = () => {
  const { apple_pay_use_kvr_as_merchant_name: useKvrAsMerchantName } = usePublicConfig();
  const resolvePaymentMethod = useApplePayResolveStripePaymentMethod();
  const refetchOrderInfo = useWiredRefetchOrderInfo();
  const chooseCoupons = useSheetCoupons();
  const placeOrder = usePlaceOrder();
  const { defaultAddress } = useAddresses();
  const loading = useLoading();

  const changed = async (
    context: PurchaseContext,
    update: ApplePayUpdate,
  ): Promise<Partial<PurchaseContext>> => {
    switch (update.type) {
      case 'shippingContact': {
        const { isoCountryCode: country, state, city, postalCode } = update;
        const line1 = update.street || defaultAddress?.line1 || '';
        const nobody = { firstName: '', lastName: '', email: '', primaryPhone: '' };
        return { shippingAddress: { ...nobody, country, state, city, postalCode, line1 } };
      }
      case 'shippingMethod': {
        const mode = context.shippingModes.find((supported) => supported === update.identifier);
        return mode ? { activeShippingMode: mode } : {};
      }
      case 'coupon':
        return { coupons: await chooseCoupons(update.code) };
      default:
        return {};
    }
  };

  return useTask(
    async ({
      initializePurchaseContext,
      isGuestCheckout,
      requestShipping,
      onBeforeCreateOrderWithApplePayResult,
      ...given
    }: SheetCheckout): Promise<SheetPurchase> => {
      let context = await initializePurchaseContext();
      const isPickup = () => context.activeShippingMode === ShippingMode.Pickup;
      const shippingType = given.shippingType ?? (isPickup() ? 'storePickup' : 'shipping');
      const itemsOf = ({ fees }: Pick<PurchaseContext, 'fees'>) =>
        paymentItems(context, fees, { useKvrAsMerchantName });

      const handleRequest = async (uuid: string, update: ApplePayUpdate) => {
        if (update.type === 'resolveStripePaymentMethod') return resolvePaymentMethod(uuid, update.tokenId);
        if (update.type === 'paymentMethodCreated') return;
        try {
          const changes = await changed(context, update);
          context = { ...context, ...changes };
          const { fees, openBoxInfo } = await refetchOrderInfo(context);
          context = { ...context, fees, openBoxInfo };
          const modes =
            shippingType === 'storePickup'
              ? [context.activeShippingMode]
              : supportedShippingModesWithActiveFirst(context);
          const { isPickupOnly } = context;
          TolvBridge.postToNative?.(uuid, {
            items: itemsOf({ fees }),
            shippingMethods: modes.map((mode) => shippingMethod(mode, { isPickupOnly, fees })),
          });
        } catch (failure) {
          debug.error('Error handle ApplePayInfoUpdated event %s %s', update.type, failure);
          TolvBridge.postToNative?.(uuid, { error: errorMessage(failure) });
        }
      };
      const previewPickup = async () => {
        if (shippingType !== 'storePickup') return undefined;
        loading.show();
        return refetchOrderInfo(context).finally(loading.hide);
      };

      const order = async () => {
        const fees = (await previewPickup())?.fees;
        if (fees) context = { ...context, fees };
        const isCollected = isPickup() && !context.giftReceiver;
        const applePayResult = await TolvBridge.requestApplePay?.({
          asCheckout: true,
          merchantIdentifier: appEnvironment.applePayMerchantId,
          country: 'US',
          supportsCouponCode: !isGuestCheckout,
          couponCode: context.coupons[0]?.coupon.code,
          shippingType,
          requestShipping,
          pickupAddress: context.pickupAddress,
          items: itemsOf({ fees }),
          shippingMethods: isCollected ? [shippingMethod(ShippingMode.Pickup, context)] : undefined,
        });
        if (applePayResult) await onBeforeCreateOrderWithApplePayResult?.(applePayResult);
        const payment = await takePayment();
        context = {
          ...context,
          paymentMethod: { type: 'applePay' },
          shippingAddress: isPickup() || !applePayResult ? undefined : addressOf(applePayResult),
        };
        const { firstName, lastName = '' } = applePayResult ?? {};
        const buyer = isGuestCheckout ? { firstName, lastName: lastName.slice(0, 1) } : undefined;
        return { ...(await placeOrder(context, payment, { buyer })), applePayResult };
      };

      try {
        const placed = await whileHandlingRequests(handleRequest, order);
        // The buyer has paid, so the purchase has succeeded even if the sheet fails to close.
        finishApplyPay(true).catch((failure) => debug.error('%s', failure));
        return { ...placed, context };
      } catch (failure) {
        if (!(failure instanceof CancelError)) {
          await finishApplyPay(false);
          debug.error('An error occurred while order with apple pay: %s', failure);
        }
        throw failure;
      }
    },
  );
};
