import { useContext } from 'react';
import { useUserProfileUpdaterFactory } from '@/appComponents/login/useUserProfileUpdaterFactory';
import { AppModalContext } from '@/components/modals/AppModalContext';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { ShippingMode } from '@/domain/enums/shows';
import { getOrderSource } from '@/domain/order/getOrderSource';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { finishApplyPay } from '@/flows/purchase/applePay/applePaySheet';
import { useStartApplePay } from '@/flows/purchase/applePay/useStartApplePay';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { TotalChangedError } from '@/flows/purchase/fees/TotalChangedError';
import type { OrderInfo } from '@/flows/purchase/fees/useWiredRefetchOrderInfo';
import { GuestCheckoutConfirmModalContent } from '@/flows/purchase/guest/GuestCheckoutConfirmModalContent';
import { useCheckGuestPhoneNumber } from '@/flows/purchase/guest/useCheckGuestPhoneNumber';
import { useConnectGuestUserAccount } from '@/flows/purchase/guest/useConnectGuestUserAccount';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';
import type { BuyerName } from '@/flows/purchase/order/orderRequest';
import { type PlacedOrder, usePlaceOrder } from '@/flows/purchase/order/usePlaceOrder';
import { sampleOrder } from '@/flows/purchase/result/sampleOrder';
import {
  type PurchaseResultInfo,
  useHandlePurchaseResult,
} from '@/flows/purchase/result/useHandlePurchaseResult';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { isWeb } from '@/services/environment';
import { captureException } from '@/services/errors/captureException';
import { isRefusal } from '@/services/rest/isRefusal';
import { requireUserId } from '@/services/session/requireUserId';
import type { PurchaseStage } from './PurchaseStage';

const debug = makeDebug('purchase:preview');
/** If set, nothing is ordered, and the result page of a guest who has created an account opens. */
const showsSampleResult = safeMarkDevFlag(false);

export interface ConfirmPurchaseParams {
  show: CurrentShow;
  isGuestCheckout: boolean;
  /** The element in which the phone sign-in may show a captcha. */
  captchaId?: string;
  guestPhoneNumber?: string;
  guestEmail?: string;
  guestSignUpChecked?: boolean;
  /** Called as soon as the order is placed. `order` is missing for event tickets, or if the response was lost. */
  onOrderCreated?: (order: CreatedOrder | undefined) => void;
  /** Called with the new fees, if the total isn't the one that the checkout has shown. */
  onTotalChanged: (info: OrderInfo) => void;
}

/** Throws if the checkout still lacks something that the order needs. */
const checkCheckout = (context: PurchaseContext) => {
  const { listing, activeShippingMode, shippingAddress, giftReceiver, paymentMethod, fees, error } = context;
  const isSent = listing.requireShipping && activeShippingMode === ShippingMode.Shipping;
  if (isSent && !shippingAddress && !giftReceiver) throw new Error('Need shipping address info to proceed');
  if (!paymentMethod) throw new Error('Need payment info to proceed');
  if (!fees) throw isRefusal(error) ? error : new Error('Waiting for fee calculation');
  return { paymentMethod, fees };
};

/** Returns a guest's own name, or undefined to keep the profile's, which starts as "Anonymous User". */
const findGuestName = ({
  sendAsGiftMsg,
  shippingAddress,
  paymentMethod,
}: PurchaseContext): BuyerName | undefined => {
  if (shippingAddress && sendAsGiftMsg === undefined) return shippingAddress;
  // The address of a gift has the receiver's name, and a pickup needs no address.
  const nameOnCard = paymentMethod?.type === 'creditCard' && paymentMethod.card.name?.trim();
  if (!nameOnCard) return undefined;
  const [firstName, ...rest] = nameOnCard.split(/\s+/);
  return { firstName, lastName: rest.join(' ') };
};

/** The buyer's last step: checks the checkout, places the order, and opens the page about the result. */
export const useConfirmPurchase = () => {
  const navigation = usePurchaseNavigation();
  const modal = useContext(AppModalContext);
  const checkGuestPhoneNumber = useCheckGuestPhoneNumber();
  const { connectGuestUserAccount } = useConnectGuestUserAccount();
  const { request: startApplePay } = useStartApplePay();
  const placeOrder = usePlaceOrder();
  const updateProfile = useUserProfileUpdaterFactory();
  const [onSuccess, onFailure] = useHandlePurchaseResult();

  /** Resolves to true if the guest can order as a guest. */
  const checkGuest = async ({ guestPhoneNumber, guestEmail, captchaId = '' }: ConfirmPurchaseParams) => {
    if (!guestPhoneNumber?.trim()) throw new Error('Need your phone number to proceed');
    // If the result is undefined, the guest cancelled a sign-in, but hasn't agreed to buy as a guest.
    if ((await checkGuestPhoneNumber(guestPhoneNumber, captchaId)) !== false) return false;
    if (!guestEmail?.trim()) throw new Error('Need your email address to proceed');
    return true;
  };

  const pay = async (context: PurchaseContext, buyer?: BuyerName) =>
    placeOrder(
      context,
      context.paymentMethod?.type === 'applePay' ? await startApplePay(context) : undefined,
      { buyer },
    );

  const report = async (
    context: PurchaseContext,
    { show, onOrderCreated }: ConfirmPurchaseParams,
    order?: CreatedOrder,
  ) => {
    onOrderCreated?.(order);
    AnalyticEvents.default.guestCheckoutOrderCreated();
    if (context.paymentMethod?.type === 'applePay') await finishApplyPay(true);
    const source = context.source ?? getOrderSource(show);
    if (source?.type === 'store' || source?.type === 'shop')
      AnalyticEvents.default.sellerProfileStoreProductPurchaseComplete();
  };

  const showSuccess = async (
    context: PurchaseContext,
    order: CreatedOrder | undefined,
    info: PurchaseResultInfo,
    captchaId = '',
  ) => {
    const { guestPhoneNumber: phoneNumber, guestEmail: email } = info;
    if (!info.isGuestCheckout || !info.guestSignUpChecked || !phoneNumber || !email)
      return onSuccess(context, order, info);
    try {
      await connectGuestUserAccount({
        captchaId,
        phoneNumber,
        email,
        firstName: info.guestFirstName,
        lastName: info.guestLastName,
        onDone: (guestAccountCreated) => onSuccess(context, order, { ...info, guestAccountCreated }),
      });
    } catch (failure) {
      debug.error('Error connect guest user account: %s', failure);
      onSuccess(context, order, info);
    }
  };

  /** In a browser, guests confirm the order once more before Apple Pay is charged. */
  const withConfirmation = (context: PurchaseContext, placeIt: () => Promise<unknown>) =>
    new Promise<void>((resolve, reject) => {
      const close = () => {
        modal?.next(null);
        resolve();
      };
      modal?.next({
        visible: true,
        _modalKey: Math.random(),
        children: (
          <GuestCheckoutConfirmModalContent
            context={context}
            onConfirm={() => placeIt().then(() => setTimeout(close, 10), reject)}
            onCancel={close}
          />
        ),
      });
    });

  return usePersistFn(
    async (
      context: PurchaseContext,
      params: ConfirmPurchaseParams,
      onProgress?: (stage?: PurchaseStage) => void,
    ) => {
      const { isGuestCheckout, guestPhoneNumber, guestEmail, guestSignUpChecked, captchaId } = params;
      if (isGuestCheckout) {
        onProgress?.('validate');
        if (!(await checkGuest(params))) return;
      }
      const { paymentMethod, fees } = checkCheckout(context);
      const { giftReceiver: receiver, listing, quantity, variantId: variant } = context;
      if (receiver) {
        const gift = { context, receiver, orderFees: fees, quantity, variant, listing, paymentMethod };
        return navigation.push('_sendGiftConfirmation', gift);
      }
      if (showsSampleResult)
        return onSuccess(context, sampleOrder, {
          show: params.show,
          isGuestCheckout: true,
          guestAccountCreated: true,
          guestPhoneNumber: sampleAddress.primaryPhone,
          guestEmail: sampleAddress.email,
        });

      const guestName = isGuestCheckout ? findGuestName(context) : undefined;
      const { firstName, lastName } = guestName ?? {};
      const info: PurchaseResultInfo = {
        show: params.show,
        isGuestCheckout,
        guestPhoneNumber,
        guestEmail,
        guestFirstName: firstName,
        guestLastName: lastName,
        guestSignUpChecked,
      };
      if (isGuestCheckout) await updateProfile(requireUserId(), { email: guestEmail, firstName, lastName });

      const placeIt = async () => {
        onProgress?.('place-order');
        let placed: PlacedOrder;
        try {
          placed = await pay(context, guestName);
        } catch (error) {
          onProgress?.();
          if (error instanceof TotalChangedError) params.onTotalChanged(error.info);
          return onFailure(context, info, error);
        }
        const { order, isFromEarlierTry, onSeen } = placed;
        // The buyer has paid: an error from here on must not be shown as a failed purchase.
        await report(context, params, order).catch(captureException);
        if (guestSignUpChecked) onProgress?.('create-account');
        await showSuccess(context, order, { ...info, isFromEarlierTry, onSeen }, captchaId);
      };
      if (isGuestCheckout && isWeb && paymentMethod.type === 'applePay')
        await withConfirmation(context, placeIt);
      else await placeIt();
    },
  );
};
