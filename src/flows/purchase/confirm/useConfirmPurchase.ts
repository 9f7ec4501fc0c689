import { useUserProfileUpdaterFactory } from '@/appComponents/login/useUserProfileUpdaterFactory';
import { ShippingMode } from '@/domain/enums/shows';
import { getOrderSource } from '@/domain/order/getOrderSource';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';
import { usePlaceOrder } from '@/flows/purchase/order/usePlaceOrder';
import {
  type PurchaseResultInfo,
  useHandlePurchaseResult,
} from '@/flows/purchase/result/useHandlePurchaseResult';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import { requireUserId } from '@/services/session/requireUserId';

export interface ConfirmPurchaseParams {
  show: CurrentShow;
  isGuestCheckout: boolean;
  guestPhoneNumber?: string;
  guestEmail?: string;
  guestSignUpChecked?: boolean;
  /** Hears of the order as soon as it exists; tickets have no record. */
  onOrderCreated?: (order: CreatedOrder | undefined) => void;
}

/** Says what the buyer still has to give. */
const checkCheckout = (context: PurchaseContext, params: ConfirmPurchaseParams) => {
  const { listing, activeShippingMode, shippingAddress, giftReceiver, paymentMethod, fees } = context;
  if (params.isGuestCheckout) {
    if (!params.guestPhoneNumber?.trim()) throw new Error('Need your phone number to proceed');
    if (!params.guestEmail?.trim()) throw new Error('Need your email address to proceed');
  }
  const isSent = listing.requireShipping && activeShippingMode === ShippingMode.Shipping;
  if (isSent && !shippingAddress && !giftReceiver) throw new Error('Need shipping address info to proceed');
  if (!paymentMethod) throw new Error('Need payment info to proceed');
  if (!fees && (paymentMethod.type === 'applePay' || giftReceiver))
    throw new Error('Waiting for fee calculation');
};

/** The buyer's last step: checks the checkout, orders, and leads to the page about the result. */
export const useConfirmPurchase = () => {
  const placeOrder = usePlaceOrder();
  const updateProfile = useUserProfileUpdaterFactory();
  const [onSuccess, onFailure] = useHandlePurchaseResult();

  const report = (
    context: PurchaseContext,
    { show, onOrderCreated }: ConfirmPurchaseParams,
    order?: CreatedOrder,
  ) => {
    onOrderCreated?.(order);
    AnalyticEvents.default.guestCheckoutOrderCreated();
    const source = context.source ?? getOrderSource(show);
    if (source?.type === 'store' || source?.type === 'shop')
      AnalyticEvents.default.sellerProfileStoreProductPurchaseComplete();
  };

  return usePersistFn(async (context: PurchaseContext, params: ConfirmPurchaseParams) => {
    checkCheckout(context, params);
    const { firstName, lastName } = context.shippingAddress ?? {};
    const info: PurchaseResultInfo = {
      show: params.show,
      isGuestCheckout: params.isGuestCheckout,
      guestPhoneNumber: params.guestPhoneNumber,
      guestEmail: params.guestEmail,
      guestFirstName: firstName,
      guestLastName: lastName,
      guestSignUpChecked: params.guestSignUpChecked,
    };
    if (params.isGuestCheckout)
      await updateProfile(requireUserId(), { email: params.guestEmail, firstName, lastName });

    let order: CreatedOrder | undefined;
    try {
      order = await placeOrder(context);
    } catch (error) {
      return onFailure(context, info, error);
    }
    // The buyer has paid: whatever fails from here on must not read as a failed purchase.
    try {
      report(context, params, order);
    } catch (failure) {
      captureException(failure);
    }
    onSuccess(context, order, info);
  });
};
