import type { ApplePayPayment } from '@/flows/purchase/order/orderRequest';
import { makeDebug } from '@/services/debug';
import { config } from '@/services/environment';
import { CancelError } from '@/services/errors/CancelError';
import type { ApplePayUpdate } from '@/services/native/bridgeTypes';
import { TolvBridge, tolvEvent } from '@/services/native/TolvBridge';

export const debug = makeDebug('[ApplePlay]');

/**
 * Runs `use`. Meanwhile, passes each request of the Apple Pay sheet to `handleRequest`, with the id for its response.
 */
export const whileHandlingRequests = async <Result>(
  handleRequest: (uuid: string, update: ApplePayUpdate) => unknown,
  use: () => Promise<Result>,
): Promise<Result> => {
  const listener = tolvEvent.addListener('ApplePayInfoUpdated', ({ uuid, payload }) => {
    debug('%s', payload.type);
    void handleRequest(uuid, payload);
  });
  try {
    return await use();
  } catch (failure) {
    const isClosed = failure instanceof Object && 'code' in failure && failure.code === 'cancelled';
    throw isClosed ? new CancelError('Apple Pay was closed') : failure;
  } finally {
    listener.remove();
  }
};

/** Returns the payment for an order, once the buyer has authorised it in the sheet. */
export const takePayment = async (): Promise<ApplePayPayment> => ({
  type: 'stripe',
  nonce: (await TolvBridge.tokenizeApplePayStripe?.(config.stripePublishableKey())) ?? '',
});

/** Shows in the sheet whether the order was placed, and closes it. */
export const finishApplyPay = async (isOrderPlaced: boolean) => TolvBridge.finalizeApplePay?.(isOrderPlaced);
