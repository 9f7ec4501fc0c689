import type { ApplePayResult as ApplePayPayment } from '@/flows/purchase/order/orderRequest';
import { makeDebug } from '@/services/debug';
import { config } from '@/services/environment';
import { CancelError } from '@/services/errors/CancelError';
import type { ApplePayUpdate } from '@/services/native/bridgeTypes';
import { TolvBridge, tolvEvent } from '@/services/native/TolvBridge';

export const debug = makeDebug('[ApplePlay]');

/** Runs `use` while the sheet's questions go to `answer`, each with the id under which it wants its reply. */
export const whileAnswering = async <Result>(
  answer: (uuid: string, update: ApplePayUpdate) => unknown,
  use: () => Promise<Result>,
): Promise<Result> => {
  const listener = tolvEvent.addListener('ApplePayInfoUpdated', ({ uuid, payload }) => {
    debug('%s', payload.type);
    void answer(uuid, payload);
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

/** What an order is paid with, once the buyer has authorised it in the sheet. */
export const takePayment = async (): Promise<ApplePayPayment> => ({
  type: 'stripe',
  nonce: (await TolvBridge.tokenizeApplePayStripe?.(config.stripePublishableKey())) ?? '',
});

/** Lets the sheet show how it went, and closes it. */
export const finishApplyPay = async (isOrderPlaced: boolean) => TolvBridge.finalizeApplePay?.(isOrderPlaced);
