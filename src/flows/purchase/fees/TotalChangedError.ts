import { priceFormatter } from '@/domain/listing/priceFormatter';
import { DisplayableError } from '@/services/errors/DisplayableError';
import type { OrderInfo } from './useWiredRefetchOrderInfo';

/** Thrown before anything is ordered, if the total isn't the one that the buyer has seen. */
export class TotalChangedError extends DisplayableError {
  constructor(readonly info: OrderInfo) {
    super(
      `The total has changed to ${priceFormatter.format(info.fees?.total)}. Please look at it, and confirm again.`,
    );
  }
}
