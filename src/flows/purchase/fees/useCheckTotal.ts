import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { TotalChangedError } from './TotalChangedError';
import { useWiredRefetchOrderInfo } from './useWiredRefetchOrderInfo';

/** Fetches the fees again right before an order, and throws if the total isn't the one that the buyer has seen. */
export const useCheckTotal = () => {
  const refetch = useWiredRefetchOrderInfo();
  return usePersistFn(async (context: PurchaseContext) => {
    const info = await refetch(context);
    const [shown, total] = [context.fees?.total ?? 0, info.fees?.total ?? 0];
    // Apple Pay reveals the full address only after the buyer has authorised the payment. If the buyer has an open
    // parcel to that address, there is no shipping fee.
    const isCheaperInSheet = context.paymentMethod?.type === 'applePay' && total < shown;
    if (total !== shown && !isCheaperInSheet) throw new TotalChangedError(info);
  });
};
