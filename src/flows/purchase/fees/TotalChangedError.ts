import { priceFormatter } from '@/domain/listing/priceFormatter';
import { DisplayableError } from '@/services/errors/DisplayableError';
import type { OrderInfo } from './useWiredRefetchOrderInfo';

/** The order would cost another sum than the buyer has seen: nothing was ordered. */
export class TotalChangedError extends DisplayableError {
  constructor(readonly info: OrderInfo) {
    super(
      `The total has changed to ${priceFormatter.format(info.fees?.total)}. Please look at it, and confirm again.`,
    );
  }
}
