import { APIErrorWrapper, ErrorReasons, isErrorInfo } from '@/api/errors';
import { useTrackZqEvent } from '@/appComponents/analytics/useTrackZqEvent';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useLoadAhead } from '@/components/navigation/useLoadAhead';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { TotalChangedError } from '@/flows/purchase/fees/TotalChangedError';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { useReplaceFromHere } from '@/flows/purchase/useReplaceFromHere';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { CancelError } from '@/services/errors/CancelError';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { TolvBridge } from '@/services/native/TolvBridge';
import { countPurchase } from './countPurchase';
import { useShowFailureOrAlert } from './useShowFailureOrAlert';

/** What the result page needs in addition to the `PurchaseContext`. */
export interface PurchaseResultInfo {
  show: CurrentShow;
  isGuestCheckout: boolean;
  guestPhoneNumber?: string;
  guestEmail?: string;
  guestFirstName?: string;
  guestLastName?: string;
  /** Whether the guest wants a full account. */
  guestSignUpChecked?: boolean;
  /** Undefined if that account wasn't attempted, or if the attempt failed before the guest could enter an SMS code. */
  guestAccountCreated?: boolean;
  /** The order was placed by an earlier attempt, whose result the buyer hadn't seen. */
  isFromEarlierTry?: boolean;
  onSeen?: () => unknown;
}

/** In ms. The result page finishes opening before the order is reported to the attribution service. */
const ATTRIBUTION_DELAY = 500;

const isSoldOut = (error: unknown) =>
  error instanceof APIErrorWrapper &&
  error.details?.some((detail) => isErrorInfo(detail) && detail.reason === ErrorReasons.INVENTORY_SOLD_OUT);

const reportGuest = ({ guestSignUpChecked, guestAccountCreated }: PurchaseResultInfo) => {
  const events = AnalyticEvents.default;
  if (!guestSignUpChecked) events.guestCheckoutFinishedWithoutAccountCreation();
  else if (guestAccountCreated) events.guestCheckoutFinishedWithAccountCreationSuccessful();
  else events.guestCheckoutFinishedWithAccountCreationFailure();
};

/** Returns the functions that open the result page of a purchase: one after a success, one after a failure. */
export const useHandlePurchaseResult = () => {
  const navigation = usePurchaseNavigation();
  const { foregroundAnimationsRef } = useShowCaseContext();
  const trackZqEvent = useTrackZqEvent();

  const replaceFromHere = useReplaceFromHere();
  const showFailureOrAlert = useShowFailureOrAlert();
  useLoadAhead(() => import('./PurchaseSuccessPageContent'));

  const onSuccess = usePersistFn(
    (context: PurchaseContext, order: CreatedOrder | undefined, info: PurchaseResultInfo) => {
      if (info.isGuestCheckout) reportGuest(info);
      const { listing } = context;
      replaceFromHere('_purchaseSuccess', {
        type: 'purchased',
        listing,
        show: info.show,
        shippingMethod: context.activeShippingMode,
        // The seller may have moved since the checkout was opened.
        pickupAddress: order?.pickupAddress ?? context.pickupAddress,
        openBoxInfo: context.openBoxInfo,
        order,
        isFromEarlierTry: info.isFromEarlierTry,
        onSeen: info.onSeen,
        guestCheckout: info.isGuestCheckout
          ? {
              phoneNumber: info.guestPhoneNumber,
              email: info.guestEmail,
              firstName: info.guestFirstName,
              lastName: info.guestLastName,
              accountCreated: info.guestAccountCreated ?? false,
            }
          : undefined,
        onPageViewed: () => {
          countPurchase();
          void foregroundAnimationsRef.current?.play({ type: 'lightingBolts' });
          if (!order) return;
          const { orderId: order_id, total, shippingFee: shipping_cost } = order;
          const line = { id: listing.id, name: listing.name, shipping_cost };
          setTimeout(
            () =>
              trackZqEvent('ORDER_CREATED', { order_id, total, currency: 'USD', order_line_items: [line] }),
            ATTRIBUTION_DELAY,
          );
        },
      });
    },
  );

  const onFailure = usePersistFn(
    async (
      { listing, paymentMethod }: PurchaseContext,
      { isGuestCheckout }: PurchaseResultInfo,
      error: unknown,
    ) => {
      if (paymentMethod?.type === 'applePay') await TolvBridge.finalizeApplePay?.(false);
      const reportFailure = (reason?: 'canceled' | 'sold_out') => {
        if (isGuestCheckout) AnalyticEvents.default.guestCheckoutFailed(reason && { reason });
      };
      if (error instanceof CancelError) return reportFailure('canceled');
      // The checkout shows the new total, and the buyer goes on there.
      if (error instanceof TotalChangedError) return onErrorAlert(error);
      const hasSoldOut = isSoldOut(error);
      reportFailure(hasSoldOut ? 'sold_out' : undefined);
      const openSoldOut = () => navigation.push('_purchaseSoldOut', { error });
      showFailureOrAlert(listing, error, hasSoldOut ? openSoldOut : undefined);
    },
  );
  return [onSuccess, onFailure] as const;
};
