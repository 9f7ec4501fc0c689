import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useUserProfileUpdaterFactory } from '@/appComponents/login/useUserProfileUpdaterFactory';
import { useOnPromise } from '@/components/actions/useOnPromise';
import type { Listing } from '@/domain/listing/Listing';
import type { OrderSource } from '@/domain/order/OrderSource';
import type { PurchaseStage } from '@/flows/purchase/confirm/PurchaseStage';
import { formatPhoneNumber } from '@/flows/purchase/guest/formatPhoneNumber';
import { useConnectGuestUserAccount } from '@/flows/purchase/guest/useConnectGuestUserAccount';
import {
  type PurchaseResultInfo,
  useHandlePurchaseResult,
} from '@/flows/purchase/result/useHandlePurchaseResult';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { makeDebug } from '@/services/debug';
import type { ApplePayResult } from '@/services/native/bridgeTypes';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import {
  type SheetCheckout,
  type SheetPurchase,
  useStartApplePayFromDetailPage,
} from './useStartApplePayFromDetailPage';

const debug = makeDebug('purchase');
const showsWithCatalog = new Set(['liveShow', 'upcomingShow', 'replay']);

interface StandaloneCheckout
  extends Pick<SheetCheckout, 'initializePurchaseContext' | 'isGuestCheckout' | 'shippingType'> {
  captchaId: string;
  linkId: string | null | undefined;
  listing: Listing | undefined;
  source: OrderSource | undefined;
  guestSignUpChecked?: boolean;
  guestEmail?: string;
  guestPhoneNumber?: string;
  callback?: (stage: PurchaseStage) => void;
  /** Returns false if the buyer has to choose something first. */
  canProceed?: () => boolean;
}

/** For the Apple Pay button: runs the whole checkout in the sheet, then opens the result page. */
export const useStandaloneApplePayCheckout = ({
  captchaId,
  linkId,
  listing,
  source,
  isGuestCheckout,
  guestSignUpChecked,
  guestEmail,
  guestPhoneNumber,
  shippingType,
  initializePurchaseContext,
  callback,
  canProceed,
}: StandaloneCheckout) => {
  const show = useCurrentShow();
  const { userService } = useServiceFactory();
  const { request } = useStartApplePayFromDetailPage();
  const updateProfile = useUserProfileUpdaterFactory();
  const { connectGuestUserAccount } = useConnectGuestUserAccount();
  const [onSuccess] = useHandlePurchaseResult();
  const events = AnalyticEvents.default;
  const hasCatalog = showsWithCatalog.has(show.type);
  const purchase = { linkId, showType: show.type };

  const keepGuest = async ({ email: sheetEmail, firstName, lastName }: ApplePayResult) => {
    callback?.('place-order');
    if (!isGuestCheckout) return;
    const email = guestEmail || sheetEmail;
    if (!email) throw new Error('Need your email address to proceed');
    await updateProfile(requireUserId(), { email, firstName, lastName });
  };

  const buyerOf = ({ order, applePayResult }: SheetPurchase) => {
    const address = order?.shippingAddress;
    return {
      email: guestEmail || applePayResult?.email || address?.email,
      phoneNumber: guestPhoneNumber || applePayResult?.phoneNumber || address?.primaryPhone,
      firstName: applePayResult?.firstName || address?.firstName,
      lastName: applePayResult?.lastName || address?.lastName,
      region: address?.country || 'US',
    };
  };
  /** Whether the number has an account already. */
  const checkPhone = async (phone: string) => {
    try {
      const { exist } = await userService.userApiControllerGetPhone({ phone });
      if (exist) events.guestCheckoutPhoneNumberExists({ fromApplePay: true });
      return exist;
    } catch (failure) {
      debug.error('Failed to look up the phone number of an order: %s', failure);
      return false;
    }
  };

  const showResult = async (placed: SheetPurchase) => {
    const { order, isFromEarlierTry, onSeen, context } = placed;
    events.guestCheckoutOrderCreated({ fromApplePay: true });
    if (hasCatalog) events.catalogPurchaseFlowApplePayPurchaseComplete(purchase);
    else if (source?.type === 'store') events.sellerProfileStoreProductPurchaseComplete();

    const { region, ...buyer } = buyerOf(placed);
    const { email, firstName, lastName } = buyer;
    const phoneNumber =
      order && buyer.phoneNumber ? await formatPhoneNumber(buyer.phoneNumber, region) : buyer.phoneNumber;
    const hasAccount = !!order && !!phoneNumber && (await checkPhone(phoneNumber));
    const info: PurchaseResultInfo = {
      show,
      isGuestCheckout,
      guestPhoneNumber: phoneNumber,
      guestEmail: email,
      guestFirstName: firstName,
      guestLastName: lastName,
      guestSignUpChecked,
      isFromEarlierTry,
      onSeen,
    };
    if (!isGuestCheckout || !guestSignUpChecked || !phoneNumber || !email || hasAccount)
      return onSuccess(context, order, info);
    callback?.('create-account');
    try {
      await connectGuestUserAccount({
        captchaId,
        phoneNumber,
        email,
        firstName,
        lastName,
        onDone: (guestAccountCreated) => onSuccess(context, order, { ...info, guestAccountCreated }),
      });
    } catch (failure) {
      debug.error('Error connect guest user account: %s', failure);
      onSuccess(context, order, info);
    }
  };

  return useOnPromise(async () => {
    if (!listing) return;
    callback?.('before-proceeding');
    if (hasCatalog) events.catalogPurchaseFlowApplePayButtonPressed(purchase);
    else if (source?.type === 'store' || source?.type === 'shop') events.sellerProfileStoreProductPurchase();
    if (canProceed?.() === false) return;
    const placed = await request({
      initializePurchaseContext,
      isGuestCheckout,
      shippingType,
      requestShipping: true,
      onBeforeCreateOrderWithApplePayResult: keepGuest,
    });
    await showResult(placed);
  });
};
