import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useLoadAhead } from '@/components/navigation/useLoadAhead';
import { useNavBack } from '@/components/navigation/useNavBack';
import { showInfo } from '@/domain/show/showInfo';
import { finishApplyPay } from '@/flows/purchase/applePay/applePaySheet';
import { useStartApplePay } from '@/flows/purchase/applePay/useStartApplePay';
import type { SendGiftConfirmationParams } from '@/flows/purchase/confirm/SendGiftConfirmationParams';
import { TotalChangedError } from '@/flows/purchase/fees/TotalChangedError';
import { type PlacedOrder, usePlaceOrder } from '@/flows/purchase/order/usePlaceOrder';
import { useShowFailureOrAlert } from '@/flows/purchase/result/useShowFailureOrAlert';
import { useReplaceFromHere } from '@/flows/purchase/useReplaceFromHere';
import { giftFacts, giftFailure } from '@/flows/showcase/gifting/giftFacts';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { CancelError } from '@/services/errors/CancelError';
import { captureException } from '@/services/errors/captureException';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

/** Returns a function that pays for a gift and orders it. */
export const useConfirmGift = ({
  context,
  receiver,
  quantity,
  variant: variantId,
  listing,
  paymentMethod,
}: SendGiftConfirmationParams) => {
  const { sourceLiveStream } = showInfo(useCurrentShow());
  const navBack = useNavBack();
  const replaceFromHere = useReplaceFromHere();
  const showFailureOrAlert = useShowFailureOrAlert();
  useLoadAhead(() => import('./SendGiftSuccess'));
  const placeOrder = usePlaceOrder();
  const { request: startApplePay } = useStartApplePay();

  return usePersistFn(async () => {
    if (!sourceLiveStream) return;
    const events = AnalyticEvents.default;
    const facts = {
      ...giftFacts(sourceLiveStream, { listing, quantity, variantId }),
      initiatorType: 'audience' as const,
    };
    const isApplePay = paymentMethod.type === 'applePay';
    const closeApplePay = async (isOrderPlaced: boolean) => {
      if (isApplePay) await finishApplyPay(isOrderPlaced).catch(captureException);
    };
    events.giftingOrderConfirmed(facts);
    let placed: PlacedOrder;
    try {
      placed = await placeOrder(context, isApplePay ? await startApplePay(context) : undefined);
      events.giftingOrderPlaced({ ...facts, orderId: placed.order?.orderId ?? '' });
    } catch (error) {
      await closeApplePay(false);
      if (error instanceof CancelError) return;
      if (error instanceof TotalChangedError) {
        // The checkout page beneath this one reloads the fees when it is shown again.
        navBack();
        onErrorAlert(error);
        return;
      }
      events.giftingOrderFailedToPlace({ ...facts, ...giftFailure(error) });
      showFailureOrAlert(listing, error);
      return;
    }
    await closeApplePay(true);
    const { isFromEarlierTry, onSeen } = placed;
    replaceFromHere('_sendGiftSuccess', { receiver, listing, isFromEarlierTry, onSeen });
  });
};
