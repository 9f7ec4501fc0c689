import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { TotalChangedError } from './TotalChangedError';
import { useWiredRefetchOrderInfo } from './useWiredRefetchOrderInfo';

/** Asks for the fees once more, right before an order: it costs what the checkout has shown, or is not placed. */
export const useCheckTotal = () => {
  const refetch = useWiredRefetchOrderInfo();
  return usePersistFn(async (context: PurchaseContext) => {
    const info = await refetch(context);
    const [shown, total] = [context.fees?.total ?? 0, info.fees?.total ?? 0];
    // Apple's sheet learns the whole address only when it is paid, and that may have saved the shipping fee.
    const isCheaperInSheet = context.paymentMethod?.type === 'applePay' && total < shown;
    if (total !== shown && !isCheaperInSheet) throw new TotalChangedError(info);
  });
};
