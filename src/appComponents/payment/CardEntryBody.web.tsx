import type { CardEntryBody as Native } from './CardEntryBody';
import { StripePurchaseNewPayment } from './StripePurchaseNewPayment';
import { useFetchPaymentId } from './useFetchPaymentId';

export const CardEntryBody: typeof Native = ({ verify, onBeforeCreate, onCreated, ...options }) => {
  const fetchPayment = useFetchPaymentId();
  const finish = async ({ newPaymentId, name }: { newPaymentId: string; name: string }) => {
    onBeforeCreate?.();
    const card = await fetchPayment(newPaymentId);
    await onCreated?.({ type: 'creditCard', card: { ...card, name } });
  };
  return <StripePurchaseNewPayment {...options} verify={verify} onCreate={finish} />;
};
